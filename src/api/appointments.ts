/*
 * Lists bookings and appointments, reads their details, and sends the follow-up requests:
 * cancelling, asking for a prescription and saving a reminder. The bookings calls go through the
 * version 6 client, which takes the token as an option, and the others through the request helpers
 * with a full address. Each pending reply then passes through `needsStatus` or `unlessRefused`,
 * and the bookings calls add a message of their own for the failure.
 */
import type { AppointmentDetailRecord, UserAppointmentsResponse } from "@/model/appointment";
import type { BookingDetailRecord, BookingKind, BookingsPage } from "@/model/bookingRecord";
import type { ApiResponseEnvelope, Reply } from "@/model/envelope";
import type { ServerId } from "@/model/flags";
import { GENERAL_DATE_FORMAT } from "@/services/constants";
import { convertToPakistanTime, getDeviceTimezoneOffset } from "@/services/dates/zones";

import { BASE_URL, BASE_URL_VERSION_FIVE, HV_BASE_URL_VERSION_FIVE } from "./core/bases";
import { apiClientV6 } from "./core/clients";
import type { Token } from "./core/headers";
import {
  performGetRequestWithTokenInHeaders,
  performPostRequest,
  performPostRequestWithTokenInHeaders,
} from "./core/requestHelpers";
import { needsStatus, unlessRefused } from "./core/settle";
import { form, segment, whenSet, withQuery } from "./core/wire";

/**
 * This path carries its own `hv/` and is joined to the plain version 5 base, whereas the reminder
 * path is joined to the base that already ends in `hv/`. Swapping the bases would double that part
 * in one address and drop it from the other.
 */
const SEND_PRESCRIPTION_REQUEST = "hv/user/send_prescription_request";
const REMINDER_API_URL = "reminder";

interface BookingsQuery {
  token: Token;
  page?: number;
  /** The empty text asks for every kind. */
  type?: BookingKind | "";
  upcoming?: 0 | 1;
}

/**
 * The default kind applies only when `type` is `undefined`, so an empty text is sent as it is and
 * does not turn into "APPOINTMENT". The offset is read at each call and so follows a change of the
 * device's zone.
 */
export const fetchBookings = ({ token, page = 1, type = "APPOINTMENT", upcoming }: BookingsQuery) =>
  needsStatus(
    apiClientV6.get<ApiResponseEnvelope<BookingsPage>>("/bookings", {
      params: { page, type, tz_offset: getDeviceTimezoneOffset(), upcoming },
      token,
    }),
    "Failed to load bookings",
  );

/**
 * Kind and id both become path segments, so each goes through `segment`.
 */
export const fetchBookingDetail = async ({ token, type, id }: { token: Token; type: string; id: ServerId }) =>
  needsStatus(
    apiClientV6.get<ApiResponseEnvelope<BookingDetailRecord>>(`/bookings/${segment(type)}/${segment(id)}`, {
      params: { tz_offset: getDeviceTimezoneOffset() },
      token,
    }),
    "Failed to load booking detail",
  );

export const fetchUserAppointments = (userId: ServerId | undefined, token: Token) =>
  unlessRefused(
    performGetRequestWithTokenInHeaders<UserAppointmentsResponse>(
      `${BASE_URL_VERSION_FIVE}patient/fetch_patient_appointments`,
      { user_id: userId },
      token,
    ),
  );

/**
 * `source_from` is added through `whenSet`, so a missing source adds no parameter.
 */
export const fetchAppointmentDetail = (appointmentId: ServerId, token: Token, sourceFrom?: string | null) =>
  unlessRefused(
    performGetRequestWithTokenInHeaders<AppointmentDetailRecord>(
      `${BASE_URL_VERSION_FIVE}patient/fetch_appointments_detail`,
      { appt_id: appointmentId, ...whenSet({ source_from: sourceFrom }) },
      token,
    ),
  );

interface Cancellation {
  appointmentId: ServerId;
  /**
   * The key must be given even when the doctor is unknown. `undefined` is then sent as an empty
   * `prov`.
   */
  doctorId: ServerId | undefined;
  token: Token;
}

/**
 * The token travels in the query here, which is why this uses the helper that takes no token.
 */
export const cancelAppointment = ({ appointmentId, doctorId, token }: Cancellation) =>
  needsStatus(
    performPostRequest<Reply>(
      withQuery(`${BASE_URL}appointment/delete`, { token }, "literal"),
      form({ prov: doctorId ?? "", appo: appointmentId }),
    ),
  );

export const requestPrescription = (appointmentId: ServerId, token: Token) =>
  needsStatus(
    performPostRequestWithTokenInHeaders<Reply>(
      BASE_URL_VERSION_FIVE + SEND_PRESCRIPTION_REQUEST,
      form({ appt_id: appointmentId }),
      token,
    ),
  );

interface Reminder {
  /** "YYYY-MM-DD": the same day in every zone. */
  date: string;
  appointmentId: ServerId;
  doctorId: ServerId;
  hospitalId: ServerId;
  token: Token;
}

/**
 * The date has no time of day, so it is converted with the date-only format and must come out as
 * the day that was chosen.
 */
export const performRequestToSaveReminder = ({ date, appointmentId, doctorId, hospitalId, token }: Reminder) =>
  needsStatus(
    performPostRequestWithTokenInHeaders<Reply>(
      HV_BASE_URL_VERSION_FIVE + REMINDER_API_URL,
      form({
        remind_on_date: convertToPakistanTime(date, GENERAL_DATE_FORMAT),
        appointment_id: appointmentId,
        doctor_id: doctorId,
        hospital_id: hospitalId,
        type: "FOLLOW_UP",
      }),
      token,
    ),
  );
