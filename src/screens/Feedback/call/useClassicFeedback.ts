/*
 * Keeps the state of the classic call form. It first settles the appointment's id, then loads the
 * questions for it, and on submit joins rating, review and thumbs into one submission for
 * useCallSubmission.
 */
import { useState } from "react";

import { failureText } from "@/api/core/failures";
import { GetFeedbackQuestions } from "@/api/feedback";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { visitQuestionsIn } from "@/model/feedback";
import type { ServerId } from "@/model/flags";
import { SOMETHING_WENT_WRONG } from "@/services/texts/messages";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { useToken } from "@/state/hooks";
import { getDataOrNull } from "@/state/KeyValueStorage";
import { callSubmission } from "@/widgets/callFeedback/callSubmission";
import { useLoad } from "@foundation/loading/useLoad";

import { useCallSubmission } from "./useCallSubmission";

const THANKS = "Feedback submitted successfully. Thanks for sharing! Your input helps us improve.";

/**
 * Gives undefined when no call notification is stored.
 */
const lastRungId = async () => (await getDataOrNull(AppStorageKeys.CALL_NOTIFICATION_DATA))?.appointment_id;

/** Without its questions the form can still be rated and sent. */
export function useClassicFeedback(routeId: ServerId | undefined, onDone: () => void) {
  const token = useToken();
  const [rating, setRating] = useState(0);
  const [thumbs, setThumbs] = useState<Record<string, boolean>>({});
  const [review, setReview] = useState("");
  const [wasTried, setWasTried] = useState(false);

  // The route's id wins, and storage is read only when the route has none.
  const call = useLoad(async () => routeId ?? (await lastRungId()), [routeId]);
  const appointmentId = call.data;
  // Waits for the id, since asking earlier would send the request with an undefined appointment.
  const { data, loading } = useLoad(() => GetFeedbackQuestions({ token, appointmentId }), [appointmentId], {
    enabled: !call.loading,
    onError: (failure) => HVBaseComponent.renderErrorToast(failureText(failure)),
  });
  // Thumbs holds just the answers that were touched, and the others count as satisfied. With
  // questions a and b and thumbs { b: false }, the form sends a as true and b as false.
  const questions = visitQuestionsIn(data).map(({ id, question }) => ({
    id,
    question,
    satisfied: thumbs[id] ?? true,
  }));

  const submission = useCallSubmission(() => {
    HVBaseComponent.renderSuccessToast(THANKS);
    onDone();
  });

  return {
    loading: call.loading || loading,
    callQuestion: data?.callFeedbackQuestions?.[0]?.question,
    rating,
    setRating,
    lacksRating: wasTried && rating === 0,
    questions,
    onFeedback: (id: string, satisfied: boolean) => setThumbs((current) => ({ ...current, [id]: satisfied })),
    review,
    setReview,
    submitting: submission.busy,
    // The try is recorded before the rating is checked, so that lacksRating can show its notice.
    // The notice goes away once a star is pressed, without another submit.
    handleSubmitButtonPressed() {
      setWasTried(true);
      if (rating === 0) return;
      const answers = questions.map(({ id, satisfied }) => ({ question: id, answer: satisfied }));
      if (appointmentId) submission.run(callSubmission(appointmentId, { review, answers }), rating);
      else HVBaseComponent.renderErrorToast(SOMETHING_WENT_WRONG);
    },
  };
}
