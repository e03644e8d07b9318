import dayjs from "dayjs";
import { create } from "zustand";

import { calculateDaysAgo, formatDateForApi } from "../shared-core/format/dates";

export const DATE_OPTIONS = ["Last 30 Days", "Last 7 Days", "Yesterday", "Today"] as const;
export type DateOption = (typeof DATE_OPTIONS)[number];

export interface DayChoice {
  /** Empty for a custom day, and until something is chosen. */
  selectedDay: DateOption | "";
  /** False while a custom day applies. */
  showDateSelector: boolean;
  /** The caption of a custom day. */
  viewingDateText: string;
  selectedDate: Date | undefined;
  /** As "YYYY-MM-DD". */
  customDate: string | undefined;
}

interface Actions {
  updateState: (fields: Partial<DayChoice>) => void;
  setSelectedDay: (day: DateOption) => void;
  setShowDateSelector: (showDateSelector: boolean) => void;
  setViewingDateText: (viewingDateText: string) => void;
  setSelectedDate: (date?: Date) => void;
  resetState: () => void;
}

const NO_CHOICE: DayChoice = {
  selectedDay: "",
  showDateSelector: true,
  viewingDateText: "",
  selectedDate: undefined,
  customDate: undefined,
};

function choiceOf(selectedDate: Date | undefined): DayChoice {
  if (!selectedDate || !dayjs(selectedDate).isValid()) return NO_CHOICE;
  const daysAgo = calculateDaysAgo(selectedDate);
  if (daysAgo === 0) return { ...NO_CHOICE, selectedDate, selectedDay: "Today" };
  if (daysAgo === 1) return { ...NO_CHOICE, selectedDate, selectedDay: "Yesterday" };
  return {
    selectedDay: "",
    showDateSelector: false,
    viewingDateText: `Viewing data for ${dayjs(selectedDate).format("ddd, MMM D")}`,
    selectedDate,
    customDate: formatDateForApi(selectedDate),
  };
}

/** The day or range that the metric detail and the list of meals both show. */
export const useDateSelectionStore = create<DayChoice & Actions>((set) => ({
  ...NO_CHOICE,
  updateState: (fields) => set(fields),
  setSelectedDay: (selectedDay) => set({ selectedDay, customDate: undefined }),
  setShowDateSelector: (showDateSelector) => set({ showDateSelector }),
  setViewingDateText: (viewingDateText) => set({ viewingDateText }),
  setSelectedDate: (date) => set(choiceOf(date)),
  resetState: () => set(NO_CHOICE),
}));

/** What a request says for a choice, on the day that began at `today`: nothing until one is made. */
export function periodOf({ selectedDay, customDate }: DayChoice, today: number): { daysAgo?: number; date?: string } {
  if (selectedDay === "Last 30 Days") return { daysAgo: 30 };
  if (selectedDay === "Last 7 Days") return { daysAgo: 7 };
  if (selectedDay === "Yesterday") return { date: formatDateForApi(dayjs(today).subtract(1, "day").toDate()) };
  return { date: selectedDay === "Today" ? formatDateForApi(new Date(today)) : customDate };
}
