import type { FeedbackAnswer, FeedbackSubmission } from "@/model/feedback";
import type { ServerId } from "@/model/flags";

/** Stars by question id. */
export type Ratings = Record<string, number>;

/** The back end knows only yes and no: three stars and more are a yes. */
export const answersOf = (questions: readonly { id: string }[], ratings: Ratings): FeedbackAnswer[] =>
  questions.map(({ id }) => ({ question: String(id), answer: (ratings[id] ?? 0) >= 3 }));

export const areAllRated = (questions: readonly { id: string }[], ratings: Ratings) =>
  questions.every(({ id }) => Boolean(ratings[id]));

interface CallReview {
  review: string;
  answers: FeedbackAnswer[];
  recommended?: boolean;
}

/** The feedback on a call, which by its nature took place and had no fee at the desk. */
export const callSubmission = (
  id: ServerId,
  { review, answers, recommended = true }: CallReview,
): FeedbackSubmission => ({
  appointment_id: id,
  recommended,
  feedback: review,
  ableToSee: true,
  reasonForNotSeeing: "",
  questions: answers,
  overcharged_fee: "",
});
