/*
 * Keeps the applied pills and the user's position, and derives the listing's address from them on
 * every render. That address is the query of the paged list, so a pressed pill leads to another
 * listing without a separate call to load it. The near-me pill takes a detour, because a position
 * must be found before it can be applied.
 */
import { useState } from "react";

import { Refusal } from "@/api/core/failures";
import { withQuery } from "@/api/core/wire";
import { fetchDoctorForInsurance } from "@/api/doctorListings";
import { findPosition } from "@/services/position/findPosition";
import { useToken } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";
import { openAppSettings } from "@platform/permissions";
import type { Coordinates } from "@platform/position/types";

import { NEAR_ME_REQUEST } from "../classic/nearMeRequest";
import type { InsuranceDoctorListingParams } from "../params";
import { toggled } from "../search/filters";
import { type Filter, pillsOf, type PillValue } from "../search/pills";
import { useDoctorPages } from "../search/useDoctorPages";
import { EXCLUSIONS, filteredAddress, InsuranceOpdFilter, InsureVCFilters, pageAddress } from "./listingAddress";

const POSITION_REQUEST = {
  ...NEAR_ME_REQUEST,
  alerts: { ...NEAR_ME_REQUEST.alerts, unsupported: () => void openAppSettings() },
};

/** Pages through a listing whose address the server supplied, adding only the pills and the position to it. */
export function useInsuranceDoctorListingState({ url = "", TYPE }: Partial<InsuranceDoctorListingParams>) {
  const token = useToken();
  // Nothing until the first press.
  const [applied, setApplied] = useState<Filter[]>();
  const [position, setPosition] = useState<Coordinates>();
  const filterData = pillsOf(TYPE === "VC" ? InsureVCFilters : InsuranceOpdFilter, applied ?? []);
  // An empty array counts as applied, so once a pill was pressed the address is built from the
  // pills, even after the last one is switched off again.
  const address = applied ? filteredAddress(url, filterData, position) : withQuery(url, { page: 1 });

  const { list, latest } = useDoctorPages({
    query: address,
    // Without an address nothing is sent: the list gets a Refusal and goes through its ordinary
    // failure path.
    request: (page) =>
      url ? fetchDoctorForInsurance(token, pageAddress(address, page)) : Promise.reject(new Refusal(undefined)),
    rowsOf: ({ doctors }) => doctors,
    hasMore: ({ doctors }) => doctors.length > 0,
  });

  const toggleFilter = (value: PillValue) => setApplied((current = []) => toggled(current, value, EXCLUSIONS));

  const nearMe = useAction(() => findPosition(POSITION_REQUEST), {
    // The pill is applied only together with a position, so the address gains near_me and the
    // coordinates at once. Without a position the pill stays off.
    onSuccess(outcome) {
      if (!outcome.position) return;
      setPosition(outcome.position);
      toggleFilter("near_me");
    },
  });

  const isApplied = (value: PillValue) => applied?.includes(value) ?? false;

  return {
    list,
    reply: latest?.reply,
    filterData,
    isApplied,
    locationLoading: nearMe.busy,
    // Switching near_me off needs no position, so only switching it on runs the search for one.
    UpdateFilters: (value: PillValue) =>
      value === "near_me" && !isApplied(value) ? nearMe.run() : toggleFilter(value),
  };
}
