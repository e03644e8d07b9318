/*
 * Hands out the questions about an appointment and stores the answers, the rating of the call and
 * remarks about the app. The handlers that concern an appointment first pass it through
 * openForFeedback, which stops the request if it was cancelled or has not happened yet. Answers
 * and ratings are kept on the appointment itself, so a second submission replaces the first, while
 * remarks about the app are appended to a list in the world.
 */
import type { FeedbackQuestionsResponse } from "@/model/feedback";

import { isCalledOff, isVideo, joinWindow, type Appointment } from "../appointments/appointment";
import { appointmentIn, partiesOf } from "../appointments/parties";
import type { Api } from "../core/api";
import type { Call } from "../core/call";
import { fail, refuse } from "../core/refusals";
import { DAY, serverTime } from "../core/time";
import { portraitUrl } from "../directory/doctors";
import { CALL_QUESTION, CLINIC_QUESTIONS, REASONS, VIDEO_QUESTIONS } from "./questions";

/**
 * Counted from the start of the appointment, and applied to requests that come with a hash; one
 * that names the appointment by its id is not held to it.
 */
const LINK_VALID_DAYS = 28;

/** A suggestion or an issue about the app itself. */
interface AppFeedback {
  /**
   * Missing when the call has no visitor, since the route accepts remarks without one.
   */
  accountId?: number;
  type: string;
  satisfaction?: string;
  description?: string;
}

export const seedAppFeedback = (): AppFeedback[] => [];

function byLink(call: Call) {
  const hash = call.required("appointment_hash");
  const appointment = call.owned(
    call.world.appointments.find(({ key }) => key === hash) ?? fail(404, "Appointment not found."),
  );
  // The limit itself still passes: exactly 28 days after the start the link works, and a
  // millisecond later it answers 410.
  return Date.now() - appointment.start > LINK_VALID_DAYS * DAY
    ? fail(410, "This feedback link has expired.")
    : appointment;
}

/**
 * Gives back the appointment it was given, so that a handler can wrap its lookup in this check and
 * go on with the result.
 */
function openForFeedback({ world }: Call, appointment: Appointment) {
  if (isCalledOff(appointment)) refuse("This appointment was cancelled.");
  // A video appointment opens for feedback with its join window, and a clinic visit at its start
  // time.
  const from = isVideo(appointment) ? joinWindow(appointment).from : appointment.start;
  // A doctor may have rung early.
  const hasMet = world.consultations.some(({ appointmentId, patient }) => appointmentId === appointment.id && patient);
  // Refuses only if it is too early and no consultation of this appointment has its patient set. A
  // call that took place ahead of the window can therefore be judged at once.
  return Date.now() < from && !hasMet ? refuse("You can give feedback after your appointment.") : appointment;
}

function questionSet(call: Call): FeedbackQuestionsResponse {
  // An id takes precedence. When it is missing or 0 the hash is used, and byLink then requires
  // one.
  const appointment = openForFeedback(
    call,
    call.number("appointment_id") ? appointmentIn(call, "appointment_id") : byLink(call),
  );
  const { doctor, practice, hospital, specialty } = partiesOf(call.world, appointment);
  const video = isVideo(appointment);
  return {
    appointment_id: String(appointment.id),
    appointment_date: serverTime(appointment.start),
    vc_whatsapp_number: "+923000000099",
    doc_details: {
      ID: String(doctor.id),
      title: doctor.title,
      name: doctor.name,
      doctor_picture: portraitUrl(doctor, call.origin),
      doctor_specialty: specialty.name,
      hospital_id: String(hospital.id),
      hospital_name: hospital.name,
      prepayment_allowed: Number(practice.prepayment !== "none"),
      prepayment_required: Number(practice.prepayment === "required"),
    },
    feedbackQuestions: { visitedquestions: video ? VIDEO_QUESTIONS : CLINIC_QUESTIONS, notVisitedQuestion: REASONS },
    callFeedbackQuestions: video ? [CALL_QUESTION] : [],
    call_quality: appointment.callQuality ?? 0,
    follow_up_bonus: "200",
    follow_up_title: "Keep your recovery on track",
    follow_up_incentive_text: "Book your follow-up through Heliva",
    follow_up_info: ["See the <b>same doctor</b> again", "Pick a time now, or <b>get a reminder</b>"],
  };
}

function giveFeedback(call: Call) {
  const appointment = openForFeedback(call, appointmentIn(call, "appointment_id"));
  // The whole body is kept in submitted beside the fields read here, so answers to single
  // questions are not lost.
  appointment.feedback = {
    givenAt: Date.now(),
    visited: call.flag("ableToSee"),
    recommended: call.flag("recommended"),
    comment: call.text("feedback") ?? "",
    submitted: call.json,
  };
  return { status: true, message: "Thank you for your feedback." };
}

export function feedbackRoutes(api: Api) {
  api.get("api/v5/hv/feedback", questionSet);
  api.post("api/v3/feedback/give_feedback", giveFeedback);

  api.post("api/v3/feedback/call_feedback", (call) => {
    const appointment = openForFeedback(call, appointmentIn(call, "appointment_id"));
    const stars = call.number("call_quality") ?? 0;
    // A missing rating counts as 0 and fails like any other outside 1 to 5. The failure comes
    // before the assignment, so an earlier rating stays. 0 is free to mean "not rated" in
    // questionSet.
    appointment.callQuality = stars >= 1 && stars <= 5 ? stars : fail(422, "The call quality must be from 1 to 5.");
    return { status: true };
  });

  api.post("api/v5/common/feedback", (call) => {
    const type = call.required("type");
    // An issue must be described, whereas other types may come without a text. The check runs
    // while the argument is built, before the push, so a rejected remark leaves no entry.
    call.world.appFeedback.push({
      accountId: call.visitor()?.id,
      type,
      satisfaction: call.text("satisfaction_rating"),
      description: type === "issue" ? call.required("description") : call.text("description"),
    });
    return { status: true };
  });
}
