import { isSessionOver } from "@/api/core/failures";
import { signInAgain } from "@/navigation/NavigationService";
import { isCallRunning } from "@/services/consultations/videoCalls";

export interface Remedy {
  text: string;
  onPress: () => void;
}

const SIGN_IN: Remedy = { text: "Log in", onPress: signInAgain };

/** What to offer after a failed load: where the server no longer knows the session, only signing in helps. */
export const remedyFor = <Retry extends Remedy | undefined>(error: unknown, retry: Retry) =>
  isSessionOver(error) ? SIGN_IN : retry;

/** Whatever the user asks for in a session that is over leads to the log-in, but not out of a call. */
export function signInIfOver(failure: unknown) {
  if (isSessionOver(failure) && !isCallRunning()) signInAgain();
}
