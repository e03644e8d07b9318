/*
 * Reports two moments of the checkout to analytics: arriving at the patient details, and having
 * created an appointment. The second always records the user action, then uses the payment rules
 * to decide whether the booking also counts as tentative, and for which service.
 */
import type { BookedAppointment } from "@/model/booking";
import type { ServerId } from "@/model/flags";
import { constructSpecialtyUrl } from "@/services/addresses/links";
import { AnalyticsManager } from "@/services/analytics/AnalyticsManager";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { UserActionTypes } from "@/services/analytics/eventTypes";
import { FirebaseEventNames } from "@/services/analytics/FirebaseEventNames";
import { WebEngageEventNames } from "@/services/analytics/WebEngageEventNames";
import { articleFor, convertDashIntoWhiteSpaceAndCapitalize } from "@/services/texts/text";

import { appointmentAttributes, bookingTypeOf, integerOf, visitAttributes } from "../bookingFacts";
import { isOnlinePaymentAllowed, prepaymentCase, type Booking, type PaymentOption } from "./paymentRules";

/**
 * The article is chosen from the specialty as stored, while the name after it is made readable
 * first.
 */
export function logArrival(booking: Booking) {
  const { primarySpecialty: specialty, hospital_id, hospital_city } = booking;
  AnalyticsManager.logFirebaseEvent(FirebaseEventNames.REACHED_PATIENT_DETAILS_FIREBASE);
  AnalyticsManager.logWebEngageEvent(WebEngageEventNames.REACHED_PATIENT_DETAILS, {
    ...visitAttributes(booking),
    "Hospital ID": hospital_id,
    "Singular specialty list": `${articleFor(specialty)} ${convertDashIntoWhiteSpaceAndCapitalize(specialty)}`,
    "Specialty URL": constructSpecialtyUrl(hospital_city, specialty),
  });
}

type Booked = { booking: Booking; appointment: BookedAppointment; option: PaymentOption; insured: boolean };

/**
 * The user action comes before the early return, so bookings that never count as tentative are
 * still recorded.
 */
export function logEventsForTentativeAppointment({ booking, appointment, option, insured }: Booked, userId?: ServerId) {
  AnalyticsService.logUserAction(UserActionTypes.BOOKED_APPOINTMENT, "Appointment", {
    screen_name: "PatientDetail",
    user_type: "Patient",
    source_of_action: "CalendarScreen",
    payment_method: option === "online" ? "Pay online" : "Pay cash at clinic",
    booking_type: bookingTypeOf(booking),
    profile_id: booking.doc_id,
    profile_name: booking.doc_name,
    hospital_id: booking.hospital_id,
    hospital_name: booking.hospital_name,
  });

  const prepayment = prepaymentCase(booking, insured);
  // Without a reason to prepay, a booking goes on if it may be paid online and its fee is not "0".
  // With `prepayment_allowed` "1", a fee of "2,000" passes and "0" stops here.
  if (!prepayment && (!isOnlinePaymentAllowed(booking) || booking.fee === "0")) return;
  // A video prepayment is left out of Firebase but still reaches WebEngage below.
  if (prepayment !== "video")
    AnalyticsManager.logFirebaseEvent(FirebaseEventNames.FIREBASE_TENTATIVE_APPOINTMENT_BOOKED);
  AnalyticsManager.logWebEngageEvent(WebEngageEventNames.TENTATIVE_APPOINTMENT_BOOKED, {
    ...appointmentAttributes(booking, appointment),
    "Patient ID": integerOf(appointment.patient_id),
    "User ID": userId,
  });
}
