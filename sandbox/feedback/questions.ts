/*
 * Holds the fixed wording of the feedback form: what to ask after a visit or a video call, and the
 * reasons to choose from when the visit did not happen.
 */
import type { FeedbackQuestion } from "@/model/feedback";

const yesOrNo = (id: string, question: string): FeedbackQuestion => ({ id, question, type: "boolean" });

/**
 * The clinic list spreads these in as its first entries, so a question added here is asked after
 * both kinds of appointment.
 */
export const VIDEO_QUESTIONS = [
  yesOrNo("listened", "Did the doctor listen to your concerns?"),
  yesOrNo("explained", "Was the treatment explained clearly?"),
];

export const CLINIC_QUESTIONS: FeedbackQuestion[] = [
  ...VIDEO_QUESTIONS,
  {
    id: "wait_time",
    question: "How long did you wait?",
    type: "dropdown",
    options: [
      { value: "10", text: "Under 15 minutes" },
      { value: "25", text: "15 to 30 minutes" },
      { value: "45", text: "30 to 60 minutes" },
      { value: "75", text: "Over an hour" },
    ],
  },
  yesOrNo("overcharged_fee", "Were you charged more than the listed fee?"),
];

/**
 * Kept out of VIDEO_QUESTIONS because the clinic list would take it over from there, and a clinic
 * visit has no call to judge.
 */
export const CALL_QUESTION = yesOrNo("call_quality", "How was the sound and picture of your call?");

export const REASONS = [
  { id: "doctor_absent", question: "The doctor was not available" },
  { id: "long_wait", question: "The wait was too long" },
  { id: "could_not_come", question: "I could not make it" },
  { id: "felt_better", question: "I was feeling better" },
];
