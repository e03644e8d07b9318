import { useEffect, useRef } from "react";

import { useLatest } from "@foundation/hooks/useLatest";
import { usePagedList } from "@foundation/loading/usePagedList";

import { fetchOlderMessages, type StoredMessage } from "./historyPages";
import type { CoachChatMessage } from "./messages";

export const HISTORY_FAILED = "Failed to load chat history";

interface Options {
  currentUserId: string;
  /** What has been said since the chat opened. The history does not repeat it. */
  recent: CoachChatMessage[];
  pageSize?: number;
  enabled?: boolean;
}

/** The stored conversation, newest first. One request runs at a time, and none outlives the chat. */
export function useChatHistory({ currentUserId, recent, pageSize = 10, enabled = true }: Options) {
  const latestRecent = useLatest(recent);
  const inFlight = useRef<AbortController>(undefined);
  useEffect(() => () => inFlight.current?.abort(), []);

  function fetchNext(_page: number, loaded: StoredMessage[]) {
    inFlight.current?.abort();
    inFlight.current = new AbortController();
    const saidSinceOpening = () => latestRecent.current;
    return fetchOlderMessages({ currentUserId, pageSize, saidSinceOpening, signal: inFlight.current.signal }, loaded);
  }

  const list = usePagedList(fetchNext, [currentUserId, pageSize], { enabled });

  return {
    messages: list.items,
    loading: list.loading,
    loadingMore: list.loadingMore,
    error: list.error ?? list.moreError,
    loadMore: list.loadMore,
    /** Asks again for the page that failed. */
    retry: list.error === undefined ? list.loadMore : list.reload,
  };
}

export type ChatHistory = ReturnType<typeof useChatHistory>;
