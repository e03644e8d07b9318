/** A date of birth as it is entered. The month is one of `MONTHS`, or empty. */
export interface BirthDate {
  day: string;
  month: string;
  year: string;
}

export const MONTHS = [
  "January",
  "February",
  "March",
  "April",
  "May",
  "June",
  "July",
  "August",
  "September",
  "October",
  "November",
  "December",
];

export const NO_BIRTH_DATE: BirthDate = { day: "", month: "", year: "" };

const EARLIEST_YEAR = 1900;

const monthNumToName = (number: string) => MONTHS[Number.parseInt(number, 10) - 1] ?? "";

/** "March" gives "03". */
export const monthNameToNum = (name: string) => String(MONTHS.indexOf(name) + 1).padStart(2, "0");

/** Takes "YYYY-MM-DD" apart. A time after it is dropped, so that no zone can shift the day. */
export function parseDob(dob: string | null | undefined): BirthDate {
  const parts = dob?.replace(/[T ].*/, "").split("-") ?? [];
  const [year = "", month = "", day = ""] = parts;
  return parts.length === 3 ? { day, month: monthNumToName(month), year } : NO_BIRTH_DATE;
}

const numbersOf = ({ day, month, year }: BirthDate) => ({
  day: Number.parseInt(day, 10),
  month: MONTHS.indexOf(month),
  year: Number.parseInt(year, 10),
});

/** Whether the parts name a real day, from 1900 up to today. */
export function isValidDob(dob: BirthDate) {
  const { day, month, year } = numbersOf(dob);
  const date = new Date(year, month, day);
  return year >= EARLIEST_YEAR && date.getMonth() === month && date.getDate() === day && date <= new Date();
}

/** "YYYY-MM-DD", or empty when the parts name no valid date. */
export function buildDob(dob: BirthDate) {
  const { day, month, year } = numbersOf(dob);
  return isValidDob(dob) ? [year, month + 1, day].map((part) => String(part).padStart(2, "0")).join("-") : "";
}
