/*
 * Opens the feedback forms, four of them with a seeded appointment's id, plus two screens that
 * need no params. The four share one request, which fetches their questions.
 */
import { APPOINTMENTS } from "@sandbox/appointments/seed";

import type { ScreenCase } from "./screenCase";

const QUESTIONS = ["hv/feedback"];
const { awaitingFeedback, videoInWindow } = APPOINTMENTS;

export const feedbackScreens: ScreenCase[] = [
  {
    route: "Feedback",
    as: "regular",
    params: () => ({ appointmentId: awaitingFeedback, satisfied: true }),
    shows: "How long did you wait?",
    loads: QUESTIONS,
  },
  {
    route: "FeedbackTwo",
    as: "regular",
    // With visited false the form is expected to offer reasons, whereas the satisfied case above
    // expects a question about waiting time.
    params: () => ({ appointmentId: awaitingFeedback, from: true, visited: false }),
    shows: "Other reason",
    loads: QUESTIONS,
  },
  {
    route: "VideoConsultationFeedback",
    as: "regular",
    params: () => ({ appointmentId: videoInWindow, consultationInfo: { doctor_name: "Amna Riaz" } }),
    shows: "Was the treatment explained clearly?",
    loads: QUESTIONS,
  },
  {
    route: "AppointmentFeedback",
    as: "insured",
    // The insured account has its own seeded visit. The bullet belongs to the expected text,
    // because a plain string must match the whole text; the video case above expects the same
    // question without it.
    params: () => ({ appointmentId: APPOINTMENTS.insuredAwaitingFeedback }),
    shows: "• Was the treatment explained clearly?",
    loads: QUESTIONS,
  },
  { route: "FeedbackOption", as: "regular", shows: "Report an issue" },
  { route: "AppFeedback", as: "regular", shows: "How’s your Experience on heliva so far?" },
];
