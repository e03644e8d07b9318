/*
 * Turns a stream of slot start times into a list of days, each with its slots sorted into parts of
 * the day. The clock decides which day and hour a start falls in, so the same starts can give
 * different days in another time zone.
 */
import type { Dayjs } from "dayjs";

import type { DayPart, ListedDay } from "@/model/slots";

import { DATE, DAY, type Clock } from "../core/time";

export interface CalendarDay {
  listed: Required<ListedDay>;
  /** Empty on a day off. */
  slots: Partial<Record<DayPart, string[]>>;
}

function partOf(hour: number): DayPart {
  if (hour < 12) return "morning";
  if (hour < 17) return "afternoon";
  return hour < 21 ? "evening" : "night";
}

function nameOf(day: Dayjs, today: Dayjs) {
  // Whole days from today pick the name: 0 is Today, 1 is Tomorrow, and 2 finds nothing in the
  // array and falls back to the date.
  return ["Today", "Tomorrow"][day.diff(today) / DAY] ?? day.format("ddd, MMM D");
}

/** Every day from the first slot to the last, as a patient who lives by `clock` sees them. */
export function calendarOf(starts: Iterable<number>, clock: Clock): CalendarDay[] {
  const today = clock(Date.now()).startOf("day");
  const days: CalendarDay[] = [];
  let day: Dayjs | undefined;

  for (const start of starts) {
    const time = clock(start);
    const next = time.startOf("day");
    // Starts must come earliest first. After a slot on the 2nd, one on the 4th adds rows for the
    // 3rd and the 4th, both naming the 4th as next available. The day then stands one past the
    // last row, so another slot on the 4th adds none.
    for (day ??= next; !day.isAfter(next); day = day.add(1, "day")) {
      const listed = {
        date: day.format(DATE),
        formatted_date: nameOf(day, today),
        next_available_date: next.format(DATE),
        next_available_formatted_date: nameOf(next, today),
      };
      days.push({ listed, slots: {} });
    }
    const slots = days.at(-1)?.slots ?? {};
    (slots[partOf(time.hour())] ??= []).push(time.format("HH:mm"));
  }
  return days;
}
