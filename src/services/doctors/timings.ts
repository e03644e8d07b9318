import type { PracticeLocationRecord, ScheduleDay } from "@/model/doctor";

import { convertWeeklySchedule } from "../dates/schedule";
import { formatInPakistanTime, formatServerTime, isRegionPakistan } from "../dates/zones";

const CLOCK_TIME = /^\d{1,2}(:\d{0,2}){0,2}$/;

function localClockTime(time: string, today: number) {
  const [hours = "", minutes = ""] = time.split(":");
  const date = formatInPakistanTime(today, "YYYY-MM-DD");
  return formatServerTime(`${date} ${hours.padStart(2, "0")}:${minutes.padStart(2, "0")}:00`, "h:mm a");
}

/** "09:00-13:00" in Pakistan time as "9:00 am - 1:00 pm" in the device's zone. What is not a time range stays as it is. */
export function localTimeRange(range: string, today: number) {
  const times = range.split("-").map((time) => time.trim());
  const converted = times.map((time) => (CLOCK_TIME.test(time) ? localClockTime(time, today) : ""));
  return converted.includes("") ? range : converted.join(" - ");
}

export interface Timings {
  /** Whether the timings start collapsed to `twoDays`. */
  hasTwoDays: boolean;
  twoDays: ScheduleDay[];
  week: ScheduleDay[];
  /** The one day to show where there is room for no more. */
  summary: ScheduleDay | undefined;
}

/** A location's opening hours in the device's zone. */
export function timingsOf({ weekly_schedule, two_day_schedule }: PracticeLocationRecord, today: number): Timings {
  const inPakistan = isRegionPakistan();
  const week = inPakistan ? (weekly_schedule ?? []) : convertWeeklySchedule(weekly_schedule, today);
  const serverDays = [two_day_schedule?.firstDay, two_day_schedule?.secondDay];
  // Elsewhere the converted week's first two days stand in for the server's.
  const twoDays = serverDays.flatMap((day, index) => (day && (inPakistan ? day : week[index])) ?? []);
  const hasTwoDays = serverDays.some(Boolean);
  return { hasTwoDays, twoDays, week, summary: hasTwoDays ? twoDays[0] : week[0] };
}
