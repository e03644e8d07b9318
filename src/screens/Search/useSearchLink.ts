/*
 * Turns a stored search link into a filter and the specialities available under it. A known offer
 * has its specialities loaded, and a usable reply clears the link from the store. Without a known
 * offer nothing is requested and `filterConfig` stays empty.
 */
import { useState } from "react";

import { getDynamicSpecialization } from "@/api/doctors";
import type { SpecializationRecord } from "@/model/doctorSearch";
import { getLastIndexOfUrl } from "@/services/addresses/links";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { updateSearchLink } from "@/state/slices/link";
import { useLoad } from "@foundation/loading/useLoad";

export interface FilterConfig {
  fromLink: boolean;
  availableFilters: SpecializationRecord[];
}

/** Links and listings say "heliva_care" where the back end says "care". */
const CARE = { filter: "heliva_care", type: "care" };
const OFFERS = [CARE.filter, "online_now", "vc"];

/**
 * Translates around the request: "heliva_care" is sent as "care", and "care" in the reply becomes
 * "heliva_care" again. A reply whose `data` is not an array gives null, which leaves the link in
 * the store.
 */
async function getAvailableSpecialities(offer: string) {
  const { data, speciality_type = "" } = await getDynamicSpecialization(offer === CARE.filter ? CARE.type : offer);
  return Array.isArray(data) ? { data, filter: speciality_type === CARE.type ? CARE.filter : speciality_type } : null;
}

/** A search link narrows the screen to the specialties of the offer that its last word names. */
export function useSearchLink() {
  const dispatch = useAppDispatch();
  const storedLink = useAppSelector((state) => state.linkReducer.searchLink);
  // Read once, at the first render, since clearing the stored link would otherwise take the offer
  // away again.
  const [offer = ""] = useState(() => OFFERS.find((word) => word === getLastIndexOfUrl(storedLink)));

  const { data: reply, loading } = useLoad(() => getAvailableSpecialities(offer), [], {
    enabled: offer !== "",
    onSuccess: (resolved) => resolved && dispatch(updateSearchLink(null)),
  });

  const filterConfig: FilterConfig = { fromLink: Boolean(reply), availableFilters: reply?.data ?? [] };
  return { resolving: loading, filters: reply?.filter ?? offer, filterConfig };
}
