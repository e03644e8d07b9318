import type { Page } from "@foundation/loading/usePagedList";

import { chatHttp } from "../../shared-core/api/clients";
import { API_ENDPOINTS } from "../../shared-core/api/endpoints";
import { accepted, type FitReply } from "../../shared-core/api/replies";
import type { CoachHistoryPage } from "../model";
import { type CoachChatMessage, toChatMessage } from "./messages";

/** How far the phone's clock may be ahead of the service's. */
const CLOCK_SKEW_MS = 5 * 60_000;

export type StoredMessage = CoachChatMessage & { page: number };

interface HistoryQuery {
  currentUserId: string;
  pageSize: number;
  /** What the chat shows of its own. Asked when a page arrives, as the user may write meanwhile. */
  saidSinceOpening: () => CoachChatMessage[];
  signal?: AbortSignal;
}

async function fetchPage(page: number, { currentUserId, pageSize, signal }: HistoryQuery) {
  const query = { params: { page, page_size: pageSize }, signal };
  const reply = accepted(await chatHttp.get<CoachHistoryPage & FitReply>(API_ENDPOINTS.RUVI_CHAT_HISTORY, query));
  const entries = Array.isArray(reply.messages) ? reply.messages : [];
  const messages = entries.flatMap((entry) => toChatMessage(entry, currentUserId) ?? []).reverse();
  return { messages, hasMore: Boolean(reply.has_more) && entries.length > 0 };
}

const isCopyOf = (stored: CoachChatMessage, said: CoachChatMessage) =>
  stored.user._id === said.user._id &&
  stored.text === said.text &&
  stored.createdAt.getTime() > said.createdAt.getTime() - CLOCK_SKEW_MS;

/** What a page, newest first, adds to the screen. */
function unseenIn(messages: CoachChatMessage[], loaded: StoredMessage[], said: CoachChatMessage[]) {
  const oldest = loaded.at(-1);
  if (oldest) {
    return messages.filter(
      ({ _id, createdAt }) => createdAt <= oldest.createdAt && !loaded.some((shown) => shown._id === _id),
    );
  }
  // What the user has said while the first page was loading may be in it already, under other ids.
  return messages.slice(messages.findLastIndex((stored) => said.some((own) => isCopyOf(stored, own))) + 1);
}

/**
 * The stored messages before those `loaded`, newest first. Every new message pushes the pages back, so a page may repeat
 * what is on screen, or hold nothing else.
 */
export async function fetchOlderMessages(
  query: HistoryQuery,
  loaded: StoredMessage[],
  page = (loaded.at(-1)?.page ?? 0) + 1,
): Promise<Page<StoredMessage>> {
  const { messages, hasMore } = await fetchPage(page, query);
  const items = unseenIn(messages, loaded, query.saidSinceOpening()).map((message) => ({ ...message, page }));
  return items.length === 0 && hasMore ? fetchOlderMessages(query, loaded, page + 1) : { items, hasMore };
}
