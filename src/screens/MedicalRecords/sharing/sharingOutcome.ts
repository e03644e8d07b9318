import { mayHaveArrived } from "@/api/core/failures";
import { toastFailure } from "@/components/feedback/toastFailure";

/** Handles the end of a sharing. `onChanged` also runs where only the reply was lost, as the doctors may have access. */
export const sharingOutcome = (onChanged: () => void) => ({
  onSuccess: onChanged,
  onError(failure: unknown) {
    toastFailure(failure);
    if (mayHaveArrived(failure)) onChanged();
  },
});
