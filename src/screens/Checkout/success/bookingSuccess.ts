/*
 * Holds the logic behind the booking success screens that needs no rendering: the analytics calls,
 * the decision whether to offer online payment, and marking the doctor as a favourite. The
 * functions keep no state and take what they need as arguments. Analytics and favourite calls are
 * started without being awaited, so a caller goes straight on.
 */
import { failureText } from "@/api/core/failures";
import { favDoc } from "@/api/favorites";
import type { AppointmentDetailRecord } from "@/model/appointment";
import type { BookingObject } from "@/model/booking";
import type { ServerId } from "@/model/flags";
import type { UserRecord } from "@/model/user";
import { AnalyticsManager } from "@/services/analytics/AnalyticsManager";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { UserActionTypes } from "@/services/analytics/eventTypes";
import { FirebaseEventNames } from "@/services/analytics/FirebaseEventNames";
import { WebEngageEventNames } from "@/services/analytics/WebEngageEventNames";
import { tikTok } from "@platform/analytics/tikTok";
import { log } from "@platform/log";

import { appointmentAttributes, integerOf } from "../bookingFacts";

const SCREEN_NAME = "Booking Success";

export const logSuccessClick = (name: string | undefined) =>
  AnalyticsService.logUserAction(UserActionTypes.CLICK, "button", {
    entity_name: name,
    screen_name: SCREEN_NAME,
    source_of_action: SCREEN_NAME,
  });

/** The label of the offer to pay online, while the appointment can take it. */
export function payNowOffer(appointment: AppointmentDetailRecord | undefined) {
  // The flag paid is compared as the string "0", so a missing appointment or any other value gives
  // no offer. A fee of 0 leaves nothing to pay.
  if (appointment?.paid !== "0" || appointment.fee_after_discount === 0) return undefined;
  // Either flag is enough, and both are compared with the number 1.
  const takesPrepayment = appointment.prepayment_allowed === 1 || appointment.prepayment_required === 1;
  // An empty discount_text also becomes undefined, so callers need to check for one value only.
  return (takesPrepayment && appointment.discount_text) || undefined;
}

/**
 * A failure is only logged at debug level, so the user is not told and the caller has nothing to
 * catch.
 */
export function markDocFav(doctorId: ServerId | undefined, user: UserRecord) {
  favDoc(doctorId, user).catch((failure) => log.debug("Failed to mark doctor as favorite:", failureText(failure)));
}

/**
 * The two prepayment flags and the follow-up flag come from the loaded record, and being written
 * after the spread they win over attributes of the same name.
 */
const getDataForBookingWebEngage = (booking: Partial<BookingObject>, loaded: AppointmentDetailRecord) => ({
  ...appointmentAttributes(booking, loaded),
  "PrePayment Allowed": integerOf(loaded.prepayment_allowed),
  "PrePayment Required": integerOf(loaded.prepayment_required),
  "Is Followup Appointment": integerOf(loaded.is_follow_up_appointment),
  "Appointment dateTime fixed": true,
});

const getDataForFirebaseEvent = (loaded: AppointmentDetailRecord, doctorName: string | undefined) => ({
  specialty_name: loaded.doc_specialization,
  specialty_id: loaded.primary_specialty_id,
  doctor_id: loaded.doc_id,
  doctor_name: doctorName,
});

export function logBookedAppointment(
  booking: Partial<BookingObject>,
  loaded: AppointmentDetailRecord,
  doctorName?: string,
) {
  // The rejection is swallowed here, as nobody awaits this promise and it would otherwise surface
  // as unhandled.
  tikTok.trackCustomEvent(FirebaseEventNames.APPOINTMENT_BOOKED).catch(() => undefined);
  AnalyticsManager.logWebEngageEvent(
    WebEngageEventNames.BOOKED_APPOINTMENT,
    getDataForBookingWebEngage(booking, loaded),
  );
  AnalyticsManager.logFirebaseEvent(FirebaseEventNames.APPOINTMENT_BOOKED, getDataForFirebaseEvent(loaded, doctorName));
}
