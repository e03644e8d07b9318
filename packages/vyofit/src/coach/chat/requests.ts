import type { Page } from "@foundation/loading/usePagedList";

import { chatHttp, http } from "../../shared-core/api/clients";
import { API_ENDPOINTS } from "../../shared-core/api/endpoints";
import type { CoachHistoryPage, CoachSuggestedQuestion } from "../model";
import { type CoachChatMessage, toChatMessage } from "./messages";

const PAGE_SIZE = 10;
const REPLY_TIMEOUT_MS = 60_000;

export type StoredMessage = CoachChatMessage & { page: number };

/**
 * The stored messages before those `loaded`, newest first. Every new message pushes the pages back, so a page may repeat
 * what is on screen, or hold nothing else.
 */
export async function fetchOlderMessages(
  userId: string,
  loaded: StoredMessage[],
  page = (loaded.at(-1)?.page ?? 0) + 1,
): Promise<Page<StoredMessage>> {
  const { data } = await chatHttp.get<CoachHistoryPage>(API_ENDPOINTS.RUVI_CHAT_HISTORY, {
    params: { page, page_size: PAGE_SIZE },
  });
  const oldest = loaded.at(-1);
  const isOlder = ({ _id, createdAt }: CoachChatMessage) =>
    !oldest || (createdAt <= oldest.createdAt && !loaded.some((shown) => shown._id === _id));
  const entries = Array.isArray(data.messages) ? data.messages : [];
  const items = entries
    .flatMap((entry) => toChatMessage(entry, userId) ?? [])
    .filter(isOlder)
    .map((message) => ({ ...message, page }))
    .reverse();
  const hasMore = Boolean(data.has_more) && entries.length > 0;
  return items.length === 0 && hasMore ? fetchOlderMessages(userId, loaded, page + 1) : { items, hasMore };
}

/** The coach's answer, or nothing when there is none. It never fails. */
export async function requestCoachReply(message: string) {
  const reply = await chatHttp
    .post<{ response?: unknown } | null>(API_ENDPOINTS.RUVI_CHAT_MESSAGE, { message }, { timeout: REPLY_TIMEOUT_MS })
    .catch(() => undefined);
  const text = reply?.data?.response;
  return typeof text === "string" && text !== "" ? text : undefined;
}

export const fetchSuggestions = async () =>
  (await http.get<CoachSuggestedQuestion[]>(API_ENDPOINTS.HEALTH_COACH_INITIAL_QUESTIONS)).data.data;
