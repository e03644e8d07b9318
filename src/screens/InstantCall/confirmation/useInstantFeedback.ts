import { useNavigation } from "@react-navigation/native";
import { useState } from "react";

import { failureText } from "@/api/core/failures";
import { GetFeedbackQuestions, SendFeedback } from "@/api/feedback";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { visitQuestionsIn } from "@/model/feedback";
import type { ServerId } from "@/model/flags";
import { ReplaceScreen } from "@/navigation/NavigationHelpers";
import { useToken } from "@/state/hooks";
import { answersOf, areAllRated, callSubmission, type Ratings } from "@/widgets/callFeedback/callSubmission";
import { useAction } from "@foundation/loading/useAction";
import { useLoad } from "@foundation/loading/useLoad";
import { log } from "@platform/log";

/** The stars of all questions together, above which the doctor counts as recommended. */
const LUKEWARM_TOTAL = 6;

export function useInstantFeedback(appointmentId: ServerId) {
  const navigation = useNavigation();
  const token = useToken();
  const [ratings, setRatings] = useState<Ratings>({});
  const [comment, setComment] = useState("");

  const set = useLoad(() => GetFeedbackQuestions({ token, appointmentId }), [appointmentId], {
    onError: (failure) => log.debug("Failed to fetch feedback questions:", failureText(failure)),
  });
  const { callFeedbackQuestions, doc_details: doctor } = set.data ?? {};
  const questions = [...visitQuestionsIn(set.data), ...(callFeedbackQuestions ?? [])];

  const submission = callSubmission(appointmentId, {
    review: comment,
    answers: answersOf(questions, ratings),
    recommended: Object.values(ratings).reduce((sum, stars) => sum + stars, 0) > LUKEWARM_TOTAL,
  });
  const send = useAction(() => SendFeedback(submission, token), {
    onSuccess: () =>
      ReplaceScreen({ navigation }, "RefundSuccess", {
        type: "feedback_success",
        appointmentId,
        hospital_id: doctor?.hospital_id,
        docId: doctor?.ID,
      }),
    onError: (failure) => HVBaseComponent.renderErrorToast(failureText(failure)),
  });

  return {
    set,
    doctor,
    questions,
    ratings,
    /** A second press on the same star takes the rating back. */
    handleRatingChange: (id: string, stars: number) =>
      setRatings((current) => ({ ...current, [id]: current[id] === stars ? 0 : stars })),
    comment,
    setComment,
    sending: send.busy,
    isSubmitDisabled: set.loading || send.busy || !areAllRated(questions, ratings),
    handleSubmitFeedback: send.run,
  };
}
