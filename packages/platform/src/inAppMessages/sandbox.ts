/*
 * Shows the in-app messages of the sandbox device as alerts, once the app has allowed them.
 */
import { showAlert } from "../alerts";
import type { Unsubscribe } from "../emitter";
import { deviceEvents } from "../sandbox/device";
import type { AllowInAppMessages } from "./types";

const onMessage = deviceEvents(({ inAppMessage }) => inAppMessage);
let subscription: Unsubscribe | undefined;

export const allowInAppMessages: AllowInAppMessages = async () => {
  // `??=` keeps a second call from subscribing again, which would show each message twice.
  subscription ??= onMessage(({ title, body }) => showAlert({ title, message: body, cancelable: true }));
};
