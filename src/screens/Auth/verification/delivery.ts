import { CheckPhone } from "@/api/auth";
import { SOMETHING_WENT_WRONG } from "@/services/texts/messages";
import { sendSignInCode } from "@platform/phoneSignIn";
import type { PhoneConfirmation } from "@platform/phoneSignIn/types";

import { CodeNotSent, codeSenderOf } from "../codeSender";
import type { AuthScreenParams } from "../params";
import { getFormatedNumber } from "../phone/phoneNumber";

/** How the latest code travels. Only its sender can verify it. */
export interface Channel {
  codeViaCall: boolean;
  /** Present when the phone sign-in service sent the code. */
  confirmation?: PhoneConfirmation;
}

export interface Delivery extends Channel {
  /** Counts the codes asked for on this screen; each has a countdown of its own. */
  round: number;
  allowResend: boolean;
  showCallButton: boolean;
}

export const firstDelivery = ({ firebaseAuthResult }: AuthScreenParams): Delivery => ({
  codeViaCall: false,
  confirmation: firebaseAuthResult,
  round: 0,
  allowResend: false,
  showCallButton: false,
});

export const nextDelivery = (last: Delivery, channel: Channel): Delivery => ({
  ...channel,
  round: last.round + 1,
  allowResend: false,
  showCallButton: last.showCallButton && channel.confirmation !== undefined,
});

export async function requestOTPAgain(
  { number, countryCode }: AuthScreenParams,
  { codeViaCall, forgotPassword }: { codeViaCall: boolean; forgotPassword: boolean },
): Promise<Channel> {
  const { data } = await CheckPhone({ phoneNumber: number, countryCode, otpViaCall: codeViaCall, forgotPassword });
  if (codeViaCall || codeSenderOf(data) === "server") return { codeViaCall };

  const fullNumber = getFormatedNumber({ callingCode: countryCode, number });
  const confirmation = await sendSignInCode(fullNumber, { forceResend: true }).catch(() => {
    throw new CodeNotSent(SOMETHING_WENT_WRONG);
  });
  return { codeViaCall, confirmation };
}
