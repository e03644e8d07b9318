import { SERVER_DATE_FORMAT } from "../constants";
import { dayjs } from "./dayjs";
import { formatOrEmpty, readDate, type DateInput } from "./readDate";

// Nothing here changes the zone, and a value that is no date gives the empty text.

/** An empty `inPattern` stands for a date value or an ISO 8601 text. */
export const getDesiredFormattedDate = (value: DateInput, inPattern: string | undefined, outPattern: string) =>
  formatOrEmpty(readDate(value, inPattern), outPattern);

const formatterOf = (outPattern: string) => (time: DateInput) =>
  getDesiredFormattedDate(time, SERVER_DATE_FORMAT, outPattern);

/** "Monday, 09:30 am" */
export const getAppointmentListingDayAndTime = formatterOf("dddd, hh:mm a");
/** "06 May" */
export const getAppointmentListingDate = formatterOf("DD MMM");
/** "09:30 am" @public */
export const getAppointmentDetailTime = formatterOf("hh:mm a");

/** "09:30 AM, Monday 6 May 2024" */
export const getAppointmentListingDayAndTimeWithDate = (
  time: DateInput,
  inPattern = SERVER_DATE_FORMAT,
  outPattern = "hh:mm A, dddd D MMMM YYYY",
) => getDesiredFormattedDate(time, inPattern, outPattern);

/** "6 May, 2024" */
export const formatDate = (date: DateInput, inPattern = SERVER_DATE_FORMAT, outPattern = "D MMM, YYYY") =>
  getDesiredFormattedDate(date, inPattern, outPattern);

/** "May 6, 2024" */
export const getFormattedDate = (value: DateInput) => formatOrEmpty(readDate(value), "MMMM D, YYYY");

const daysFrom = (today: number, value: DateInput) =>
  readDate(value).startOf("day").diff(dayjs(today).startOf("day"), "day");

function todayTomorrowOr(pattern: string, value: DateInput, today: number) {
  return ["Today", "Tomorrow"][daysFrom(today, value)] ?? formatOrEmpty(readDate(value), pattern);
}

/** "Today", "Tomorrow" or "Thu, May 09" */
export const getMomentCalendarDayOrDate = (value: DateInput, today: number) =>
  todayTomorrowOr("ddd, MMM DD", value, today);

/** "Today", "Tomorrow" or "Thu" */
export const getMomentCalendarPageDateWithoutTime = (value: DateInput, today: number) =>
  todayTomorrowOr("ddd", value, today);

/** "last Friday", "Yesterday", "Today", "Tomorrow" or "Thursday" */
export function getMomentCalendarDayWithoutTime(value: DateInput, today: number) {
  const days = daysFrom(today, value);
  if (days === -1) return "Yesterday";
  return todayTomorrowOr(days >= -6 && days < 0 ? "[last] dddd" : "dddd", value, today);
}

/** @public */
export function getGreetingsMessage() {
  const hour = new Date().getHours();
  if (hour < 12) return "Good Morning";
  return hour < 18 ? "Good Afternoon" : "Good Evening";
}
