/*
 * Reports to analytics that the feedback form was opened and what came of it. The viewed event
 * needs just the loaded set, while the received events combine the submission, the set, the
 * patient and, where it has loaded, the doctor's profile.
 */
import type { DoctorRecord } from "@/model/doctor";
import type { FeedbackSubmission } from "@/model/feedback";
import { constructSpecialtyUrl } from "@/services/addresses/links";
import { AnalyticsManager } from "@/services/analytics/AnalyticsManager";
import { WebEngageEventNames } from "@/services/analytics/WebEngageEventNames";
import { formatOrEmpty, readDate } from "@/services/dates/readDate";
import { whole } from "@/services/doctors/figures";
import { A_STRING, AN_STRING } from "@/services/texts/labels";
import { convertDashIntoWhiteSpaceAndCapitalize, isVowel } from "@/services/texts/text";

import { titledName, type QuestionSet } from "./questionSet";

export const logFeedbackViewed = (set: QuestionSet) =>
  AnalyticsManager.logWebEngageEvent(WebEngageEventNames.APPOINTMENT_FEEDBACK_VIEWED, {
    "Appointment ID": set.appointment_id,
    "Doctor Name": titledName(set),
  });

/**
 * With no specialty the last field takes that empty value as it is, instead of an article with
 * nothing after it.
 */
const doctorFields = ({
  doc_name,
  worker,
  city,
  primary_specialty_name: specialty,
  primary_specialty_id,
}: DoctorRecord) => ({
  "Doctor name": doc_name,
  "Doctor ID": whole(worker),
  Specialty: specialty,
  "Specialty ID": whole(primary_specialty_id),
  "Specialty URL": constructSpecialtyUrl(city, specialty),
  "Singular specialty list":
    specialty && `${isVowel(specialty) ? AN_STRING : A_STRING} ${convertDashIntoWhiteSpaceAndCapitalize(specialty)}`,
});

interface Context {
  set: QuestionSet;
  /** Absent while the profile has not arrived. */
  doctor: DoctorRecord | undefined;
  /**
   * Goes only into the second of the two received events.
   */
  patientName: string | undefined;
  /**
   * Filled from the route's `appointmentHash`, not from the `apptHash` that loads the questions.
   */
  hash: string | undefined;
}

export function logFeedbackReceived(
  { ableToSee, recommended }: FeedbackSubmission,
  { set, doctor, patientName, hash }: Context,
) {
  // An appointment date that cannot be read leaves the datetime undefined. A valid one also gives
  // a short date and a time slot, in forms such as "Mar 05" and "2:05 PM".
  const start = readDate(set.appointment_date);
  const visit = {
    "Appointment ID": whole(set.appointment_id),
    ...(doctor && doctorFields(doctor)),
    "Appointment datetime": start.isValid() ? start.toISOString() : undefined,
    "Appointment date": formatOrEmpty(start, "MMM DD"),
    "Appointment time slot": formatOrEmpty(start, "h:mm A"),
    "PrePayment Allowed": whole(set.doc_details.prepayment_allowed),
    Platform: "App",
    type: "Feedback",
    Feedback_platform: "App",
    Feedback_hash: hash,
  };

  // Both events go out for each submission, also for a missed visit. `recommended` is null then,
  // so the second event carries "Satisfied" null with code 0, the same code as for a dissatisfied
  // patient; `Visited` in the first event tells the two apart.
  AnalyticsManager.logWebEngageEvent(WebEngageEventNames.VISIT_FEEDBACK_RECEIVED, { ...visit, Visited: ableToSee });
  AnalyticsManager.logWebEngageEvent(WebEngageEventNames.APPOINTMENT_FEEDBACK_RECEIVED, {
    ...visit,
    Satisfied: recommended,
    "Satisfied Code": recommended ? 1 : 0,
    "PrePayment Required": whole(set.doc_details.prepayment_required),
    "Patient Name": patientName,
    "Clinic City": doctor?.city,
  });
}
