/*
 * Turns a weekly schedule and the next opening into display texts. Weekday numbers index one table
 * of names, which serves both the full list and the short summary.
 */
import dayjs from "dayjs";

import type { NextAvailability, ScheduleDay } from "@/model/doctor";

import { nextOpening, pakistanDay } from "../openingHours";
import { pick } from "../pick";
import type { Doctor, Practice, WeeklySchedule } from "../types";

/**
 * Sunday comes first to match getUTCDay and the schedule's weekday numbers.
 */
const WEEKDAYS = ["Sunday", "Monday", "Tuesday", "Wednesday", "Thursday", "Friday", "Saturday"];

/** The working days of the coming week, from today on. */
export const weeklySchedule = ({ weekdays, shifts }: WeeklySchedule): ScheduleDay[] =>
  WEEKDAYS.map((_, inDays) => pakistanDay(inDays).getUTCDay())
    .filter((weekday) => weekdays.includes(weekday))
    .map((weekday) => ({ title: pick(WEEKDAYS, weekday), time: shifts.map(({ from, to }) => `${from}:00-${to}:00`) }));

/**
 * Weekdays [1, 3, 5] read "Mon, Wed, Fri"; an empty list gives an empty string.
 */
const shortDays = ({ weekdays }: WeeklySchedule) =>
  weekdays.length === WEEKDAYS.length ? "Every day" : weekdays.map((day) => pick(WEEKDAYS, day).slice(0, 3)).join(", ");

export function availabilityFields(doctor: Doctor, practice: Practice): NextAvailability {
  // Days 0 and 1 have names, later ones fall through to a date, and no opening leaves both fields
  // empty.
  const opening = nextOpening(doctor, practice);
  return {
    when_available: opening
      ? (["Today", "Tomorrow"][opening.inDays] ?? dayjs(opening.timestamp).format("ddd, MMM DD"))
      : "",
    when_available_timestamp: opening?.timestamp ?? "",
    doc_schedule: shortDays(practice.schedule),
  };
}
