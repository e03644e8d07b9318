import type { BookingRecord, ValidTill } from "@/model/bookingRecord";
import type { ServerFlag } from "@/model/flags";
import { dayjs } from "@/services/dates/dayjs";
import { formatOrEmpty, readDate } from "@/services/dates/readDate";
import { capitalize } from "@/services/texts/text";

// How the list and the detail read the bookings service. Its times are already in the device's zone.

export const toBool = (flag: ServerFlag | undefined) =>
  typeof flag === "string" ? flag === "1" || flag.toLowerCase() === "true" : Boolean(flag);

export const isVideoBooking = (booking: Pick<BookingRecord, "is_vc" | "is_video_consultation">) =>
  toBool(booking.is_vc ?? booking.is_video_consultation);

/** "CASH" gives "Cash". */
export const paymentLabel = (method: string | undefined) => capitalize(method?.toLowerCase());

type DateText = string | null | undefined;

/**
 * Anything but an ISO 8601 text gives an invalid date. The service gives every time by the device's present offset from UTC. So
 * in summer, London is told 10:00 of a visit in winter, when the clock will show 9:00. This gives 9:00.
 */
export function readBookingTime(text: DateText) {
  const date = readDate(text && /^\d{4}-\d\d/.test(text) ? text : null);
  const hasNoOffset = /\d[ T][\d:.]+$/.test(text ?? "");
  return hasNoOffset ? date.add(date.utcOffset() - dayjs().utcOffset(), "minute") : date;
}

/** A text that is no date is shown as it is. */
const formatAs = (pattern: string) => (text: DateText) => formatOrEmpty(readBookingTime(text), pattern) || (text ?? "");

export const formatScheduledDate = formatAs("ddd, DD MMM YYYY, h:mm a");
export const formatBookedOnDate = formatAs("DD MMM YYYY");

const validTillLine = (date: DateText) => (date ? `Booking valid till ${date}` : "");

export function formatValidTill(validTill: ValidTill | null | undefined, fallbackDate: DateText) {
  if (!validTill || typeof validTill === "string") return validTillLine(formatBookedOnDate(validTill || fallbackDate));

  const { text, date } = validTill;
  if (!text) return validTillLine(date);
  if (date) return text.replace("{date}", () => date);
  return text.includes("{date}") ? "" : text;
}
