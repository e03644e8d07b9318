/*
 * Turns a password or a code into a signed-in user. Both ways build a request and pass it with its
 * proof to one shared action, which checks the reply, hands it to the completion handler or shows
 * the failure. Once an attempt has succeeded, a flag blocks further ones for as long as the screen
 * lives.
 */
import { useRef } from "react";

import { login, verifyPhoneNumberRequest } from "@/api/auth";
import { failureText, isOffline, Refusal } from "@/api/core/failures";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { UserRecord } from "@/model/user";
import type { ScreenProps } from "@/navigation/routeParams";
import { useAction } from "@foundation/loading/useAction";
import { useLoad } from "@foundation/loading/useLoad";
import { log } from "@platform/log";
import { push } from "@platform/push";

import { onSuccessHandler } from "../completion/onSuccessHandler";
import type { Proof } from "../signInEvents";
import type { Channel } from "./delivery";

/**
 * Stays silent when the device is offline or the failure has no text to show.
 */
function showFailure(failure: unknown) {
  const text = failure instanceof Refusal ? failureText(failure, "") : failureText(failure);
  if (text && !isOffline(failure)) HVBaseComponent.renderErrorToast(text);
}

/**
 * Without a confirmation the server sent the code, so there is no ID token and the back end checks
 * the code itself. Otherwise the phone sign-in service must accept the code first; a rejection
 * there becomes a Refusal, which showFailure can present.
 */
async function idTokenFor(otp: string, { confirmation }: Channel) {
  if (!confirmation) return undefined;
  const idToken = await confirmation.confirm(otp).catch(() => {
    throw new Refusal(null, "Please enter valid OTP");
  });
  if (!idToken) throw new Refusal(null);
  return idToken;
}

/** Sends the password or the code to the back end, and completes the sign-in once it is accepted. */
export function useSignIn(screen: ScreenProps<"AuthScreen">) {
  const { params } = screen.route;
  // Sign-in does not wait for the push token: deviceId is simply unset while it loads or if it
  // fails.
  const pushToken = useLoad(() => push.getToken(), [], {
    onError: (error) => log.warn("The push token is not available:", error),
  });
  // The screen stays for a moment after signing in, and must not continue twice.
  const isDone = useRef(false);

  const attempt = useAction(
    async (proof: Proof, request: () => Promise<UserRecord>) => {
      const user = await request();
      // Throwing here sends a reply without a token to onError, so the sign-in is not completed.
      if (!user.token) throw new Error("The reply holds no session.");
      return { user, proof };
    },
    {
      onSuccess(signIn) {
        // Set before the handler starts, so a code arriving by SMS during completion cannot begin
        // another attempt.
        isDone.current = true;
        void onSuccessHandler(screen, params, signIn);
      },
      onError: showFailure,
    },
  );

  const tryOnce: typeof attempt.run = (...args) => {
    if (!isDone.current) attempt.run(...args);
  };

  const caller = {
    phoneNumber: params.number,
    countryCode: params.countryCode,
    deviceId: pushToken.data,
    isInsuranceChecked: params.isInsuranceChecked,
  };

  return {
    busy: attempt.busy,

    withPassword: (password: string) => tryOnce("password", () => login({ ...caller, password })),

    withCode: (otp: string, channel: Channel) =>
      tryOnce(channel.codeViaCall ? "voiceCode" : "code", async () => {
        // The ID token is awaited while the request is being built, so a code that the phone
        // service rejects never reaches the back end.
        const { user, app_new_user } = await verifyPhoneNumberRequest({
          ...caller,
          otp,
          idToken: await idTokenFor(otp, channel),
          otpViaCall: channel.codeViaCall,
          referralCode: params.userReferenceCode,
        });
        // The new-account flag comes beside the user in the reply and is merged in, because the
        // action passes on only one user record.
        return { ...user, app_new_user };
      }),
  };
}
