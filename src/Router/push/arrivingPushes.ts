import { DeviceEventEmitter } from "react-native";

import { joinVideoConsultation } from "@/navigation/NavigationService";
import { CALL_ACCEPTED, isCallRunning } from "@/services/consultations/videoCalls";
import { webEngage } from "@platform/analytics/webEngage";
import { log } from "@platform/log";
import { notifications } from "@platform/notifications";
import type { NotificationChannel } from "@platform/notifications/types";
import type { PushMessage } from "@platform/push/types";

import { DisplayIncomingCall } from "./DisplayIncomingCall";

const GENERAL_CHANNEL = { id: "heliva", name: "heliva", description: "" };
const REMINDER_CHANNEL = {
  id: "video-consultation-reminder",
  name: "Video consultation reminder",
  description: "Video consultation reminder notifications",
};

const createNotificationChannel = (channel: NotificationChannel) =>
  notifications
    .createChannel({ ...channel, vibration: true, lights: false })
    .catch((error: unknown) => log.error("Error creating notification channel:", error));

const createNotificationChannelForNotification = ({ data, notification }: PushMessage) =>
  createNotificationChannel({
    ...(data?.type === "Video_consultation" ? REMINDER_CHANNEL : GENERAL_CHANNEL),
    sound: notification?.sound || "default",
  });

async function displayNotification(message: PushMessage) {
  const { title, body } = message.notification ?? {};
  const channelId = await createNotificationChannelForNotification(message);
  if (!channelId || !title) return;
  await notifications
    .display({ channelId, title, body, data: message.data, pressAction: { id: "default" } })
    .catch((error: unknown) => log.error("Error displaying notification:", error));
}

async function handleForegroundNotification(message: PushMessage) {
  const { data } = message;
  if (!data) return log.warn("A push message without data was ignored");

  const isFree = !isCallRunning();
  if (isFree && data.type === "instant_call_patient") {
    DeviceEventEmitter.emit(CALL_ACCEPTED);
    return joinVideoConsultation(data);
  }
  return isFree && data.type === "call_patient" ? DisplayIncomingCall(message) : displayNotification(message);
}

export async function receiveInForeground(message: PushMessage) {
  await handleForegroundNotification(message).catch((error: unknown) =>
    log.error("Error in handleForegroundNotification:", error),
  );
  webEngage.receivePush(message);
}

/** The system shows ordinary messages itself; only calls need the app. */
export async function receiveInBackground(message: PushMessage) {
  const isCall = ["call_patient", "instant_call_patient"].includes(message.data?.type ?? "");
  if (isCall && !isCallRunning()) await DisplayIncomingCall(message);
  webEngage.receivePush(message);
}
