/*
 * Turns off Firebase's suppression of in-app messages; the `false` is what permits them.
 */
import { getInAppMessaging, setMessagesDisplaySuppressed } from "@react-native-firebase/in-app-messaging";

import type { AllowInAppMessages } from "./types";

export const allowInAppMessages: AllowInAppMessages = async () => {
  await setMessagesDisplaySuppressed(getInAppMessaging(), false);
};
