/*
 * Meets the Sms contract with react-native-otp-verify: the hint passes straight through, and
 * message texts arrive through its listener.
 */
import { addListener, getOtp, requestHint } from "react-native-otp-verify";

import type { Sms } from "./types";

export const { requestPhoneNumberHint, startSmsRetriever, onSms }: Sms = {
  requestPhoneNumberHint: requestHint,
  startSmsRetriever: async () => {
    await getOtp();
  },
  onSms(listener) {
    const subscription = addListener(listener);
    return () => subscription.remove();
  },
};
