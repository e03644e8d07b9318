import type { Filter } from "./pills";

/** The filters that a press on another one switches off. */
export type Exclusions = Partial<Record<Filter, readonly Filter[]>>;

export const without = <Value extends Filter>(filters: readonly Value[], dropped: readonly Filter[]) =>
  filters.filter((filter) => !dropped.includes(filter));

export function toggled(applied: readonly Filter[], pressed: Filter, exclusions: Exclusions = {}) {
  const others = without(applied, [pressed, ...(exclusions[pressed] ?? [])]);
  return applied.includes(pressed) ? others : [...others, pressed];
}

/** The server sorts by one thing only: the first of these that is applied. */
const SORTINGS = [
  ["distance", "distance"],
  ["lowest_fee", "lowest_fee"],
  ["highest_rated", "rating"],
  ["most_exp", "experience"],
] as const;

/** The applied filters as the doctor search takes them. */
export function filterParams(applied: readonly Filter[]) {
  const has = (filter: Filter) => applied.includes(filter);
  return {
    gender: (["female", "male"] as const).filter(has).join("_"),
    availability: has("availability") ? "available-today" : "",
    sorting: SORTINGS.find(([filter]) => has(filter))?.[1] ?? "",
    discountParam: has("discount"),
    nearMeParam: has("near_me"),
    videoConsultationParam: has("video_consultation"),
    helivaCareFilterApplied: has("heliva_care"),
    onlineNowFilterApplied: has("online_now"),
    platinumDoc: has("platinum_doctor") ? 1 : 0,
  };
}
