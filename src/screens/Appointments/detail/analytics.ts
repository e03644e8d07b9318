/*
 * Reports what the user does on the appointment screen to the analytics services. The click events
 * share one origin, so they can be told apart from clicks on other screens, while viewing and
 * cancelling are sent as WebEngage events of their own. Nothing is kept between calls.
 */
import { readWholeAmount } from "@/model/amount";
import type { AppointmentDetailRecord } from "@/model/appointment";
import type { ProfileDoctor } from "@/model/doctorProfile";
import type { ServerId } from "@/model/flags";
import { constructSpecialtyUrl } from "@/services/addresses/links";
import { AnalyticsManager } from "@/services/analytics/AnalyticsManager";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { UserActionTypes } from "@/services/analytics/eventTypes";
import { logGA4AndWebEngageEvent } from "@/services/analytics/logGA4AndWebEngageEvent";
import { WebEngageEventNames } from "@/services/analytics/WebEngageEventNames";
import { SERVER_DATE_FORMAT } from "@/services/constants";
import { getDesiredFormattedDate } from "@/services/dates/format";
import { readDate } from "@/services/dates/readDate";
import { convertToPakistanTime } from "@/services/dates/zones";
import { articleFor, convertDashIntoWhiteSpaceAndCapitalize } from "@/services/texts/text";

/**
 * Spread into the data of both click events; a change here alters how they are both reported.
 */
const ORIGIN = { screen_name: "Appointment Details", source_of_action: "Appointment Details" };

export const logClick = (entity_name: string, entityType = "button") =>
  logGA4AndWebEngageEvent({ actionName: UserActionTypes.CLICK, entityType, data: { entity_name, ...ORIGIN } });

export const logAddRecordsClick = () =>
  AnalyticsService.logUserAction(UserActionTypes.CLICK, "button", { entity_name: "Add Medical Records", ...ORIGIN });

export const logAppointmentDetailWebEngageEvent = (appointmentId: ServerId) =>
  AnalyticsManager.logWebEngageEvent(WebEngageEventNames.APPOINTMENT_DETAIL_VIEWED, {
    "Appointment ID": appointmentId,
  });

/**
 * Works without a doctor's profile: the specialty is then undefined, and the "Singular specialty
 * list" becomes an empty string. The other facts come from the appointment itself, except the city
 * and specialty in the URL.
 */
export function logCancelled(appointment: AppointmentDetailRecord, doctor: ProfileDoctor | undefined) {
  // Converted once, for the separate date and time texts, which are read back in the same server
  // format. The "Appointment datetime" is made from the unconverted start instead.
  const start = convertToPakistanTime(appointment.start, SERVER_DATE_FORMAT);
  const specialty = doctor?.primary_specialty_name;

  // The ids are sent as numbers, so "123" goes out as 123. A fee that cannot be read as a whole
  // amount is sent as 0.
  AnalyticsManager.logWebEngageEvent(WebEngageEventNames.APPOINTMENT_CANCELLED, {
    "Appointment ID": Number.parseInt(appointment.appt_id),
    "Doctor name": appointment.doc_name,
    "Doctor ID": Number.parseInt(appointment.doc_id),
    "Patient name": appointment.patient_name,
    Specialty: appointment.doc_specialization,
    "Specialty ID": Number.parseInt(appointment.primary_specialty_id),
    City: appointment.doc_city,
    Fee: readWholeAmount(appointment.doc_fee) ?? 0,
    "Practice location": appointment.hospital_name,
    "Appointment datetime": readDate(appointment.start, SERVER_DATE_FORMAT).toJSON(),
    "Appointment date": getDesiredFormattedDate(start, SERVER_DATE_FORMAT, "MMM DD"),
    "Appointment time slot": getDesiredFormattedDate(start, SERVER_DATE_FORMAT, "LT"),
    Platform: "App",
    type: "Appointment_Detail",
    "Specialty URL": constructSpecialtyUrl(doctor?.city, specialty),
    "Singular specialty list": specialty
      ? `${articleFor(specialty)} ${convertDashIntoWhiteSpaceAndCapitalize(specialty)}`
      : "",
  });
}
