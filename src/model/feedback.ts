import type { ServerId } from "./flags";

export interface FeedbackQuestion {
  /** Sent back as the answer's `question`. */
  id: string;
  question: string;
  /** "boolean" or "dropdown"; any other is left out. */
  type: string;
  options?: { value: string; text: string }[];
  /** The rating given before; only on the call-rating question. */
  rating?: number;
}

export interface FeedbackQuestionsResponse {
  status?: boolean;
  /** Not empty when the server refuses the feedback. */
  message?: string;
  appointment_id?: ServerId;
  appointment_date?: string;
  vc_whatsapp_number?: string;
  doc_details?: {
    ID: ServerId;
    title?: string;
    name: string;
    doctor_picture?: string;
    doctor_specialty?: string;
    hospital_id: ServerId;
    hospital_name?: string;
    prepayment_allowed?: number | string;
    prepayment_required?: number | string;
  };
  feedbackQuestions?: {
    visitedquestions?: FeedbackQuestion[];
    notVisitedQuestion?: { id: string; question: string }[];
  };
  callFeedbackQuestions?: FeedbackQuestion[] | null;
  call_quality?: number;
  follow_up_bonus?: string;
  follow_up_incentive_text?: string;
  follow_up_title?: string;
  follow_up_info?: string[];
}

/** What can be asked about a visit: a question that comes without its text cannot. */
export const visitQuestionsIn = (reply: Pick<FeedbackQuestionsResponse, "feedbackQuestions"> | undefined) =>
  (reply?.feedbackQuestions?.visitedquestions ?? []).filter(({ question }) => Boolean(question));

export interface FeedbackAnswer {
  /** The question's id, or the chosen reason for not visiting. The patient's own reason has none. */
  question?: string;
  answer: boolean | string;
}

/** The nullable fields are null when the patient did not visit. */
export interface FeedbackSubmission {
  appointment_id: ServerId;
  recommended: boolean | null;
  feedback: string | null;
  ableToSee: boolean;
  reasonForNotSeeing: string;
  questions: FeedbackAnswer[] | null;
  overcharged_fee: string;
}
