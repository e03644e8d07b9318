import dayjs from "dayjs";

/** The local calendar day. */
export const formatDateForApi = (date: Date) => dayjs(date).format("YYYY-MM-DD");

export const formatDateTime = (date: string, time: string) =>
  dayjs(`${date}T${time}`).format("ddd, MMM D, YYYY · h:mm A");

export function getDefaultMealLabel(date = new Date()) {
  const hour = date.getHours();
  if (hour < 12) return "Breakfast";
  if (hour < 16) return "Lunch";
  return hour < 19 ? "Snack" : "Dinner";
}
