import dayjs from "dayjs";
import { create } from "zustand";

import { formatDateForApi } from "../shared-core/format/dates";

export const DATE_OPTIONS = ["Last 30 Days", "Last 7 Days", "Yesterday", "Today"] as const;
export type DateOption = (typeof DATE_OPTIONS)[number];

/** One of the fixed choices, or else a day as "YYYY-MM-DD". */
export interface DayChoice {
  selectedDay: DateOption | undefined;
  customDate: string | undefined;
}

interface Actions {
  setSelectedDay: (day: DateOption) => void;
  setSelectedDate: (date: Date) => void;
  resetState: () => void;
}

const fixed = (selectedDay: DateOption): DayChoice => ({ selectedDay, customDate: undefined });
const yesterday = () => dayjs().subtract(1, "day");

function choiceOf(date: Date): DayChoice {
  if (!dayjs(date).isValid() || dayjs().isSame(date, "day")) return fixed("Today");
  if (yesterday().isSame(date, "day")) return fixed("Yesterday");
  return { selectedDay: undefined, customDate: formatDateForApi(date) };
}

/** The day or range that the metric detail and the list of meals both show. */
export const useDateSelectionStore = create<DayChoice & Actions>((set) => ({
  ...fixed("Today"),
  setSelectedDay: (day) => set(fixed(day)),
  setSelectedDate: (date) => set(choiceOf(date)),
  resetState: () => set(fixed("Today")),
}));

/** What a request says for a choice. */
export function periodOf({ selectedDay, customDate }: DayChoice): { daysAgo?: number; date?: string } {
  if (selectedDay === "Last 30 Days") return { daysAgo: 30 };
  if (selectedDay === "Last 7 Days") return { daysAgo: 7 };
  return { date: customDate ?? formatDateForApi(selectedDay === "Yesterday" ? yesterday().toDate() : new Date()) };
}
