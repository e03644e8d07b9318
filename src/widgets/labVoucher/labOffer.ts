/*
 * Turns the raw fields of a lab voucher into what its card shows. offerOf reads the percentage and
 * the days as flags, and offerHeading and claimButton choose their words from those.
 */
import type { LabVoucherFields } from "@/model/appointment";
import { isSet } from "@/model/flags";
import { getFormattedDate } from "@/services/dates/format";

export interface LabDiscountCardItem extends LabVoucherFields {
  lab_name?: string;
  profile_image?: string;
  /** When the visit was booked. */
  start?: string;
}

/** An offer whose days are unknown is neither running nor over. */
export const offerOf = (item: LabDiscountCardItem) => ({
  isDiscounted: Number(item.discount_percentage) > 0,
  isPlainVisit: Number(item.discount_percentage) === 0,
  isRunning: Number(item.remaining_days) > 0,
  isOver: Number(item.remaining_days) <= 0,
});

export function offerHeading(item: LabDiscountCardItem) {
  const { isPlainVisit, isRunning } = offerOf(item);
  // Days that are 0 or unknown both end here, so the date replaces the percentage.
  if (!isRunning) return getFormattedDate(item.start);
  if (isPlainVisit) return "Upcoming Lab Test";
  return `${item.discount_type === "UPTO" ? "Up to " : ""}${item.discount_percentage}% discount on your Lab Tests`;
}

export function claimButton(item: LabDiscountCardItem) {
  const { isDiscounted, isPlainVisit, isRunning } = offerOf(item);
  // A missing percentage becomes NaN, which is neither above 0 nor equal to it.
  if (!isDiscounted && !isPlainVisit) return undefined;
  // The claim is tested before the days, so a claimed visit with 0 days left still reads
  // "Visited".
  if (isSet(item.is_claimed)) return { label: isDiscounted ? "Claimed" : "Visited", done: true };
  return isRunning ? { label: isDiscounted ? "Confirm Claim" : "Confirm Visit", done: false } : undefined;
}
