/*
 * Loads the questions on a video call and keeps the ratings, the review and the outcome of sending
 * them. Without an appointment id nothing is requested and the error says so. Submitting needs a
 * star rating for each question and an overall one.
 */
import { useState } from "react";

import { failureBody, failureText } from "@/api/core/failures";
import type { Token } from "@/api/core/headers";
import { getFeedbackQuestions } from "@/api/feedback";
import { remedyFor } from "@/components/feedback/remedyFor";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { visitQuestionsIn } from "@/model/feedback";
import type { ServerId } from "@/model/flags";
import { useToken } from "@/state/hooks";
import { answersOf, areAllRated, callSubmission, type Ratings } from "@/widgets/callFeedback/callSubmission";
import { useLoad } from "@foundation/loading/useLoad";

import { useCallSubmission } from "./useCallSubmission";

const CANNOT_ASK = "Authentication or appointment ID is required";

/**
 * The fields may come inside data or at the top of the answer, so both places are read.
 */
async function fetchQuestions(token: Token, appointmentId: ServerId | undefined) {
  const { data, ...top } = await getFeedbackQuestions({ token, appointmentId });
  const callQuestion = (data?.callFeedbackQuestions ?? top.callFeedbackQuestions)?.[0];
  // An empty rating falls back to call_quality, and whatever is not a number becomes 0: "4" gives
  // 4, while "" with a call_quality of 3 gives 3.
  return {
    callQuestion: callQuestion?.question,
    earlierRating: Number(callQuestion?.rating || (data?.call_quality ?? top.call_quality)) || 0,
    questions: visitQuestionsIn(top.feedbackQuestions ? top : data),
  };
}

export function useVideoFeedback(appointmentId: ServerId | undefined) {
  const token = useToken();
  const [ownRating, setOverall] = useState<number>();
  const [ratings, setRatings] = useState<Ratings>({});
  const [review, setReview] = useState("");
  const [retried, setRetried] = useState(false);
  const [submitted, setSubmitted] = useState(false);
  const submission = useCallSubmission(() => setSubmitted(true));

  const lacking = appointmentId ? undefined : "Appointment ID is required";
  const { data, error, loading, reload } = useLoad(() => fetchQuestions(token, appointmentId), [appointmentId], {
    enabled: !lacking,
    onError(failure) {
      // The toast is for a first failure that carries the server's message. After a retry the text
      // of the failure view is enough.
      if (!retried && failureBody(failure)?.message) HVBaseComponent.renderErrorToast(failureText(failure));
    },
  });
  // The failure is hidden during a reload, which brings the form and its skeleton back while a
  // retry runs.
  const failure = error && !loading ? failureText(error, "Failed to load feedback questions") : undefined;
  const questions = data?.questions ?? [];
  // An earlier rating is shown until a star is pressed: an earlier 4 stays 4, and pressing 2 makes
  // it 2. Zero means unrated.
  const overall = ownRating ?? data?.earlierRating ?? 0;

  function retry() {
    setRetried(true);
    reload();
  }

  return {
    loading,
    error: lacking && retried ? CANNOT_ASK : (lacking ?? failure),
    remedy: remedyFor(error, { text: "Retry", onPress: retry }),
    callQuestion: data?.callQuestion,
    overall,
    setOverall,
    questions,
    ratings,
    handleQuestionRating: (id: string, stars: number) => setRatings((current) => ({ ...current, [id]: stars })),
    review,
    setReview,
    submitDisabled: submission.busy || !areAllRated(questions, ratings),
    submitting: submission.busy,
    submitted,
    submit() {
      // The disabled state does not cover the overall rating, so it is checked here and answered
      // with a toast.
      if (!overall) HVBaseComponent.renderErrorToast("Please provide overall ratting");
      else if (appointmentId)
        submission.run(callSubmission(appointmentId, { review, answers: answersOf(questions, ratings) }), overall);
    },
  };
}
