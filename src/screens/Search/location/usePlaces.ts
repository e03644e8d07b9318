import { useState } from "react";

import { getActiveCities } from "@/api/cities";
import { searchLocations } from "@/api/search";
import { useAppSelector } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";
import { showAlert } from "@platform/alerts";

import { isSearchable } from "../searchText";
import { placeOf, topCitiesAmong } from "./places";

export function useTopCities() {
  const { data: reply, loading } = useLoad(getActiveCities, [], {
    onSuccess({ status, message }) {
      if (!status && message) showAlert({ title: message, buttons: [{ text: "CANCEL" }], cancelable: true });
    },
  });
  return { places: topCitiesAmong((reply?.status && reply.data) || []), loading };
}

/** Searches on every keystroke. Only the reply for the text in the field is kept. */
export function usePlaceSearch() {
  const config = useAppSelector((state) => state.appConfigReducer.typesense_configs);
  const [query, setQuery] = useState("");
  const search = useLoad(async () => (config ? searchLocations(config, query) : []), [query, Boolean(config)], {
    enabled: isSearchable(query),
    keepPrevious: true,
  });

  function changeQuery(text: string) {
    setQuery(text);
    if (!isSearchable(text)) search.update(() => []);
  }

  return { query, changeQuery, places: (search.data ?? []).map(placeOf), loading: search.loading };
}
