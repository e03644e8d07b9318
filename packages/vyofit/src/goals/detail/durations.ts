/*
 * Turns minutes into text, and text into decimal hours.
 */
import { leadingNumber, roundTo } from "../../shared-core/format/numbers";

/**
 * 90 gives "1h 30m" and 45 gives "45m".
 */
export function formatMinutes(minutes: number) {
  const hours = Math.floor(minutes / 60);
  return hours > 0 ? `${hours}h ${minutes % 60}m` : `${minutes % 60}m`;
}

/** "7h 30m" and "7.5" both give "7.5". */
export function parseDecimalHoursFromString(text: string) {
  // "7h 30m" gives 7 + 30 / 60 = 7.5. Without hours or minutes the sum is 0, and leadingNumber
  // reads the text.
  const hours = Number(/([\d.]+)h/.exec(text)?.[1] ?? 0) + Number(/(\d+)m/.exec(text)?.[1] ?? 0) / 60;
  return String(hours ? roundTo(hours, 2) : leadingNumber(text));
}
