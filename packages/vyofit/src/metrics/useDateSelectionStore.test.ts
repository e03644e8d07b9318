/*
 * Checks how a picked date becomes a named day or a captioned custom day, and what periodOf then
 * makes of the choice for a request. The tests share the one store and a clock fixed at a minute
 * past midnight.
 */
import dayjs from "dayjs";

import { periodOf, useDateSelectionStore } from "./useDateSelectionStore";

/**
 * Called anew for each check, because the store replaces its state object on a change.
 */
const choice = useDateSelectionStore.getState;

// Months count from 0, so this is 24 April. 23:59 on the 23rd is only two minutes ago, yet must
// count as yesterday.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 3, 24, 0, 1) }));
afterEach(() => jest.useRealTimers());

test.each([
  ["2026-04-24 23:59", "Today", ""],
  ["2026-04-23 23:59", "Yesterday", ""],
  ["2026-04-21 09:00", "", "Viewing data for Tue, Apr 21"],
  ["2026-04-25 09:00", "", "Viewing data for Sat, Apr 25"],
])("just after midnight, %s is chosen as %p %p", (time, selectedDay, viewingDateText) => {
  choice().setSelectedDate(dayjs(time).toDate());
  expect(choice()).toMatchObject({ selectedDay, viewingDateText, showDateSelector: selectedDay !== "" });
  expect(periodOf(choice(), Date.now())).toEqual({ date: time.slice(0, 10) });
});

test("a range replaces a custom day field by field, and a date that cannot be read chooses nothing", () => {
  choice().setSelectedDate(new Date(2026, 3, 21));
  choice().setSelectedDay("Last 30 Days");
  choice().setShowDateSelector(true);
  choice().setViewingDateText("");
  expect(choice()).toMatchObject({ customDate: undefined, showDateSelector: true, viewingDateText: "" });
  expect(periodOf(choice(), Date.now())).toEqual({ daysAgo: 30 });

  // An invalid date goes back to no choice at all, so the 30 days set above are dropped as well.
  choice().setSelectedDate(new Date("soon"));
  expect(periodOf(choice(), Date.now())).toEqual({});
});
