// A slot is already in the device's zone, so its texts are rearranged and never read as a moment.

type Text = string | null | undefined;

const MONTHS = ["Jan", "Feb", "Mar", "Apr", "May", "Jun", "Jul", "Aug", "Sep", "Oct", "Nov", "Dec"];

function readDay(date: Text) {
  const [year, month, day] = (date ?? "").split("-").map(Number);
  return year && month && day ? { year, dayAndMonth: `${day} ${MONTHS[month - 1] ?? ""}` } : undefined;
}

function twelveHourTime(hourText: string, minutes: string) {
  const hour = Number.parseInt(hourText, 10);
  return Number.isNaN(hour) ? undefined : `${hour % 12 || 12}:${minutes} ${hour < 12 ? "am" : "pm"}`;
}

/** "2025-08-05" gives "5 Aug, 2025". */
export function formatDateForDisplay(date: Text) {
  const day = readDay(date);
  return day ? `${day.dayAndMonth}, ${day.year}` : "";
}

/** "5 Aug, 9:30 am", or "5 Aug" without a time. */
export function formatDateWithTime(date: Text, time?: Text) {
  const day = readDay(date);
  if (!day) return "";
  return time ? `${day.dayAndMonth}, ${formatTimeShort(time)}` : day.dayAndMonth;
}

/** "13:05" gives "1:05 pm". A text that is no time comes back as it is. */
export function formatTime(time: Text) {
  if (!time) return "";
  const [hour = "", minutes = "00"] = time.split(":");
  return twelveHourTime(hour, minutes.padStart(2, "0")) ?? time;
}

/** Like `formatTime`, but the minutes stay as given and a text that is no time gives the empty text. */
export function formatTimeShort(time: Text) {
  if (!time) return "";
  const [hour, minutes = "00"] = time.split(":");
  return twelveHourTime(hour || "0", minutes) ?? "";
}
