/*
 * Defines the draft of a visit feedback and the rules around it, all without side effects. A draft
 * is opened from the route's params, changed by the form, tested for completeness and problems,
 * and finally turned into the submission. `visited` steers most of this: it decides which fields
 * count, and the others may stay filled without being sent.
 */
import type { FeedbackAnswer, FeedbackSubmission } from "@/model/feedback";
import type { ServerId } from "@/model/flags";
import { writtenAmount } from "@/services/texts/text";

import type { FeedbackRouteParams } from "../params";

export interface Reason {
  /** The patient's own reason has none. */
  id?: string;
  question: string;
}

/** What the patient has answered so far. */
export interface VisitDraft {
  /**
   * Undefined means not asked yet, which keeps the dialog open; false means that the visit did not
   * take place.
   */
  visited?: boolean;
  satisfied?: boolean;
  experience: string;
  /** In the order in which they were first given. */
  answers: FeedbackAnswer[];
  overcharged?: boolean;
  amount: string;
  reason?: Reason;
  reasonText: string;
}

export const OTHER_REASON: Reason = { question: "Other reason" };
export const OVERCHARGED_FEE = "overcharged_fee";
export const MAX_TEXT_LENGTH = 500;

/**
 * Later spreads win. With `edit` and a `recommended` of 0 or "0" the draft opens as not satisfied,
 * and any other value, even a missing one, opens as satisfied. A boolean `satisfied` param
 * overrides that and sets `visited` to true, even if `from` came with a visit that did not take
 * place.
 */
export function openingDraft({ from, visited, edit, appointment, satisfied }: FeedbackRouteParams): VisitDraft {
  return {
    experience: "",
    answers: [],
    amount: "",
    reasonText: "",
    ...(from && { visited: Boolean(visited) }),
    ...(edit && {
      satisfied: String(appointment?.recommended) !== "0",
      experience: appointment?.patient_feedback ?? "",
    }),
    ...(typeof satisfied === "boolean" && { visited: true, satisfied }),
  };
}

/**
 * Replaces in place or appends, without touching the old list. From a: true, b: "x", a new answer
 * a: false gives a: false, b: "x", while an answer to c is added at the end.
 */
export function withAnswer({ answers }: VisitDraft, given: FeedbackAnswer) {
  const isSame = ({ question }: FeedbackAnswer) => question === given.question;
  return answers.some(isSame) ? answers.map((earlier) => (isSame(earlier) ? given : earlier)) : [...answers, given];
}

/**
 * Satisfied patients need no text, dissatisfied ones do, and a visit without a choice is
 * incomplete. If there was no visit, a chosen reason is enough.
 */
export const isComplete = ({ visited, satisfied, experience, reason }: VisitDraft) =>
  visited ? satisfied === true || (satisfied === false && experience !== "") : reason !== undefined;

/**
 * Checks the amount only when the patient says they were overcharged.
 */
export function problemWith({ visited, overcharged, amount, reason }: VisitDraft) {
  if (!visited) return reason ? undefined : "Please choose an option";
  return overcharged && !writtenAmount(amount) ? "Please enter over charged amount" : undefined;
}

const isThumb = ({ answer }: FeedbackAnswer) => typeof answer === "boolean";

/**
 * Thumbs answers go before dropdown answers, each group keeping its own order: a: "x", b: true is
 * sent as b, a. A fee that cannot be read from the amount becomes "0".
 */
export function submissionOf(appointment_id: ServerId, draft: VisitDraft): FeedbackSubmission {
  const { answers, reason, reasonText } = draft;
  if (draft.visited) {
    return {
      appointment_id,
      recommended: draft.satisfied ?? null,
      feedback: draft.experience,
      ableToSee: true,
      reasonForNotSeeing: "",
      questions: [...answers.filter(isThumb), ...answers.filter((answer) => !isThumb(answer))],
      overcharged_fee: writtenAmount(draft.amount) ?? "0",
    };
  }
  // Choosing the own reason without typing anything sends its label as the reason and null for the
  // questions. A listed reason goes out as its id answered with true, with an empty text beside
  // it.
  const isUnexplained = reason === OTHER_REASON && !reasonText;
  return {
    appointment_id,
    recommended: null,
    feedback: null,
    ableToSee: false,
    reasonForNotSeeing: isUnexplained ? OTHER_REASON.question : reasonText,
    questions: isUnexplained ? null : [{ question: reason?.id, answer: true }],
    overcharged_fee: "0",
  };
}
