/*
 * Turns dated readings into chart columns, each with a value, a name and a flag for its axis
 * label. Without a range and with one date at most, the points become columns one by one, named by
 * hour. Otherwise a full run of days is laid out first and the points are summed into it, so a day
 * without points still gets a column of 0.
 */
import dayjs from "dayjs";

import { formatDateForApi } from "../shared-core/format/dates";
import { type ServerNumber, leadingNumber } from "../shared-core/format/numbers";

export interface GraphPoint {
  date?: string;
  /** Tells apart the points of one day. */
  time?: string;
  [valueKey: string]: ServerNumber;
}

export interface SeriesOptions {
  valueKey?: string;
  /** The length of a window of days that ends today. */
  rangeDays?: number;
  formatXLabel?: (date: string) => string;
  showAllXLabels?: boolean;
}

export interface Column {
  value: number;
  name: string;
  /** Whether the axis shows its name. */
  isLabelled: boolean;
}

/**
 * "13:05" gives "1:05 PM", "00:00" gives "12 AM" and "09:00" gives "9 AM". Text without a leading
 * hour comes back as it is.
 */
function formatHourLabel(time: string) {
  const [hour = NaN, minutes = 0] = time.split(":").map((part) => Number.parseInt(part, 10));
  if (Number.isNaN(hour)) return time;
  return `${hour % 12 || 12}${minutes ? `:${String(minutes).padStart(2, "0")}` : ""} ${hour < 12 ? "AM" : "PM"}`;
}

const formatDayLabel = (date: string) => (dayjs(date).isValid() ? dayjs(date).format("MMM D") : date);

/**
 * Both ends are included. An unreadable date makes the difference NaN, and `start` then stands
 * alone.
 */
function enumerateDates(start: string, end: string) {
  const days = dayjs(end).diff(start, "day") + 1;
  if (Number.isNaN(days)) return [start];
  return Array.from({ length: days }, (_, day) => formatDateForApi(dayjs(start).add(day, "day").toDate()));
}

/** One column for each point of a single day, or for each day of a range. */
export function columnsOf(points: GraphPoint[], today: number, options: SeriesOptions): Column[] {
  const { valueKey = "steps", rangeDays, formatXLabel = formatDayLabel, showAllXLabels = false } = options;
  const valueOf = (point: GraphPoint) => leadingNumber(point[valueKey]);
  // Points without a date are left out here, so in a range they add to no day.
  const dates = [...new Set(points.flatMap(({ date }) => date || []))].sort();

  if (!rangeDays && dates.length <= 1) {
    // Spreads four labels from first to last: 24 points get them at 0, 8, 15 and 23.
    const labelled = [0, 1, 2, 3].map((third) => Math.round((third * (points.length - 1)) / 3));
    return points.map((point, index) => ({
      value: valueOf(point),
      name: formatHourLabel(point.time ?? ""),
      isLabelled: labelled.includes(index),
    }));
  }

  const daysAgo = (days: number) => formatDateForApi(dayjs(today).subtract(days, "day").toDate());
  // Today counts as a day, so a range of 7 starts 6 days ago.
  const [first = "", last = ""] = rangeDays ? [daysAgo(rangeDays - 1), daysAgo(0)] : [dates[0], dates.at(-1)];
  const days = enumerateDates(first, last);
  // Seven days give a step of 2 and labels at 0, 2, 4 and 6; thirty give 0, 10, 20 and the last,
  // 29.
  const step = rangeDays === 30 ? 10 : Math.ceil(days.length / 4);
  return days.map((day, index) => ({
    value: points.reduce((sum, point) => (point.date === day ? sum + valueOf(point) : sum), 0),
    name: formatXLabel(day),
    isLabelled: showAllXLabels || index % step === 0 || index === days.length - 1,
  }));
}
