import type { SlotInfo } from "@/model/booking";
import type { ListedDay, SlotDay, TimeSlotsResponse } from "@/model/slots";

const GROUPS = [
  { id: "morning", label: "Morning Slots" },
  { id: "afternoon", label: "Afternoon Slots" },
  { id: "evening", label: "Evening Slots" },
] as const;

interface SlotGroup {
  id: string;
  label: string;
  slots: string[];
}

type LoadedDay = ListedDay & SlotDay & { slot_groups: SlotGroup[] };

/** A day with its slots, or a placeholder whose slots have not been asked for. */
export type CalendarDay = LoadedDay | ListedDay;

export const isAvailableSlotDay = (day: CalendarDay | undefined): day is LoadedDay =>
  day !== undefined && ("slots" in day || "slot_groups" in day);

export const slotGroupsOf = (day: CalendarDay | undefined) => (isAvailableSlotDay(day) ? day.slot_groups : []);

export const hasSlots = (day: CalendarDay | undefined) => slotGroupsOf(day).length > 0;

const formatSlotGroups = (day: SlotDay): SlotGroup[] =>
  GROUPS.map((group) => ({ ...group, slots: day.slots?.[group.id] ?? [] })).filter(({ slots }) => slots.length > 0);

/** One entry for each date, in order. A loaded day replaces what was known; a placeholder replaces nothing. */
export function mergeDays(known: readonly CalendarDay[], reply: TimeSlotsResponse): CalendarDay[] {
  const loaded = (reply.available_slots ?? []).map((day) => ({ ...day, slot_groups: formatSlotGroups(day) }));
  const weakestFirst = [...(reply.future_available_days ?? []), ...known, ...loaded];
  const byDate = new Map(weakestFirst.map((day) => [day.date, day]));
  return [...byDate.values()].sort((a, b) => a.date.localeCompare(b.date));
}

/** Names a slot across the whole calendar: "2025-08-05-morning-09:30". */
export const slotIdOf = (date: string, groupId: string, time: string) => `${date}-${groupId}-${time}`;

const slotsOf = (day: CalendarDay) =>
  slotGroupsOf(day).flatMap(({ id, slots }) => slots.map((time) => ({ id: slotIdOf(day.date, id, time), time })));

export const getDefaultSlotIdForDay = (day: CalendarDay) => slotsOf(day)[0]?.id ?? null;

/** Null unless the day offers that slot: it may be another day's, or have been taken since it was chosen. */
export function getSlotDetailsFromId(slotId: string | null, day: CalendarDay | undefined): SlotInfo | null {
  if (!isAvailableSlotDay(day)) return null;
  const slot = slotsOf(day).find(({ id }) => id === slotId);
  return slot ? { day: day.date, slot: slot.time, duration: day.slot_duration ?? "" } : null;
}
