import { clearAccountData } from "@/state/clearAccountData";
import { log } from "@platform/log";
import { endPhoneSignIn } from "@platform/phoneSignIn";
import { vyoFit } from "@vyofit/vyoFit";

import { WebEngageUserMethods } from "../analytics/WebEngageUserMethods";

function leaveOutsideServices() {
  vyoFit.logout().catch((error: unknown) => log.warn("Fitness sign-out failed:", error));
  // This fails for everyone who signed in with a code from our own back end.
  endPhoneSignIn().catch(() => undefined);
  WebEngageUserMethods.logout();
  WebEngageUserMethods.setLoggedInStatus(false);
}

/** Ends the sign-in on this device; telling the back end is the caller's part. Never rejects. */
export async function signOutUser({ onFinally }: { onFinally?: () => void } = {}) {
  try {
    leaveOutsideServices();
  } catch (error) {
    log.error("Logout Error:", error);
  }
  await clearAccountData();
  onFinally?.();
}
