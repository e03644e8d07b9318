/*
 * Runs the life of a one-time code on the sign-in screen. A request for a code yields a channel,
 * which becomes the next delivery; digits typed or read from an SMS are then passed to verify
 * together with that delivery, since the channel decides how they are checked. The same state
 * tells the screen whether to show the code or the password step.
 */
import { useState } from "react";

import { HVBaseComponent } from "@/components/HVBaseComponent";
import { AnalyticsManager } from "@/services/analytics/AnalyticsManager";
import { WebEngageEventNames } from "@/services/analytics/WebEngageEventNames";
import { useAction } from "@foundation/loading/useAction";

import { showCodeNotSent } from "../codeSender";
import type { AuthScreenParams } from "../params";
import { codeLength } from "./codes";
import { firstDelivery, nextDelivery, requestOTPAgain, type Channel } from "./delivery";
import { registerSmsListener, useSmsCode } from "./useSmsCode";

/** Lets "00:00" be seen before the links take its place. */
const RESEND_DELAY_MS = 500;

/** The one-time code: asking for it, receiving it and handing it to `verify`. */
export function useCodeStep(params: AuthScreenParams, verify: (otp: string, channel: Channel) => void) {
  const [delivery, setDelivery] = useState(() => firstDelivery(params));
  const [digits, setDigits] = useState("");
  /** The last complete code, which "Login" sends whatever the cells hold by then. */
  const [otp, setOtp] = useState("");

  // Holds only until the first new code is delivered. From round 1 on, isShown is true even for an
  // account with a password.
  const passwordSet = params.passwordSet && delivery.round === 0;
  const isShown = params.existingAccount || !passwordSet;

  const newCode = useAction(
    (codeViaCall: boolean) => {
      // Forgets the old code before asking, so "Login" cannot send it with the new channel.
      setOtp("");
      // Marks a forgotten password only for a first code by SMS on an account that has a password.
      return requestOTPAgain(params, { codeViaCall, forgotPassword: passwordSet && !codeViaCall });
    },
    {
      onSuccess(channel) {
        // A call brings a shorter code.
        if (channel.codeViaCall) setDigits("");
        setDelivery((last) => nextDelivery(last, channel));
      },
      onError: showCodeNotSent,
    },
  );

  function enter(entered: string) {
    setDigits(entered);
    // Waits for the exact length of the channel, 4 or 6, and then submits without a press.
    if (entered.length !== codeLength(delivery.codeViaCall)) return;
    setOtp(entered);
    verify(entered, delivery);
  }

  // On the password step an arriving code is only kept, ready for "Login". While a call is
  // awaited, a late SMS is ignored, as its six digits belong to the earlier delivery.
  useSmsCode((code) => {
    if (!isShown) setOtp(code);
    else if (!delivery.codeViaCall) enter(code);
  });

  return {
    isShown,
    delivery,
    digits,
    enter,
    busy: newCode.busy,

    onVerifyButtonPressed: () =>
      otp ? verify(otp, delivery) : HVBaseComponent.renderErrorToast("Please enter a valid OTP"),

    onWaitOver: () => {
      setTimeout(() => setDelivery((last) => ({ ...last, allowResend: true, showCallButton: true })), RESEND_DELAY_MS);
    },

    resendSmsOtpButtonPresses: () => {
      // Started before the request, so that the retriever is asked to listen before the new
      // message can arrive.
      registerSmsListener();
      newCode.run(false);
    },

    callButtonPressed: () => {
      AnalyticsManager.logWebEngageEvent(WebEngageEventNames.REQUEST_VOICE_OTP);
      newCode.run(true);
    },
  };
}

export type CodeStep = ReturnType<typeof useCodeStep>;
