import { useRef, useState } from "react";

import { fetchAppointmentDatesAndSlots } from "@/api/slots";
import type { ServerId } from "@/model/flags";
import type { BookingFacts, TimeSlotsResponse } from "@/model/slots";
import { useOnMount } from "@foundation/hooks/useOnMount";

import { deviceTimeNow, slotTimeZone } from "../deviceClock";
import { useDayRequests } from "../useDayRequests";
import { type CalendarDay, hasSlots, isAvailableSlotDay, mergeDays } from "./calendarDays";

interface Options {
  doctorId: ServerId | undefined;
  hospitalId: ServerId | undefined;
  /** The first load has listed days, starting with this one. */
  onFirstDay: (day: CalendarDay) => void;
}

interface Availability {
  final_slots: CalendarDay[];
  doc?: BookingFacts;
  termsAndConditions: string[];
}

const FIRST_LOAD = "first";
const RENEWAL = "renewal";

function withReply(known: Availability, reply: TimeSlotsResponse): Availability {
  const terms = reply.doc?.terms_conditions;
  const takesTerms = known.termsAndConditions.length === 0 && Array.isArray(terms);
  return {
    final_slots: mergeDays(known.final_slots, reply),
    doc: reply.doc ?? known.doc,
    termsAndConditions: takesTerms ? terms : known.termsAndConditions,
  };
}

/**
 * The days of one doctor at one practice location: a week of slots at first, and later days on demand.
 * Unlike other loads it does not start over at sign-in, so the patient returns to the same days and slot.
 */
export function useAppointmentSlotsFetching({ doctorId, hospitalId, onFirstDay }: Options) {
  const [availability, setAvailability] = useState<Availability>({ final_slots: [], termsAndConditions: [] });
  const noSlotDates = useRef(new Set<string>());
  const { requests, send } = useDayRequests();

  async function ask(startDate: string, futureAvailableDays: boolean) {
    const query = { doctorId, hospitalId, startDate, futureAvailableDays, timeZone: slotTimeZone() };
    const reply = await fetchAppointmentDatesAndSlots(query);
    if (!reply.available_slots?.length) noSlotDates.current.add(startDate);
    return reply;
  }

  async function load(startDate: string, futureAvailableDays: boolean) {
    const reply = await ask(startDate, futureAvailableDays);
    setAvailability((known) => withReply(known, reply));
    return reply;
  }

  function checkAndFetchSlotsForDay(day: CalendarDay) {
    if (hasSlots(day) || noSlotDates.current.has(day.date)) return;
    send(day.date, () => load(day.date, false));
  }

  function refreshAllSlots() {
    send(FIRST_LOAD, async () => {
      noSlotDates.current.clear();
      const [firstDay] = mergeDays([], await load(deviceTimeNow(), true));
      if (firstDay) onFirstDay(firstDay);
    });
  }

  /** Replaces the days beneath the patient, who is looking at `shownDate`. Whatever else was loaded is forgotten. */
  function renewSlots(shownDate: string | undefined) {
    send(RENEWAL, async () => {
      noSlotDates.current.clear();
      const replies = [await ask(deviceTimeNow(), true)];
      const shownDay = replies.flatMap((reply) => mergeDays([], reply)).find(({ date }) => date === shownDate);
      if (shownDay && !isAvailableSlotDay(shownDay)) replies.push(await ask(shownDay.date, false));
      setAvailability((known) => replies.reduce(withReply, { ...known, final_slots: [] }));
    });
  }

  useOnMount(refreshAllSlots);

  return {
    ...availability,
    loading: requests[FIRST_LOAD]?.loading ?? true,
    error: requests[FIRST_LOAD]?.error,
    /** By date. */
    dayRequests: requests,
    checkAndFetchSlotsForDay,
    refreshAllSlots,
    renewSlots,
  };
}
