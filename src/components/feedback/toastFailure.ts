import { failureText, isOffline } from "@/api/core/failures";

import { showToast } from "./toasts";

/** An `onError` that shows the server's words, or else `fallback`. The connection alert has spoken for itself. */
export const toastFailureOr = (fallback?: string) => (failure: unknown) => {
  if (!isOffline(failure)) showToast("error", failureText(failure, fallback));
};

export const toastFailure = toastFailureOr();
