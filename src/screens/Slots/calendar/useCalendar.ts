/*
 * Joins the fetched days with the patient's choice, which is kept as a date and a slot id, not as
 * an index or an object. The selected day, its index and its slot are derived from both on each
 * render, so they follow when the days are replaced. A first load sets the choice through
 * onFirstDay, and the returned handlers change it afterwards.
 */
import { useRoute } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";

import { useOnReturn } from "@foundation/screen/useOnReturn";

import { type CalendarDay, getDefaultSlotIdForDay, getSlotDetailsFromId, isAvailableSlotDay } from "./calendarDays";
import { useAppointmentSlotsFetching } from "./useAppointmentSlotsFetching";
import type { Visit } from "./visit";

export type Calendar = ReturnType<typeof useCalendar>;

const PREFETCHED_DAYS = 2;

/** The days on offer with the selected day and slot. Only the patient moves the selection; a late reply never does. */
export function useCalendar({ doctorId, hospitalId }: Visit) {
  const { params } = useRoute();
  const [choice, setChoice] = useState<{ date?: string; slotId: string | null }>({ slotId: null });
  const choose = (day: CalendarDay) => setChoice({ date: day.date, slotId: getDefaultSlotIdForDay(day) });
  const slots = useAppointmentSlotsFetching({ doctorId, hospitalId, onFirstDay: choose });

  const days = slots.final_slots;
  // findIndex gives -1 when the chosen date is not among the days, and the maximum turns that into
  // 0, the first day. With no days at all, selectedDay is undefined.
  const selectedIndex = Math.max(
    0,
    days.findIndex(({ date }) => date === choice.date),
  );

  const selectedDay = days[selectedIndex];
  useOnReturn(() => (selectedDay ? slots.renewSlots(selectedDay.date) : slots.refreshAllSlots()), params);

  // An effect event sees the latest slots, so the effect can depend on selectedDay alone.
  const loadSelected = useEffectEvent(() => {
    if (selectedDay && !isAvailableSlotDay(selectedDay)) slots.checkAndFetchSlotsForDay(selectedDay);
  });
  useEffect(() => loadSelected(), [selectedDay]);

  function selectDay(date: string | undefined) {
    const day = days.find((candidate) => candidate.date === date);
    if (!day) return;
    choose(day);
    slots.checkAndFetchSlotsForDay(day);
  }

  function swipeTo(index: number) {
    selectDay(days[index]?.date);
    // From index 3 this asks for the days at 4 and 5; at the last index the slice is empty.
    days.slice(index + 1, index + 1 + PREFETCHED_DAYS).forEach(slots.checkAndFetchSlotsForDay);
  }

  return {
    ...slots,
    selectedIndex,
    selectedSlotID: choice.slotId,
    selectedSlot: getSlotDetailsFromId(choice.slotId, selectedDay),
    selectDay,
    selectSlot: (date: string, slotId: string) => setChoice({ date, slotId }),
    swipeTo,
  };
}
