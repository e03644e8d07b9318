import type { Token } from "@/api/core/headers";
import { fetchHomeCarouselCards } from "@/api/home";
import { bannersOfType, flattenBanners } from "@/model/homeBanners";

/** The user's instant calls that wait for a doctor. Only Home's cards list them. */
export const findQueuedCalls = async (token: Token) =>
  bannersOfType(flattenBanners(await fetchHomeCarouselCards({ token })), "instant_consultations_queue");
