// The world keeps instants (epoch milliseconds). They become wall-clock texts only on the wire.
import dayjs, { type Dayjs } from "dayjs";
import utc from "dayjs/plugin/utc.js";

dayjs.extend(utc);

export const MINUTE = 60_000;
export const DAY = 24 * 60 * MINUTE;

export const DATE = "YYYY-MM-DD";
export const DATE_TIME = "YYYY-MM-DD HH:mm:ss";

/** Reads an instant off the wall clock of some place. */
export type Clock = (instant: number) => Dayjs;

/** The clock of an offset such as "+05:00"; nothing for any other text. */
export function clockAtOffset(offset: string): Clock | undefined {
  const [, sign, hours, minutes] = /^([+-])(\d\d):(\d\d)$/.exec(offset) ?? [];
  if (!sign) return undefined;
  const shift = (sign === "-" ? -1 : 1) * (Number(hours) * 60 + Number(minutes)) * MINUTE;
  return (instant) => dayjs.utc(instant + shift);
}

/** The clock of a zone such as "Europe/London"; nothing for an unknown one. */
export function clockInZone(timeZone: string): Clock | undefined {
  try {
    const offsets = new Intl.DateTimeFormat("en", { timeZone, timeZoneName: "longOffset" });
    return (instant) => clockAtOffset(offsets.format(instant).slice(-6))?.(instant) ?? dayjs.utc(instant);
  } catch {
    return undefined;
  }
}

/** Pakistan has no daylight saving. */
export const inPakistan: Clock = (instant) => dayjs.utc(instant).add(5, "hour");

export const serverTime = (instant: number) => inPakistan(instant).format(DATE_TIME);

/** The instant of "YYYY-MM-DD HH:mm" in Pakistan, with or without seconds; NaN for any other text. */
export const readServerTime = (text: string) => Date.parse(`${text.replace(" ", "T")}+05:00`);

/** The instant at which it is `time` ("HH:mm") in Pakistan, `days` from today. */
export const daysFromToday = (days: number, time: string) =>
  readServerTime(`${inPakistan(Date.now() + days * DAY).format(DATE)} ${time}`);
