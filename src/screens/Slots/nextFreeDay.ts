import type { ListedDay } from "@/model/slots";
import { shieldLastTap } from "@foundation/press/DoubleTapShield";

export interface NextFreeDay {
  date: string;
  name: string;
}

/** Where a day without slots can send the patient: another day, and one that is listed. */
export function nextFreeDayOf(day: ListedDay, days: readonly ListedDay[]): NextFreeDay | undefined {
  const next = days.find(({ date }) => date === day.next_available_date && date !== day.date);
  const name = day.next_available_formatted_date;
  return next && name ? { date: next.date, name } : undefined;
}

/** Its slots come to lie under the finger, and the second half of a double tap must not choose one. */
export function jumpToDay(select: (date: string) => void, date: string) {
  shieldLastTap();
  select(date);
}
