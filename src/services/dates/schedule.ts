import type { Dayjs } from "dayjs";

import type { ScheduleDay } from "@/model/doctor";

import { DEFAULT_TIME, GENERAL_DATE_FORMAT, HOURS_12_FORMAT, HOURS_24_FORMAT } from "../constants";
import { dayjs } from "./dayjs";
import { getDesiredFormattedDate } from "./format";
import { readServerTime } from "./zones";

const WEEKDAYS = ["Sunday", "Monday", "Tuesday", "Wednesday", "Thursday", "Friday", "Saturday"];

const piece = (day: Dayjs, from: string, to: string) => ({ weekday: day.format("dddd"), slot: `${from}-${to}` });

/** A server slot in the device's zone: one piece, or two when it runs over the local midnight. */
function localPieces(weekday: string, slot: string, today: number) {
  const date = dayjs(today).day(WEEKDAYS.indexOf(weekday)).format(GENERAL_DATE_FORMAT);
  const [start, sameDayEnd] = slot.split("-").map((time) => readServerTime(`${date} ${time}`));
  if (!start || !sameDayEnd) return [];

  const end = sameDayEnd.isBefore(start) ? sameDayEnd.add(24, "hour") : sameDayEnd;
  const [from, to] = [start.format(HOURS_24_FORMAT), end.format(HOURS_24_FORMAT)];
  if (start.isSame(end, "day")) return [piece(start, from, to)];

  const untilMidnight = piece(start, from, "23:59:59");
  return to === DEFAULT_TIME ? [untilMidnight] : [untilMidnight, piece(end, DEFAULT_TIME, to)];
}

/** This week's timetable in Pakistan time as it falls in the device's zone, each slot under its local weekday. */
export function convertWeeklySchedule(
  schedule: readonly ScheduleDay[] | null | undefined,
  today: number,
): ScheduleDay[] {
  const pieces = (schedule ?? []).flatMap(({ title, time }) =>
    (time ?? []).flatMap((slot) => localPieces(title, slot, today)),
  );
  const days = new Map<string, string[]>();
  for (const { weekday, slot } of pieces) days.set(weekday, [...(days.get(weekday) ?? []), slot]);
  return Array.from(days, ([title, time]) => ({ title, time }));
}

const formatSlot = (slot: string) =>
  slot
    .split("-")
    .map((time) => getDesiredFormattedDate(time, HOURS_24_FORMAT, HOURS_12_FORMAT))
    .join(" - ");

/** A day's slots, one to a line: "09:00 AM - 01:00 PM". */
export const getFormattedTimeFromTimeArray = (day: Partial<ScheduleDay> | null | undefined) =>
  (day?.time ?? []).map(formatSlot).join("\n");
