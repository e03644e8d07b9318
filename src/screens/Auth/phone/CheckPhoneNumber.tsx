/*
 * Shows the login page, where a phone number is entered and checked. `usePhoneEntry` holds the
 * number and says whether it is complete; `performCheckPhoneNumberRequest` combines it with the
 * route's params, so that the target the user was heading for reaches the verification step. A
 * success navigates there, and a failure leaves the user on this page with a message.
 */
import { StyleSheet } from "react-native";

import { FormPhoneInput } from "@/components/fields/FormPhoneInput";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { navigateToPhoneVerificationScreen } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { useOnMount } from "@foundation/hooks/useOnMount";
import { useAction } from "@foundation/loading/useAction";

import { showCodeNotSent } from "../codeSender";
import { SignInButton } from "../SignInButton";
import { SignInFrame } from "../SignInFrame";
import { performCheckPhoneNumberRequest } from "./checkPhone";
import { InfoSection } from "./InfoSection";
import { usePhoneEntry } from "./usePhoneEntry";

const TAGLINE =
  "Most trusted digital healthcare platform for\n booking appointments with top doctors, lab\ntests, surgeries, and more";

export function CheckPhoneNumber({ navigation, route: { params } }: ScreenProps<"CheckPhoneNumber">) {
  const { goSomeWhere } = params;
  useOnMount(() =>
    AnalyticsService.logScreenView("Enter phone number screen", "Auth", { source_of_action: goSomeWhere }),
  );

  // The phone's own numbers are offered only when sign-in has no target: "Pharmacy" or true turns
  // the hint off, false or nothing turns it on.
  const { phone, edit, providerError, isComplete } = usePhoneEntry({ offerHint: !goSomeWhere });
  // Navigation waits for the whole check, so if Firebase has sent a code, its confirmation is
  // already among the params handed over.
  const check = useAction(() => performCheckPhoneNumberRequest(phone, params), {
    onSuccess: (handOver) => navigateToPhoneVerificationScreen({ navigation }, handOver),
    onError: showCodeNotSent,
  });

  function onAuthButtonPressed() {
    // The keyboard's submit key also calls this handler and knows nothing of the disabled button,
    // hence the second check.
    if (isComplete) check.run();
  }

  // A country comes with a list of calling codes without the plus sign, and the first is taken:
  // ["44"] is stored as "+44".
  return (
    <SignInFrame title="Login" loading={check.busy}>
      <AppText align="center" color={Colors.content.gray.secondary}>
        {TAGLINE}
      </AppText>
      <AppText role="heading" variant="body2Medium" style={styles.heading}>
        Enter your phone number
      </AppText>
      <FormPhoneInput
        value={phone.number}
        error={providerError ? "Phone is required" : undefined}
        onChangeText={(number) => edit({ number })}
        onChangeCountry={({ callingCode: [digits = ""] }) => edit({ callingCode: `+${digits}` })}
        onSubmitEditing={onAuthButtonPressed}
      />
      <SignInButton text="Continue" disabled={!isComplete} onPress={onAuthButtonPressed} />
      {goSomeWhere === "Pharmacy" && <InfoSection />}
    </SignInFrame>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: 48, marginBottom: 12 },
});
