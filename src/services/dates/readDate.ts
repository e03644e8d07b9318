import type { Dayjs } from "dayjs";

import { dayjs } from "./dayjs";

export type DateInput = string | number | Date | Dayjs | null | undefined;

const PATTERN_FIELDS = /YYYY|MMMM|MMM|MM?|DD?|dddd|ddd|HH?|hh?|mm|ss|[Aa]/g;
const WORD_FIELDS = /^(MMM|d|A|a)/;
const ISO_DATE = /^(\d{4})-(\d\d)(?:-(\d\d))?/;
const SHOWN_DATE = "MMM DD, YYYY";

/**
 * Pairs a text's numbers and words with a pattern's fields. Day.js alone refuses a text whose separators differ from
 * the pattern's or that ends early, and the server sends both.
 */
function fitToPattern(text: string, pattern: string) {
  const fields =
    pattern
      .replace(/\[.*?\]/g, "")
      .replace("LT", "h:mm A")
      .match(PATTERN_FIELDS) ?? [];
  const pieces: string[] = text.match(/\d+|[a-z]+/gi) ?? [];
  const pairs = fields.flatMap((field) => {
    const wantsWord = WORD_FIELDS.test(field);
    const index = pieces.findIndex((piece) => Number.isNaN(Number(piece)) === wantsWord);
    const piece = pieces.splice(0, index + 1).at(-1);
    if (!piece || field.startsWith("d")) return [];
    // A two-letter field would insist on two digits.
    return [{ piece, field: field.length === 2 ? field.charAt(0) : field }];
  });
  return pairs;
}

/** Day.js would take a day or month of 0 for today's, and roll 31 February over into March. */
function isInCalendar(year = 2000, month = 1, day = 1) {
  const date = new Date(Date.UTC(year, month - 1, day));
  return date.getUTCMonth() === month - 1 && date.getUTCDate() === day;
}

function readWith(read: typeof dayjs.utc, text: string, pattern: string | undefined) {
  const iso = pattern ? null : ISO_DATE.exec(text);
  if (iso) return read(isInCalendar(Number(iso[1]), Number(iso[2]), Number(iso[3] ?? 1)) ? text : null);

  const pairs = fitToPattern(text, pattern || SHOWN_DATE);
  const [year, month, day] = ["YYYY", "M", "D"]
    .map((name) => pairs.find(({ field }) => field === name))
    .map((pair) => pair && Number(pair.piece));
  if (pairs.length === 0 || !isInCalendar(year, month, day)) return read(null);
  return read(pairs.map(({ piece }) => piece).join(" "), pairs.map(({ field }) => field).join(" "));
}

/** Reads a value in the device's zone; without a pattern a text is ISO 8601 or "May 06, 2024". The result may be invalid. */
export const readDate = (value: DateInput, pattern?: string) =>
  typeof value === "string" ? readWith(dayjs, value, pattern) : dayjs(value ?? null);

/** Reads what the clock shows, held as UTC so that the device's daylight saving cannot move it. */
export const readWallClock = (value: DateInput, pattern: string) =>
  typeof value === "string" ? readWith(dayjs.utc, value, pattern) : dayjs(value ?? null).utc(true);

/** The empty text for a date that could not be read. */
export const formatOrEmpty = (date: Dayjs, pattern?: string) => (date.isValid() ? date.format(pattern) : "");
