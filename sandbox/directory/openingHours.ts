import { isOnline } from "./doctors";
import type { Doctor, Practice } from "./types";

const HOUR_MS = 3_600_000;
const PAKISTAN_OFFSET_MS = 5 * HOUR_MS;

interface Opening {
  inDays: number;
  /** "YYYY-MM-DD HH:mm:ss" in Pakistan time. */
  timestamp: string;
}

/** A day of Pakistan's calendar at the present time of day, to be read through its UTC fields. */
export const pakistanDay = (inDays: number) => new Date(Date.now() + PAKISTAN_OFFSET_MS + inDays * 24 * HOUR_MS);

export const isOnlineNow = (doctor: Doctor, practice: Practice) => doctor.onlineNow && isOnline(practice);

/** When the doctor is next at work there, booked up or not. */
export function nextOpening(doctor: Doctor, practice: Practice): Opening | undefined {
  if (!practice.bookable) return undefined;
  const { weekdays, shifts } = practice.schedule;
  for (let inDays = 0; inDays <= 7; inDays++) {
    const day = pakistanDay(inDays);
    const [date, time = ""] = day.toISOString().slice(0, 16).split("T");
    const at = (start: string) => ({ inDays, timestamp: `${date} ${start}:00` });
    if (isOnlineNow(doctor, practice)) return at(time);

    const earliest = inDays === 0 ? time : "00:00";
    const shift = weekdays.includes(day.getUTCDay()) && shifts.find(({ to }) => to > earliest);
    if (shift) return at(shift.from > earliest ? shift.from : earliest);
  }
  return undefined;
}
