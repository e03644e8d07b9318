/*
 * Checks how date texts are read, shown and put into words. The tables run each value through
 * reading and formatting together, so a row fails if either half changes. Day words are computed
 * against a passed-in moment, while the greeting reads the clock and needs a fake one.
 */
import { SERVER_DATE_FORMAT } from "../constants";
import {
  getDesiredFormattedDate,
  getMomentCalendarDayOrDate,
  getMomentCalendarDayWithoutTime,
  getAppointmentDetailTime,
  getGreetingsMessage,
} from "./format";
import { formatOrEmpty, readDate } from "./readDate";

// Input may stray from its pattern: slashes, a doubled space, a one-digit hour, a missing time or
// a "T" are all accepted, and "14:30" is read under "hh:mm" as 2:30 PM. Text that is no date, and
// an empty or undefined value, give "".
test.each([
  ["2024-05-06 09:30:00", SERVER_DATE_FORMAT, "dddd Do MMMM, LT", "Monday 6th May, 9:30 AM"],
  ["2024/05/06  9:30", SERVER_DATE_FORMAT, "DD MMM hh:mm a", "06 May 09:30 am"],
  ["2024-05-06", SERVER_DATE_FORMAT, "DD MMM HH:mm", "06 May 00:00"],
  ["2024-05-06T21:30:00", SERVER_DATE_FORMAT, "HH:mm", "21:30"],
  ["Mon, May 6th, 2024 12:05 am", "ddd, MMM Do, YYYY hh:mm A", SERVER_DATE_FORMAT, "2024-05-06 00:05:00"],
  ["14:30", "hh:mm", "LT", "2:30 PM"],
  ["2024-05-06", "", "MMM DD", "May 06"],
  ["soon", SERVER_DATE_FORMAT, "DD MMM", ""],
  ["", "", "DD MMM", ""],
  [undefined, SERVER_DATE_FORMAT, "DD MMM", ""],
])("%p read as %p and shown as %p is %p", (value, inPattern, outPattern, shown) => {
  expect(getDesiredFormattedDate(value, inPattern, outPattern)).toBe(shown);
});

// The rows sit on the edges of the ranges. 30 April is 6 days back and gets "last"; 29 April is 7
// days back and gets the bare weekday.
test.each([
  ["2024-04-29 23:59:00", "Monday", "Mon, Apr 29"],
  ["2024-04-30 00:00:00", "last Tuesday", "Tue, Apr 30"],
  ["2024-05-05 23:59:00", "Yesterday", "Sun, May 05"],
  ["2024-05-06", "Today", "Today"],
  ["2024-05-07 23:59:00", "Tomorrow", "Tomorrow"],
  ["2024-05-09", "Thursday", "Thu, May 09"],
])("seen from Monday 6 May, %s is %p or %p", (value, dayWord, dayOrDate) => {
  // At 22:00, the end of the next day is almost 26 hours away and still has to be "Tomorrow",
  // which shows that calendar days are counted and not spans of 24 hours.
  const today = new Date(2024, 4, 6, 22).getTime();
  const words = [getMomentCalendarDayWithoutTime, getMomentCalendarDayOrDate].map((wordOf) => wordOf(value, today));
  expect(words).toEqual([dayWord, dayOrDate]);
});

// Each text is read without a pattern and with one. 31 February must be refused, not rolled over
// into March.
test.each(["0000-00-00", "2024-02-31", "2024-13-01 10:00:00"])("%s is no date", (text) => {
  expect([readDate(text), readDate(text, "YYYY-MM-DD")].map((date) => formatOrEmpty(date))).toEqual(["", ""]);
});

// The rows stand at the limits: 11:59 is the last minute of the morning, and 12:00 and 18:00
// already belong to the next greeting.
test.each([
  ["11:59", "11:59 am", "Good Morning"],
  ["12:00", "12:00 pm", "Good Afternoon"],
  ["18:00", "06:00 pm", "Good Evening"],
])("%s is written %p and greeted with %p", (time, written, greeting) => {
  // A date-time text without a zone is read as local time, so `getHours` returns the row's hour
  // wherever the test runs.
  jest.useFakeTimers({ now: new Date(`2024-05-06T${time}`) });
  expect([getAppointmentDetailTime(`2024-05-06 ${time}:00`), getGreetingsMessage()]).toEqual([written, greeting]);
  jest.useRealTimers();
});
