import { failureStatus } from "@/api/core/failures";
import { signInAgain } from "@/navigation/NavigationService";

export interface Remedy {
  text: string;
  /** Read aloud in place of the text. */
  label?: string;
  onPress: () => void;
}

const UNAUTHORIZED = 401;
const SIGN_IN: Remedy = { text: "Log in", onPress: signInAgain };

/** What to offer after a failed load: where the server no longer knows the session, only signing in helps. */
export const remedyFor = <Retry extends Remedy | undefined>(error: unknown, retry: Retry) =>
  failureStatus(error) === UNAUTHORIZED ? SIGN_IN : retry;
