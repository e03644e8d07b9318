import type { BookingDay } from "@/model/booking";
import type { ListedDay, SlotDay, TimeSlotsResponse } from "@/model/slots";

import { slotOf } from "./dayParts";

export const FIRST_LOAD_DAYS = 5;

export interface DayPage {
  listed: ListedDay & BookingDay;
  /** Absent until the day has been loaded. */
  entry?: SlotDay;
}

/** By date, never by position: a reply may hold other days than the one asked for. */
const entryFor = ({ date }: ListedDay, reply: TimeSlotsResponse) =>
  reply.available_slots?.filter((entry) => entry.date === date).at(-1);

export const pagesOf = (reply: TimeSlotsResponse): DayPage[] =>
  (reply.future_available_days ?? []).map((listed) => ({ listed, entry: entryFor(listed, reply) }));

/** A page after the reply to a request for its day alone. */
export function loadedPage(listed: ListedDay, reply: TimeSlotsResponse): DayPage {
  const { date, formatted_date } = listed;
  const entry = entryFor(listed, reply) ?? { date, formatted_date, slot_duration: "0", slots: {} };
  const first = slotOf(entry);
  return { listed: { ...listed, ...(first && { dayShift: first.key, firstSlot: first.time }) }, entry };
}
