/*
 * Turns the dates, names and validity notes of the home cards into the short texts shown on them.
 */
import type { UpcomingLabItem } from "@/model/homeCards";
import { readServerTime } from "@/services/dates/zones";

const SURGERY_NAME_LENGTH = 12;

/** "5 Mar 2025 | 3:07 PM", on the device's clock. */
export function formatApptDate(text: string | null | undefined) {
  const date = readServerTime(text);
  // A date that cannot be read is shown as it came.
  return date.isValid() ? date.format("D MMM YYYY | h:mm A") : (text ?? "");
}

/** "5 Mar 2025 | 3:07PM", with the month in the device's language. */
export function formatSurgeryDate(text: string | null | undefined) {
  const date = readServerTime(text);
  if (!date.isValid()) return text ?? "";
  const month = date.toDate().toLocaleString(undefined, { month: "short" });
  return `${date.date()} ${month} ${date.format("YYYY | h:mmA")}`;
}

/**
 * Only names above 12 characters are cut: "Appendectomy" has exactly 12 and stays whole,
 * "Cholecystectomy" becomes "Cholecystect..".
 */
export const shortSurgeryName = (name: string) =>
  name.length > SURGERY_NAME_LENGTH ? `${name.slice(0, SURGERY_NAME_LENGTH)}..` : name;

export const labValidity = ({ valid_till }: UpcomingLabItem) =>
  valid_till?.text?.replace("{date}", valid_till.date ?? "") ?? "";
