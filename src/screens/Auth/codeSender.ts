import { toastFailure } from "@/components/feedback/toastFailure";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { PhoneCheckResult } from "@/model/user";

const SENDERS = new Map<number, "server" | "firebase">([
  [1, "server"],
  [2, "firebase"],
]);

/** Who delivers the one-time code for a checked number. */
export const codeSenderOf = (check: PhoneCheckResult | undefined) => SENDERS.get(Number(check?.otp_type));

/** The number was checked, but no code can be sent to it. The message is for the user. */
export class CodeNotSent extends Error {}

export function showCodeNotSent(failure: unknown) {
  if (failure instanceof CodeNotSent) HVBaseComponent.renderErrorToast(failure.message);
  else toastFailure(failure);
}
