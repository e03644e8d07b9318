import dayjs from "dayjs";

import { log } from "@platform/log";

/** The local calendar day. */
export const formatDateForApi = (date: Date) => dayjs(date).format("YYYY-MM-DD");

export const formatDateTime = (date: string, time: string) =>
  dayjs(`${date}T${time}`).format("ddd, MMM D, YYYY · h:mm A");

export function getDefaultMealLabel(now: number) {
  const hour = new Date(now).getHours();
  if (hour < 12) return "Breakfast";
  if (hour < 16) return "Lunch";
  return hour < 19 ? "Snack" : "Dinner";
}

/** Calendar days from the selected day to today; nothing while the user is choosing the day themselves. */
export function calculateDaysAgo(selectedDate: Date | string | undefined, showDateSelector = false) {
  if (!selectedDate || showDateSelector) {
    log.debug("[calculateDaysAgo] skipping", Boolean(selectedDate), showDateSelector);
    return undefined;
  }
  const day = dayjs(selectedDate).startOf("day");
  const daysAgo = dayjs().startOf("day").diff(day, "day");
  log.debug("[calculateDaysAgo] result", day.toJSON(), daysAgo);
  return daysAgo;
}
