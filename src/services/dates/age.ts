import { GENERAL_DATE_FORMAT } from "../constants";
import { digitsOf } from "../texts/text";
import { dayjs } from "./dayjs";
import { readDate, type DateInput } from "./readDate";

const currentYear = () => new Date().getFullYear();

/** Counts calendar years only. A text that is an age already comes back as it is. */
export function getAge(dob: string | null | undefined) {
  if (!dob?.includes("-")) return dob ?? "";
  const year = Number.parseInt(dob, 10);
  const age = currentYear() - year;
  // The server writes an unknown date as "0000-00-00".
  return year > 0 && age > 0 ? String(age) : "";
}

/** A birth date for an age, on the month and day of `dob` when it has them, else on today's. @public */
export function getDOBFromAge(age: string | number | null | undefined, dob?: string | null) {
  const year = currentYear() - Number.parseInt(String(age), 10);
  if (Number.isNaN(year)) return "";

  const parts = dob?.split("-").map(Number) ?? [];
  const [, month, day] = parts;
  if (parts.length !== 3 || !month || !day) return dayjs(new Date().setFullYear(year)).format(GENERAL_DATE_FORMAT);

  const birthMonth = dayjs(new Date(year, month - 1));
  return birthMonth.date(Math.min(day, birthMonth.daysInMonth())).format(GENERAL_DATE_FORMAT);
}

/** Whether the text follows the pattern exactly and names a real day. */
export const isValidDate = (text: string | null | undefined, pattern = GENERAL_DATE_FORMAT) =>
  Boolean(text) && dayjs(text, pattern, true).isValid();

/** Index 0 is the year, 1 the month counted from 0, and 2 the two-digit day. @public */
export function dateComponents<Index extends 0 | 1 | 2>(value: DateInput, index: Index) {
  const date = readDate(value);
  return ([date.format("YYYY"), date.month(), date.format("DD")] as const)[index];
}

/** The digits typed so far; a complete value outside the range empties the field. */
function sanitizeField(text: string, { length, min, max }: { length: number; min: number; max: number }) {
  const digits = digitsOf(text);
  return digits.length === length && (Number(digits) < min || Number(digits) > max) ? "" : digits;
}

export const sanitizeDay = (text: string) => sanitizeField(text, { length: 2, min: 1, max: 31 });
export const sanitizeYear = (text: string) => sanitizeField(text, { length: 4, min: 1900, max: currentYear() });
