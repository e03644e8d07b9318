/*
 * Joins the two ways of proving the number on one screen. useSignIn holds the requests to the back
 * end, and useCodeStep holds the code and decides through isShown which view appears. Asking for a
 * code from the password view flips isShown once the request succeeds, so the screen changes in
 * place without navigating.
 */
import { useEffect } from "react";

import type { ScreenProps } from "@/navigation/routeParams";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { ScreenViewCategories } from "@/services/analytics/eventTypes";
import { useOnMount } from "@foundation/hooks/useOnMount";

import { SignInFrame } from "../SignInFrame";
import { CodeView } from "./CodeView";
import { ConsentLabel } from "./ConsentLabel";
import { PasswordView } from "./PasswordView";
import { useCodeStep } from "./useCodeStep";
import { useSignIn } from "./useSignIn";

const { ENTER_OTP_SCREEN, ENTER_PASSWORD_SCREEN } = ScreenViewCategories;

/** The second step of sign-in: the user proves that the number is theirs, by password or by one-time code. */
export function AuthScreen({ navigation, route }: ScreenProps<"AuthScreen">) {
  const { params } = route;
  const signIn = useSignIn({ navigation, route });
  // Takes withCode as its verifier, so a complete code is sent at once, without a press on
  // "Login".
  const code = useCodeStep(params, signIn.withCode);

  useOnMount(() => {
    const screenName = code.isShown ? ENTER_OTP_SCREEN : ENTER_PASSWORD_SCREEN;
    AnalyticsService.logScreenView(screenName, "Auth", { source_of_action: null });
  });
  // Unlike the screen view logged on mount, the title follows a later switch from password to
  // code.
  useEffect(() => navigation.setOptions({ title: code.isShown ? "Enter OTP" : "Login" }), [navigation, code.isShown]);

  return (
    <SignInFrame title={code.isShown ? "OTP Verification" : "Enter Password"} loading={signIn.busy || code.busy}>
      {code.isShown ? (
        <CodeView params={params} code={code} />
      ) : (
        <PasswordView params={params} onSubmit={signIn.withPassword} onForgot={code.resendSmsOtpButtonPresses} />
      )}
      <ConsentLabel termsAndConditions={params.termsAndConditions} />
    </SignInFrame>
  );
}
