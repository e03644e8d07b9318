/*
 * Wraps the sending of app feedback for a form: run adds the token and posts, success raises the
 * sheet, and a failure shows a toast.
 */
import { useState } from "react";

import { AppFeedbackSubmit, type AppFeedbackForm } from "@/api/feedback";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { useToken } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";
import { useBlockBackWhile } from "@foundation/screen/useBlockBackWhile";

/** Sends a suggestion or an issue, and holds whether the sheet that confirms it is up. */
export function useAppFeedback(onSent?: () => void) {
  const token = useToken();
  const [confirming, setConfirming] = useState(false);
  const { run, busy } = useAction((form: AppFeedbackForm) => AppFeedbackSubmit({ ...form, token }), {
    onSuccess() {
      onSent?.();
      setConfirming(true);
    },
    onError: () => HVBaseComponent.renderErrorToast("Something went wrong."),
  });
  useBlockBackWhile(busy);

  // Busy outlasts the request until the sheet is closed, so the same form cannot be submitted
  // twice behind it.
  return { submit: run, busy: busy || confirming, sheet: { visible: confirming, onClose: () => setConfirming(false) } };
}
