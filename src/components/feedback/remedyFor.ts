import { isSessionOver } from "@/api/core/failures";
import { signInAgain } from "@/navigation/NavigationService";

export interface Remedy {
  text: string;
  onPress: () => void;
}

const SIGN_IN: Remedy = { text: "Log in", onPress: signInAgain };

/** What to offer after a failed load: where the server no longer knows the session, only signing in helps. */
export const remedyFor = <Retry extends Remedy | undefined>(error: unknown, retry: Retry) =>
  isSessionOver(error) ? SIGN_IN : retry;
