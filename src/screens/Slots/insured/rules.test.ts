/*
 * Checks the booking rules as plain functions, without a screen or a server: which slot opens a
 * day, when a jump to the next free day is offered, and which locations a patient may choose.
 */
import { nextFreeDayOf } from "../nextFreeDay";
import { bookableLocationsOf } from "./booking";
import { loadedPage } from "./dayPages";

const monday = { date: "2025-08-04", formatted_date: "Mon" };
/**
 * The morning is present but empty, so a rule that takes the first part without looking at its
 * times would fail.
 */
const entry = (date: string) => ({ ...monday, date, slot_duration: "15", slots: { morning: [], night: ["22:00"] } });

test("a day takes its first slot from the first part that has any, and never another day's slots", () => {
  expect(loadedPage(monday, { available_slots: [entry(monday.date)] }).listed).toMatchObject({
    dayShift: "night",
    firstSlot: "22:00",
  });
  // A reply that holds only Tuesday leaves Monday loaded with no slots, not still waiting.
  expect(loadedPage(monday, { available_slots: [entry("2025-08-05")] }).entry?.slots).toEqual({});
});

// The jump needs another day that is in the list: 5 August is, 4 August is the day itself, and 1
// September is not listed.
test.each([
  ["2025-08-05", { date: "2025-08-05", name: "Tue" }],
  ["2025-08-04", undefined],
  ["2025-09-01", undefined],
])("a day whose next free day is %s offers the jump %j", (next_available_date, jump) => {
  const day = { ...monday, next_available_date, next_available_formatted_date: "Tue" };
  expect(nextFreeDayOf(day, [day, { ...monday, date: "2025-08-05" }])).toEqual(jump);
});

// Only location 1 is covered by insurance. It stands alone when doctor and patient are both
// insured; otherwise both are offered, and without an active subscription none. The subscription
// flag counts as text or as a number.
test.each([
  [{ has_active_subscription: "1", is_insured: true }, true, [1]],
  [{ has_active_subscription: "1", is_insured: true }, false, [1, 2]],
  [{ has_active_subscription: 1, is_insured: false }, true, [1, 2]],
  [{ has_active_subscription: "0", is_insured: true }, true, []],
])("a doctor %j and a patient insured: %s give the locations %j", (flags, isInsuredUser, ids) => {
  const bookable_hospitals = [{ hospital_id: 1, covered_by_insurance: true }, { hospital_id: 2 }];
  const locations = bookableLocationsOf({ doc: { worker: 1, bookable_hospitals, ...flags } }, isInsuredUser);
  expect(locations.map(({ hospital_id }) => hospital_id)).toEqual(ids);
});
