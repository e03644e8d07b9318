import type { Token } from "@/api/core/headers";
import { fetchHomeCarouselCards } from "@/api/home";
import { isSameId, type ServerId } from "@/model/flags";
import { bannersOfType, flattenBanners } from "@/model/homeBanners";

/** The user's instant calls that wait for a doctor. Only Home's cards list them. */
export const findQueuedCalls = async (token: Token) =>
  bannersOfType(flattenBanners(await fetchHomeCarouselCards({ token })), "instant_consultations_queue");

/**
 * A call leaves the queue when a doctor accepts it, or when it is given up. Without a `queueId` this is about a call that a plan
 * pays, which is the user's only one.
 */
export const isQueued = async (token: Token, queueId: ServerId | undefined) =>
  (await findQueuedCalls(token)).some(({ queue_id }) => queueId === undefined || isSameId(queue_id, queueId));
