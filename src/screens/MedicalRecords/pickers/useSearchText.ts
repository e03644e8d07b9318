import { useState } from "react";

import { toastFailure } from "@/components/feedback/toastFailure";
import type { SearchServerConfig } from "@/model/search";
import { withSearchConfig } from "@/services/doctors/searchConfig";
import { useLoad } from "@foundation/loading/useLoad";
import { log } from "@platform/log";

const MIN_LENGTH = 3;

/**
 * `term` is what the lists answer to. A query that is too short to search for leaves it as it was,
 * or empties it where `forgets` is set.
 */
export function useSearchText({ forgets = false } = {}) {
  const [{ query, term }, setTexts] = useState({ query: "", term: "" });
  const isSearchable = (text: string) => text.length >= MIN_LENGTH;
  const kept = forgets ? "" : term;
  const termOf = (text: string) => (isSearchable(text) || text === "" ? text : kept);

  return {
    query,
    term,
    isLongEnough: isSearchable(query),
    setQuery: (text: string) => setTexts({ query: text, term: termOf(text) }),
    matching: <Item extends { name?: string }>(items: readonly Item[] | undefined) =>
      items?.filter(({ name }) => (name ?? "").toUpperCase().includes(term.toUpperCase())),
  };
}

export type SearchText = ReturnType<typeof useSearchText>;

/** What the search server finds for the latest term. */
export function useHits<Hit>(search: (config: SearchServerConfig, text: string) => Promise<Hit[]>, term: string) {
  const hits = useLoad(() => withSearchConfig((config) => search(config, term)), [term], {
    enabled: term !== "",
    keepPrevious: true,
    onError(failure) {
      log.error("error", failure);
      toastFailure(failure);
    },
  });
  return term === "" ? undefined : hits.data;
}
