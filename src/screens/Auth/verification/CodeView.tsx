/*
 * Draws the code step: where the code was sent, the cells to type it in, and the ways to ask for
 * another. It keeps no state; the digits and the delivery come from useCodeStep, and each press
 * goes back there. The wording and the number of cells follow the channel of the latest code.
 */
import { StyleSheet, View } from "react-native";

import { AppText } from "@/components/text/AppText";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Colors } from "@/components/tokens/Colors";
import { isPakistaniCallingCode } from "@/services/people/phone";

import type { AuthScreenParams } from "../params";
import { SignInButton } from "../SignInButton";
import { getMaskedPhoneNumber } from "./codes";
import { CountdownTimer } from "./CountdownTimer";
import { OTPView } from "./OTPView";
import { TextLink } from "./TextLink";
import type { CodeStep } from "./useCodeStep";

/**
 * The timer fixes its end time when it mounts, so it is keyed by the delivery round: each new code
 * mounts a fresh one with a full 30 seconds. Without the key, a resend would show the old end
 * time.
 */
const RESEND_AFTER_SECONDS = 30;
const { gray, primary } = Colors.content;

export function CodeView({ params, code }: { params: AuthScreenParams; code: CodeStep }) {
  const { codeViaCall, allowResend, showCallButton, round } = code.delivery;
  // A missing voiceOtpEnabled counts as enabled; only an explicit false removes the call link. The
  // link also waits for showCallButton, which is first set when a countdown has run out.
  const canCall = isPakistaniCallingCode(params.countryCode) && params.voiceOtpEnabled !== false;

  return (
    <>
      <AppText align="center" color={gray.secondary} style={styles.lead}>
        {codeViaCall ? "You will receive a phone call at " : "We have sent you two factor authentication code at "}
        <AppText variant="body3Bold">{getMaskedPhoneNumber(params.countryCode, params.number)}</AppText>
        {codeViaCall
          ? " with your verification code. Please enter it below to log in."
          : ". Please enter it below to log in."}
      </AppText>
      <OTPView digits={code.digits} isViaCall={codeViaCall} onChange={code.enter} />
      <SignInButton
        text="Login"
        color={params.goSomeWhere === "Pharmacy" ? ClassicColors.link_color : undefined}
        onPress={code.onVerifyButtonPressed}
      />
      <View style={styles.resend}>
        <AppText color={gray.secondary}>{"Didn't get a code? "}</AppText>
        {allowResend ? (
          <TextLink text="Resend Code" onPress={code.resendSmsOtpButtonPresses} />
        ) : (
          <CountdownTimer key={round} until={RESEND_AFTER_SECONDS} onFinish={code.onWaitOver} style={styles.timer} />
        )}
      </View>
      {showCallButton && canCall && (
        <TextLink text="Get code via call" onPress={code.callButtonPressed} style={styles.call} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  lead: { lineHeight: 20 },
  resend: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", marginTop: 24 },
  timer: { minWidth: 42, color: primary.default },
  call: { alignSelf: "center", marginTop: 28 },
});
