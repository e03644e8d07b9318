/*
 * Holds the pills that an insurance listing offers and turns the applied ones into query
 * parameters. The server's address is kept whole and extended, first by the pills and the
 * position, then by the page numbers.
 */
import { withQuery } from "@/api/core/wire";
import type { Coordinates } from "@platform/position/types";

import type { Exclusions } from "../search/filters";
import { type DoctorFilterPill, getInsuredUserFilters, type PillValue } from "../search/pills";

export const InsureVCFilters = getInsuredUserFilters();

export const InsuranceOpdFilter: readonly PillValue[] = [
  "near_me",
  "most_exp",
  "female",
  "platinum_doctor",
  "availability",
  "highest_rated",
  "male",
  "discount",
];

/**
 * Each pair is entered in both directions, so the rule can be looked up from whichever pill is
 * pressed.
 */
export const EXCLUSIONS: Exclusions = {
  most_exp: ["highest_rated"],
  highest_rated: ["most_exp"],
  female: ["male"],
  male: ["female"],
};

const PARAMETERS: Partial<Record<PillValue, string>> = {
  near_me: "near_me=1",
  most_exp: "sort_by=experience",
  highest_rated: "sort_by=rating",
  female: "gender=female",
  male: "gender=male",
  online_now: "online_now=1",
  platinum_doctor: "platinum_doctors=1",
  availability: "availability=available-today",
  discount: "discount=1",
};

/** The server's address with the applied pills added, in the order of the row. */
export function filteredAddress(url: string, pills: DoctorFilterPill[], position: Coordinates | undefined) {
  const applied = pills.filter((pill) => pill.isApplied).map((pill) => pill.value);
  // With most_exp and female applied, "/list?type=opd" becomes
  // "/list?type=opd&sort_by=experience&gender=female". A pill without an entry in PARAMETERS adds
  // no parameter, since join writes undefined as empty text.
  const address = `${url}${url.includes("?") ? "&" : "?"}${applied.map((value) => PARAMETERS[value]).join("&")}`;
  if (!position || !applied.includes("near_me")) return address;
  return withQuery(address, { latitude: position.latitude, longitude: position.longitude });
}

/** Each page is added to the address of the one before: the server reads the last. */
export const pageAddress = (firstPage: string, page: number): string =>
  page === 1 ? firstPage : withQuery(pageAddress(firstPage, page - 1), { page });
