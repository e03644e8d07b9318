import { failureText } from "@/api/core/failures";
import { LoadFailure } from "@/components/feedback/LoadFailure";

type Props = { error: unknown; onRetry: () => void };

export const INFO_FAILURE = "Failed to fetch video consultation information";

/** Why there is no call: its details did not load (`error`), or else the room could not be reached. */
export function CallFailure({ error, onRetry }: Props) {
  const message = error
    ? failureText(error, INFO_FAILURE)
    : "The call could not be connected. Please check your connection.";
  return <LoadFailure error={error} message={message} onRetry={onRetry} />;
}
