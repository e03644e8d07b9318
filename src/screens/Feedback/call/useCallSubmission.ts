/*
 * Sends the two posts of a call's feedback in order and remembers the first in a ref, so a retry
 * can resume after it.
 */
import { useRef } from "react";

import { failureText } from "@/api/core/failures";
import { SendFeedback, submitRattingForVC } from "@/api/feedback";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { FeedbackSubmission } from "@/model/feedback";
import { useToken } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";

/** Posts the feedback and then the call's rating. Another try leaves out feedback that has already arrived. */
export function useCallSubmission(onSuccess: () => void) {
  const token = useToken();
  const delivered = useRef<string>(undefined);

  return useAction(
    async (submission: FeedbackSubmission, callQuality: number) => {
      // The JSON is compared by content: if the rating's post failed, an unchanged form repeats
      // that post alone, while an edited review sends both again.
      if (delivered.current !== JSON.stringify(submission)) await SendFeedback(submission, token);
      // Set after the await, so a refused feedback is not taken for delivered.
      delivered.current = JSON.stringify(submission);
      await submitRattingForVC(submission.appointment_id, callQuality, token);
    },
    {
      onSuccess,
      onError: (failure) =>
        HVBaseComponent.renderErrorToast(failureText(failure, "Failed to submit feedback. Please try again.")),
    },
  );
}
