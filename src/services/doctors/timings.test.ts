/*
 * Runs the timing and availability texts in two time zones against one frozen instant, since the
 * server's times are Pakistan's and the device may be elsewhere.
 */
import { inTimeZone } from "@test/timeZone";

import { availableDayText, doctorAvailability, locationAvailability } from "./availability";
import { localTimeRange, timingsOf } from "./timings";

const monday = { title: "Monday", time: ["09:00:00-13:00:00"] };
const friday = { title: "Friday", time: ["17:00:00-21:00:00"] };
/**
 * The empty first day checks that Friday keeps its index: abroad it must take the second day of
 * the converted week, not Monday.
 */
const clinic = {
  hospital_id: 1,
  weekly_schedule: [monday, friday],
  two_day_schedule: { firstDay: null, secondDay: friday },
};
/**
 * Half past midnight in Karachi is 23:30 the day before in Dubai, so the device's day there is
 * still today.
 */
const justAfterMidnight = { when_available: "Tomorrow", when_available_timestamp: "2025-03-06 00:30:00" };

const now = Date.parse("2025-03-05T10:00:00Z");

// The fake timers also freeze `Date`, for code that reads the clock itself instead of taking
// `now`.
beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

describe.each([
  { zone: "Asia/Karachi", range: "9:00 am - 12:30 pm", fridayHours: "17:00:00-21:00:00", day: "Tomorrow" },
  { zone: "Asia/Dubai", range: "8:00 am - 11:30 am", fridayHours: "16:00:00-20:00:00", day: "Today" },
])("in $zone", ({ zone, range, fridayHours, day }) => {
  inTimeZone(zone);

  test("opening hours follow the device's clock", () => {
    // A bare hour is padded to "09:00" and seconds are dropped.
    expect(localTimeRange("9 - 12:30:00", now)).toBe(range);
    const localFriday = { title: "Friday", time: [fridayHours] };
    expect(timingsOf(clinic, now)).toMatchObject({ twoDays: [localFriday], summary: localFriday });
  });

  test("the classic cards name the device's day, the redesigned ones the server's", () => {
    expect(locationAvailability(justAfterMidnight, now).text).toBe(`Available ${day}`);
    expect(availableDayText(justAfterMidnight, now)).toBe("Available Tomorrow");
  });
});

test("what is missing or unreadable has a fallback", () => {
  // One unreadable part is enough to return the whole range untouched.
  expect(localTimeRange("By appointment", now)).toBe("By appointment");
  expect(timingsOf({ hospital_id: 1 }, now)).toEqual({ hasTwoDays: false, twoDays: [], week: [], summary: undefined });
  expect(availableDayText({}, now)).toBe("Available");
  expect(locationAvailability({ doc_online_available: "0" }, now).text).toBe("Schedule: N/A");
  expect(doctorAvailability({ doc_online_available: true, doc_schedule: "Mon" }, now).text).toBe("Schedule: Mon");
});
