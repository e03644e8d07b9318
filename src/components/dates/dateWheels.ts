export const DATE_PARTS = ["day", "month", "year"] as const;
export type DatePart = (typeof DATE_PARTS)[number];

/** Both ends are whole local days, and may be chosen. */
export interface DayRange {
  first: Date;
  last: Date;
}

const startOfDay = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate());
const lastDayOf = (year: number, month: number) => new Date(year, month + 1, 0).getDate();

export const partsOf = (date: Date) => ({ day: date.getDate(), month: date.getMonth(), year: date.getFullYear() });

export function dayRange(minimum = new Date(1900, 0, 1), maximum = new Date(2100, 11, 31)): DayRange {
  return { first: startOfDay(minimum), last: startOfDay(maximum) };
}

export function nearestDay(date: Date, { first, last }: DayRange) {
  return new Date(Math.min(Math.max(startOfDay(date).getTime(), first.getTime()), last.getTime()));
}

/** Turns one wheel. The others move only as far as they must: 31 January becomes 28 February. */
export function withPart(date: Date, part: DatePart, value: number, range: DayRange) {
  const parts = partsOf(date);
  parts[part] = value;
  const { day, month, year } = parts;
  return nearestDay(new Date(year, month, Math.min(day, lastDayOf(year, month))), range);
}

/** The lowest and highest value that each wheel offers while `date` is chosen. */
export function wheelBounds(date: Date, range: DayRange): Record<DatePart, { min: number; max: number }> {
  const { month, year } = partsOf(date);
  const within = (candidate: Date) => partsOf(nearestDay(candidate, range));
  return {
    day: { min: within(new Date(year, month, 1)).day, max: within(new Date(year, month + 1, 0)).day },
    month: { min: within(new Date(year, 0, 1)).month, max: within(new Date(year, 11, 31)).month },
    year: { min: range.first.getFullYear(), max: range.last.getFullYear() },
  };
}
