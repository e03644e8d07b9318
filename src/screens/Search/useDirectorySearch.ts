/*
 * Runs the directory search behind the main search field and reports successful ones to analytics.
 * Each text change sets the query and raises `typing`, which holds the request back until 300 ms
 * pass without another change. The request then goes out for the current query and place, provided
 * the screen is focused and the text is long enough.
 */
import { useEffect, useState } from "react";

import { searchDirectory } from "@/api/search";
import type { SearchResults } from "@/model/search";
import { AnalyticsManager } from "@/services/analytics/AnalyticsManager";
import { WebEngageEventNames } from "@/services/analytics/WebEngageEventNames";
import { withSearchConfig } from "@/services/doctors/searchConfig";
import { useSelectedLocation } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";
import { useScreenFocused } from "@foundation/screen/useScreenFocused";
import { debounce } from "@foundation/timing/debounce";
import { log } from "@platform/log";

import { isSearchable } from "./searchText";

const TYPING_PAUSE_MS = 300;
const NO_RESULTS: SearchResults = { specialty: [], service: [], disease: [], doctor: [], hospital: [] };

/**
 * Adds up the hits of all groups: two doctors and one hospital give 3.
 */
const countOf = (results: SearchResults) => Object.values(results).flat().length;

/** Searches when the user pauses in typing, comes back to the screen or changes the place. */
export function useDirectorySearch() {
  const place = useSelectedLocation();
  const focused = useScreenFocused();
  const [query, setQuery] = useState("");
  const [typing, setTyping] = useState(false);
  // Kept in state so that every render shares one debounced function. A new one per render would
  // have its own timer, and an older timer could end `typing` too early.
  const [awaitPause] = useState(() => debounce(() => setTyping(false), TYPING_PAUSE_MS));
  useEffect(() => awaitPause.cancel, [awaitPause]);

  const search = useLoad(() => withSearchConfig((config) => searchDirectory(config, query, place)), [query, place], {
    enabled: focused && !typing && isSearchable(query),
    keepPrevious: true,
    onSuccess: (results) =>
      AnalyticsManager.logWebEngageEvent(WebEngageEventNames.PERFORMED_SEARCH, {
        "Result count": countOf(results),
        "Search term": query,
      }),
    // The client's error holds the request, and with it the search key.
    onError: (failure) => log.debug(`Search error: ${failure instanceof Error ? failure.message : ""}`),
  });

  function handleOnTextChanged(text: string) {
    setQuery(text);
    setTyping(true);
    awaitPause();
    // Such a text is not searched, so matches held by `keepPrevious` would otherwise stay.
    if (!isSearchable(text)) search.update(() => NO_RESULTS);
  }

  const results = search.data ?? NO_RESULTS;
  // `loading` includes the typing pause, so a caller can tell "not searched yet" from "nothing
  // found".
  return {
    query,
    handleOnTextChanged,
    results,
    found: countOf(results) > 0,
    loading: typing || search.loading,
    error: search.error,
    retry: search.reload,
  };
}
