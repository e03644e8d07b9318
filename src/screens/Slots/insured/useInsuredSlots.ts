/*
 * Holds which location, day and time are chosen, and loads the days to match. A new location
 * starts a new load, and a day without slots in hand is requested by itself when it is selected or
 * opens the screen. The choice is stored as date and time, not as positions, so it still fits
 * after the days are refreshed.
 */
import { useState } from "react";

import { useToken } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";
import type { OutcomeHandlers } from "@foundation/loading/useRequestGuard";
import { useOnReturn } from "@foundation/screen/useOnReturn";

import type { BookingParams } from "../params";
import { useDayRequests } from "../useDayRequests";
import type { DayPage } from "./dayPages";
import { slotOf } from "./dayParts";
import { fetchAround, fetchDay, type InitialData, withDay } from "./fetchSlots";

export type InsuredSlots = ReturnType<typeof useInsuredSlots>;

/** The days at the chosen location. The selected slot is looked up in the selected day, so it is never another day's. */
export function useInsuredSlots(params: BookingParams, { onSuccess, onError }: OutcomeHandlers<InitialData>) {
  const { bookingObj, source_from: sourceFrom, isReschedule, appointmentId } = params;
  const token = useToken();
  // Made text so that ids compare by value later; an empty id in the booking falls through to the
  // route's.
  const [hospitalId, setHospitalId] = useState(String(bookingObj?.hospital_id || params.hospital_id || ""));
  const [choice, setChoice] = useState<{ date?: string; time?: string }>({});
  const { requests, send } = useDayRequests();

  const doctorId = bookingObj?.doc_id || params.docId || "";
  const source = { doctorId, hospitalId, token, sourceFrom, isReschedule, appointmentId };
  // A date that is not listed gives -1, which becomes 0, so the first day shows when nothing is
  // chosen or the chosen day has gone.
  const indexIn = (pages: DayPage[]) =>
    Math.max(
      0,
      pages.findIndex(({ listed }) => listed.date === choice.date),
    );
  // Includes the location, as the same date at two hospitals means two different requests.
  const requestKey = ({ listed }: DayPage) => `${hospitalId} ${listed.date}`;

  const load = useLoad(() => fetchAround(source, choice.date), [hospitalId], {
    onError,
    onSuccess(loaded) {
      // Bringing the days up to date is no new visit.
      if (!data) onSuccess?.(loaded);
      const opening = loaded.pages[indexIn(loaded.pages)];
      // The opening day can lack an entry when it was not in the first load or its extra request
      // failed.
      if (opening && !opening.entry) fetchAndUpdateFutureSlots(opening);
    },
  });

  const { data, loading, error, reload, revalidate, update } = load;
  // Without data there is nothing to refresh, so the return starts a full load.
  useOnReturn(data ? revalidate : reload);

  function fetchAndUpdateFutureSlots(page: DayPage) {
    send(requestKey(page), async () => {
      const reply = await fetchDay(source, page.listed.date);
      // The hospital id is the one the request was sent for; withDay drops the reply if another
      // location is on show by then.
      update((shown) => withDay(shown, hospitalId, page.listed.date, reply));
    });
  }

  const pages = data?.pages ?? [];
  const index = indexIn(pages);
  const selectedDay = pages[index];
  // The chosen day may have gone by.
  const chosenTime = selectedDay?.listed.date === choice.date ? choice.time : undefined;

  function selectDay(date: string | undefined) {
    const page = pages.find(({ listed }) => listed.date === date);
    setChoice({ date });
    // True for a day not yet loaded and also for one that had no slots, which is therefore asked
    // for again.
    if (page && !slotOf(page.entry)) fetchAndUpdateFutureSlots(page);
  }

  return {
    data,
    loading,
    error,
    reload,
    hospitalId,
    pages,
    index,
    selectedTime: slotOf(selectedDay?.entry, chosenTime),
    requestFor: (page: DayPage) => requests[requestKey(page)],
    selectDay,
    // Sets both together, since a time counts only with its date.
    selectSlot: (date: string, time: string) => setChoice({ date, time }),
    changeLocation(pickedId: string) {
      // Clears the day and time first, so that the new location opens on its first day.
      setChoice({});
      setHospitalId(pickedId);
    },
  };
}
