import type { Dayjs } from "dayjs";

import { SERVER_DATE_FORMAT } from "../constants";
import { dayjs } from "./dayjs";
import { formatOrEmpty, readDate, readWallClock, type DateInput } from "./readDate";

/** The server keeps Pakistan time, which has no daylight saving. */
const PAKISTAN_OFFSET_HOURS = 5;
const ISO_IN_PAKISTAN = "YYYY-MM-DD[T]HH:mm:ss[+05:00]";

/** A date without a time is the same day everywhere. */
const isPlainDate = (value: DateInput) => typeof value === "string" && !/\d:\d/.test(value);

let known: { offset: number; region: string } | undefined;

/** The device zone's name. Asking is slow on Hermes, so we ask again only when the offset has changed. */
export function getRegion() {
  const offset = new Date().getTimezoneOffset();
  if (known?.offset !== offset) known = { offset, region: new Intl.DateTimeFormat().resolvedOptions().timeZone };
  return known.region;
}

export const isRegionPakistan = () => getRegion() === "Asia/Karachi";

/** Such as "+05:00". */
export const getDeviceTimezoneOffset = () => dayjs().format("Z");

/** A server time as a moment in the device's zone. */
export function readServerTime(value: DateInput, pattern = SERVER_DATE_FORMAT) {
  if (isPlainDate(value)) return readDate(value, pattern);
  return readWallClock(value, pattern).subtract(PAKISTAN_OFFSET_HOURS, "hour").local();
}

/** A server time in the device's zone, always in the pattern asked for. */
export const formatServerTime = (value: DateInput, outPattern: string, inPattern?: string) =>
  formatOrEmpty(readServerTime(value, inPattern), outPattern);

/** A device time as Pakistan time, always in the pattern asked for. */
export function formatInPakistanTime(value: DateInput, pattern = ISO_IN_PAKISTAN) {
  const date = readDate(value);
  return formatOrEmpty(isPlainDate(value) ? date : date.utc().add(PAKISTAN_OFFSET_HOURS, "hour"), pattern);
}

/** Like `formatServerTime`, but on a device in Pakistan a text comes back as it is, whatever the patterns. */
export function convertToLocalTime(
  value: DateInput = new Date(),
  inPattern = SERVER_DATE_FORMAT,
  outPattern = SERVER_DATE_FORMAT,
) {
  return typeof value === "string" && isRegionPakistan() ? value : formatServerTime(value, outPattern, inPattern);
}

/** Like `formatInPakistanTime`, but on a device in Pakistan a text comes back as it is, whatever the pattern. */
export function convertToPakistanTime(value: DateInput = new Date(), pattern?: string) {
  return typeof value === "string" && isRegionPakistan() ? value : formatInPakistanTime(value, pattern);
}

/** With fractions, at the pattern's precision; negative once the server time has passed. @public */
export function getTimeDifferenceFromNowInMinutes(serverTime: DateInput, pattern = SERVER_DATE_FORMAT) {
  const now = readDate(dayjs().format(pattern), pattern);
  return readServerTime(serverTime, pattern).diff(now) / 60_000;
}

/** How early a doctor may ring for a visit. One that is further off has been moved since. */
const EARLIEST_RING_HOURS = 12;

type ConsultationWindow = { window_start?: string | null; window_end?: string | null };

/**
 * Whether now lies strictly inside the appointment's consultation window. A doctor who has rung opens it: early, or on a phone
 * whose clock is slow.
 */
export function isShowConsultationButton(
  appointment: ConsultationWindow | null | undefined,
  time = Date.now(),
  hasRung = false,
  read: (time: string | null | undefined) => Dayjs = readServerTime,
) {
  const now = dayjs(time);
  const opensAt = read(appointment?.window_start).subtract(hasRung ? EARLIEST_RING_HOURS : 0, "hour");
  return now.isAfter(opensAt) && now.isBefore(read(appointment?.window_end));
}
