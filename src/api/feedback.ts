import type { Reply } from "@/model/envelope";
import type { FeedbackQuestionsResponse, FeedbackSubmission } from "@/model/feedback";
import type { ServerId } from "@/model/flags";
import { log } from "@platform/log";

import { BASE_URL_VERSION_FIVE, HV_BASE_URL_VERSION_FIVE, NEW_BASE_URL } from "./core/bases";
import { apiClientHV } from "./core/clients";
import { failureText } from "./core/failures";
import type { Token } from "./core/headers";
import { performGetRequestWithTokenInHeaders, performPostRequestWithTokenInHeaders } from "./core/requestHelpers";
import { needsStatus, unlessRefused } from "./core/settle";
import { form } from "./core/wire";

interface QuestionsQuery {
  token: Token;
  appointmentId: ServerId | undefined;
  appointmentHash?: string;
}

const questionParams = ({ appointmentId, appointmentHash = "" }: QuestionsQuery) => ({
  appointment_id: appointmentId,
  appointment_hash: appointmentHash,
});

/** The questions after a visit. Offline, it waits behind the shared connection alert. */
export const GetFeedbackQuestions = (query: QuestionsQuery) =>
  unlessRefused(
    performGetRequestWithTokenInHeaders<FeedbackQuestionsResponse>(
      `${HV_BASE_URL_VERSION_FIVE}feedback`,
      questionParams(query),
      query.token,
    ),
  );

/** The questions after a video consultation, whose reply may stand inside `data`. */
export const getFeedbackQuestions = (query: QuestionsQuery) =>
  unlessRefused(
    apiClientHV.get<FeedbackQuestionsResponse & { data?: FeedbackQuestionsResponse }>("feedback", {
      params: questionParams(query),
      token: query.token,
    }),
  ).catch((failure: unknown) => {
    log.debug("Error fetching feedback questions:", failureText(failure));
    throw failure;
  });

export function SendFeedback(submission: FeedbackSubmission, token: Token) {
  const { appointment_id, recommended, feedback, ableToSee, reasonForNotSeeing, questions, overcharged_fee } =
    submission;
  const body = { appointment_id, recommended, feedback, ableToSee, reasonForNotSeeing, questions, overcharged_fee };
  return unlessRefused(
    performPostRequestWithTokenInHeaders<Reply>(`${NEW_BASE_URL}feedback/give_feedback`, body, token),
  );
}

export const submitRattingForVC = (appointmentId: ServerId, callQuality: number, token: Token) =>
  needsStatus(
    performPostRequestWithTokenInHeaders<Reply>(
      `${NEW_BASE_URL}feedback/call_feedback`,
      form({ appointment_id: appointmentId, call_quality: callQuality }),
      token,
    ),
  );

export interface AppFeedbackForm {
  type: string;
  satisfactionRating: string | number;
  description: string;
}

export const AppFeedbackSubmit = ({
  type,
  satisfactionRating,
  description,
  token,
}: AppFeedbackForm & { token: Token }) =>
  needsStatus(
    performPostRequestWithTokenInHeaders<Reply>(
      `${BASE_URL_VERSION_FIVE}common/feedback`,
      form({ type, satisfaction_rating: satisfactionRating, description }),
      token,
    ),
  );
