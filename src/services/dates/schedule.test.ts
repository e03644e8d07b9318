/*
 * Checks how a week of slots in Pakistan time lands on the local weekdays of devices in three
 * zones, and how one day's slots become lines of text.
 */
import { inTimeZone } from "@test/timeZone";

import { convertWeeklySchedule, getFormattedTimeFromTimeArray } from "./schedule";

// Weekdays are resolved within the week of this moment. New York is then nine hours behind
// Pakistan; a winter date would make it ten and move its expected slots.
beforeAll(() => jest.useFakeTimers({ now: new Date("2024-05-08T12:00:00Z") }));
afterAll(() => jest.useRealTimers());

describe.each([
  {
    zone: "Asia/Karachi",
    monday: ["08:00:00-10:00:00"],
    local: [{ title: "Monday", time: ["08:00:00-10:00:00"] }],
  },
  {
    zone: "America/New_York",
    monday: ["06:00:00-07:00:00", "08:00:00-10:00:00", "15:00:00-20:00:00"],
    local: [
      { title: "Sunday", time: ["21:00:00-22:00:00", "23:00:00-23:59:59"] },
      { title: "Monday", time: ["00:00:00-01:00:00", "06:00:00-11:00:00"] },
    ],
  },
  {
    zone: "Asia/Tokyo",
    monday: ["18:00:00-20:00:00", "22:00:00-02:00:00"],
    local: [
      { title: "Monday", time: ["22:00:00-23:59:59"] },
      { title: "Tuesday", time: ["02:00:00-06:00:00"] },
    ],
  },
])("in $zone", ({ zone, monday, local }) => {
  inTimeZone(zone);

  // In Tokyo 18:00-20:00 becomes 22:00-00:00, which ends on midnight and leaves no piece for
  // Tuesday. 22:00-02:00 ends before it starts, so its end counts as the next day's.
  test("slots are filed under their local weekday and split at midnight", () => {
    const schedule = [
      { title: "Monday", time: monday },
      { title: "Friday", time: [] },
      { title: "Saturday", time: null },
    ];
    expect(convertWeeklySchedule(schedule, Date.now())).toEqual(local);
  });
});

test("a day's slots are shown one to a line", () => {
  expect(getFormattedTimeFromTimeArray({ time: ["00:00:00-05:00:00", "17:00:00 - 21:00:00"] })).toBe(
    "12:00 AM - 05:00 AM\n05:00 PM - 09:00 PM",
  );
});
