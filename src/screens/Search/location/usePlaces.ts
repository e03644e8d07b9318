/*
 * Supplies the location picker with two lists of the same shape, the top cities and the matches
 * for a typed query. Both hooks pass on what `useLoad` returns and add `places`, so a caller can
 * switch between them.
 */
import { useState } from "react";

import { getActiveCities } from "@/api/cities";
import { searchLocations } from "@/api/search";
import { withSearchConfig } from "@/services/doctors/searchConfig";
import { useLoad } from "@foundation/loading/useLoad";

import { isSearchable } from "../searchText";
import { placeOf, topCitiesAmong } from "./places";

export function useTopCities() {
  const cities = useLoad(getActiveCities, []);
  return { ...cities, places: topCitiesAmong(cities.data?.data ?? []) };
}

/** Searches on every keystroke. Only the reply for the text in the field is kept. */
export function usePlaceSearch() {
  const [query, setQuery] = useState("");
  const search = useLoad(() => withSearchConfig((config) => searchLocations(config, query)), [query], {
    enabled: isSearchable(query),
    keepPrevious: true,
  });

  function changeQuery(text: string) {
    setQuery(text);
    // `keepPrevious` holds old matches across queries, so they are emptied once the text is too
    // short to search, as when "mul" becomes "mu".
    if (!isSearchable(text)) search.update(() => []);
  }

  return { ...search, query, changeQuery, places: (search.data ?? []).map(placeOf) };
}
