/*
 * Checks how mergeDays combines a reply with the days already known, and how a slot id is resolved
 * against a day.
 */
import { getDefaultSlotIdForDay, getSlotDetailsFromId, hasSlots, mergeDays } from "./calendarDays";

/**
 * A formatted_date that differs from the date marks which of two entries for the same day survived
 * the merge.
 */
const listed = (date: string, formatted_date = date) => ({ date, formatted_date });
const loaded = (date: string, slots: Record<string, string[]>) => ({ ...listed(date), slots, slot_duration: "15" });

test("a loaded day replaces what was known, a placeholder replaces nothing, and days stay in order", () => {
  const known = mergeDays([], {
    available_slots: [loaded("2025-08-06", { morning: ["09:00", "09:15"] })],
    future_available_days: [listed("2025-08-06"), listed("2025-08-07", "first"), listed("2025-08-08")],
  });
  // The 6th is loaded again and keeps only 09:15, the 7th stays "first", and the 5th is sorted to
  // the front. The 8th turns from placeholder to loaded day but has no slots, because "night" is
  // not among the known groups.
  const days = mergeDays(known, {
    available_slots: [loaded("2025-08-08", { night: ["22:00"] }), loaded("2025-08-06", { morning: ["09:15"] })],
    future_available_days: [listed("2025-08-07", "second"), listed("2025-08-05")],
  });

  expect(days.map((day) => [day.formatted_date, hasSlots(day), getDefaultSlotIdForDay(day)])).toEqual([
    ["2025-08-05", false, null],
    ["2025-08-06", true, "2025-08-06-morning-09:15"],
    ["first", false, null],
    ["2025-08-08", false, null],
  ]);
});

test("a slot id gives a slot only on a day that offers it", () => {
  const [day] = mergeDays([], { available_slots: [loaded("2025-08-05", { evening: ["18:00"], morning: [] })] });

  expect(getSlotDetailsFromId("2025-08-05-evening-18:00", day)).toEqual({
    day: "2025-08-05",
    slot: "18:00",
    duration: "15",
  });
  // Another date, a time not offered and a day without loaded slots each give null.
  expect(getSlotDetailsFromId("2025-08-06-evening-18:00", day)).toBeNull();
  expect(getSlotDetailsFromId("2025-08-05-evening-18:15", day)).toBeNull();
  expect(getSlotDetailsFromId("2025-08-05-evening-18:00", listed("2025-08-05"))).toBeNull();
});
