/*
 * Connects the app to Firebase Cloud Messaging. Each message, whether it launched the app, was
 * tapped or has just arrived, passes through `toMessage` before a listener sees it, so callers
 * depend on `PushMessage` alone.
 */
import * as Fcm from "@react-native-firebase/messaging";

import type { Push, PushMessage } from "./types";

/**
 * Firebase's types allow objects as data values, but `PushMessage` promises strings: { a: 1 }
 * becomes '{"a":1}'.
 */
const asText = (value: string | object) => (typeof value === "string" ? value : JSON.stringify(value));

const toMessage = ({ data, notification, ...envelope }: Fcm.RemoteMessage): PushMessage => ({
  ...envelope,
  data: data && Object.fromEntries(Object.entries(data).map(([key, value]) => [key, asText(value)])),
  notification: notification && {
    title: notification.title,
    body: notification.body,
    sound: notification.android?.sound,
  },
});

export const push: Push = {
  // Only full authorization counts; a provisional one gives false.
  requestPermission: async () =>
    (await Fcm.requestPermission(Fcm.getMessaging())) === Fcm.AuthorizationStatus.AUTHORIZED,
  getToken: () => Fcm.getToken(Fcm.getMessaging()),
  async getLaunchMessage() {
    const message = await Fcm.getInitialNotification(Fcm.getMessaging());
    return message && toMessage(message);
  },
  onMessage: (listener) => Fcm.onMessage(Fcm.getMessaging(), (message) => listener(toMessage(message))),
  onOpened: (listener) => Fcm.onNotificationOpenedApp(Fcm.getMessaging(), (message) => listener(toMessage(message))),
  setBackgroundHandler: (handler) =>
    Fcm.setBackgroundMessageHandler(Fcm.getMessaging(), (message) => handler(toMessage(message))),
};
