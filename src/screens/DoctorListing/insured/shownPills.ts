/*
 * Works out which pills an insured listing shows, in what order and under which labels. The plan
 * pill leads where a plan is on offer, then come applied filters that the current list lacks, then
 * the list itself.
 */
import { without } from "../search/filters";
import { getFiltersByUserType, isLabListing, isPill, labelsFor, pillsOf, type PillValue } from "../search/pills";
import { isPlanApplied, type Selection } from "./selection";

const NOT_FOR_LABS: PillValue[] = ["lowest_fee", "female", "male", "video_consultation"];

function listedValues(selection: Selection, itemName: string | undefined) {
  const values = getFiltersByUserType(isPlanApplied(selection));
  // With the plan applied its own list is used whole: neither the lab exclusions nor the hidden
  // discounts touch it.
  if (isPlanApplied(selection)) return values;
  const dropped = isLabListing(itemName) ? NOT_FOR_LABS : [];
  return without(values, selection.hidesDiscounts ? [...dropped, "discount"] : dropped);
}

export function shownPills(selection: Selection, itemName: string | undefined, company: string) {
  const listed = listedValues(selection, itemName);
  // A lab listing offers the plan at once. Others need both a company name and a package named by
  // a reply.
  const offersPlan = isLabListing(itemName) || Boolean(company && selection.packageType);
  // A filter that outlives a switch of lists keeps its pill, or it could never be switched off.
  const strays = without(selection.applied.filter(isPill), [...listed, "insurance"]);
  const values: PillValue[] = [...strays, ...listed];

  return pillsOf(offersPlan ? ["insurance", ...values] : values, selection.applied, {
    ...labelsFor(itemName),
    insurance: `${company} health plan`,
  });
}
