/*
 * Fetches the time slots of a doctor at a hospital, and the appointment information for a booking.
 * Both slot calls take their common parameters from slotParams and pass the reply through
 * datedDays, so screens get days that have a date. They differ in the number of days, the
 * transport and the extra parameters.
 */
import type { AppointmentInfoResponse } from "@/model/booking";
import type { ServerId } from "@/model/flags";
import type { TimeSlotsResponse } from "@/model/slots";

import { BASE_URL_VERSION_FOUR, HV_BASE_URL_VERSION_FIVE } from "./core/bases";
import { apiClientHV } from "./core/clients";
import type { Token } from "./core/headers";
import { performGetRequestWithTokenInHeaders } from "./core/requestHelpers";
import { presentBody, unlessRefused } from "./core/settle";
import { whenSet } from "./core/wire";

/**
 * Has no leading slash, since getFutureSlots appends it straight to the base, while apiClientHV
 * takes it as it is.
 */
const TIME_SLOTS = "user/time_slots";

interface PracticeQuery {
  doctorId: ServerId | undefined;
  hospitalId: ServerId | undefined;
  token?: Token;
}

/**
 * The two slot calls treat a missing timeZone differently: fetchAppointmentDatesAndSlots hands it
 * to whenSet, whereas getFutureSlots keeps the time_zone key and gives it null.
 */
interface SlotQuery extends PracticeQuery {
  /** A device date, with or without a time. */
  startDate: string;
  /** Also list the days further ahead, without their slots. */
  futureAvailableDays: boolean;
  /** The device's zone; none in Pakistan. */
  timeZone?: string | null;
}

interface FutureSlotsQuery extends SlotQuery {
  numberOfDays: number;
  sourceFrom?: string | null;
  isReschedule?: boolean | null;
  appointmentId?: ServerId | null;
}

/**
 * The day count is a separate argument because the calendar has none in its query and passes a
 * fixed 7.
 */
const slotParams = (query: SlotQuery, numberOfDays: number) => ({
  show_future_available_days: query.futureAvailableDays,
  doctor_id: query.doctorId,
  hospital_id: query.hospitalId,
  start_date: query.startDate,
  number_of_days: numberOfDays,
});

/** Nothing can be booked on a day without a date. */
async function datedDays(request: Promise<TimeSlotsResponse>) {
  const reply = await unlessRefused(request);
  // Days whose date is missing, null or "" are dropped, and the rest keep their order. A list
  // absent from the reply stays undefined and does not become empty, so callers have to allow for
  // that.
  return {
    ...reply,
    available_slots: reply.available_slots?.filter(({ date }) => date),
    future_available_days: reply.future_available_days?.filter(({ date }) => date),
  };
}

/** A week of slots, for the appointment calendar. */
export const fetchAppointmentDatesAndSlots = (query: SlotQuery) =>
  datedDays(
    apiClientHV.get<TimeSlotsResponse>(TIME_SLOTS, {
      params: { ...slotParams(query, 7), ...whenSet({ time_zone: query.timeZone }) },
      token: query.token,
    }),
  );

/** Any number of days, for the insured slot screen. */
export const getFutureSlots = (query: FutureSlotsQuery) =>
  datedDays(
    performGetRequestWithTokenInHeaders<TimeSlotsResponse>(
      HV_BASE_URL_VERSION_FIVE + TIME_SLOTS,
      {
        ...slotParams(query, query.numberOfDays),
        time_zone: query.timeZone ?? null,
        ...whenSet({
          source_from: query.sourceFrom,
          is_reschedule: query.isReschedule,
          appointment_id: query.appointmentId,
        }),
      },
      query.token,
    ),
  );

/**
 * Unlike the slot calls, this does not go through unlessRefused. The reply is handed on after
 * presentBody alone, so a caller should look at what it says before using it.
 */
export const getAppointmentInfoForBooking = ({ doctorId, hospitalId, token }: PracticeQuery) =>
  presentBody(
    performGetRequestWithTokenInHeaders<AppointmentInfoResponse>(
      `${BASE_URL_VERSION_FOUR}user/getAppointmentInfoForBooking`,
      { doctor_id: doctorId, hospital_id: hospitalId },
      token,
    ),
  );
