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

/** An `onError` for a press that cannot wait, such as joining a call: where only signing in helps, it leads there. */
export const signInOr = (tell: (failure: unknown) => void) => (failure: unknown) =>
  isSessionOver(failure) ? signInAgain() : tell(failure);
