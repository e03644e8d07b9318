import { DeviceEventEmitter } from "react-native";

import { isSameId } from "@/model/flags";
import { isReadyRef, joinVideoConsultation } from "@/navigation/NavigationService";
import { appointmentIdOfCall, noteRing } from "@/services/consultations/currentCall";
import { CALL_ACCEPTED, INSTANT_CALL_TAKEN, isCallRunning, runningCall } from "@/services/consultations/videoCalls";
import { escapeHtml } from "@/services/texts/escapeHtml";
import { webEngage } from "@platform/analytics/webEngage";
import { log } from "@platform/log";
import { notifications } from "@platform/notifications";
import type { NotificationChannel } from "@platform/notifications/types";
import { checkPermission } from "@platform/permissions";
import type { PushMessage } from "@platform/push/types";

import { DisplayIncomingCall, textOfCall } from "./DisplayIncomingCall";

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
  const texts = { title: escapeHtml(title), body: body && escapeHtml(body) };
  await notifications
    .display({ channelId, ...texts, data: message.data, pressAction: { id: "default" } })
    .catch((error: unknown) => log.error("Error displaying notification:", error));
}

const isCall = ({ data }: PushMessage) => data?.type === "call_patient" || data?.type === "instant_call_patient";

const isOfRunningCall = ({ data = {} }: PushMessage) =>
  isSameId(appointmentIdOfCall(data), runningCall()?.appointmentId);

/** During a call no other rings. It is told of even when its push has left the text to the app. */
function tellOfCall(message: PushMessage) {
  const needsText = !message.notification?.title && !isOfRunningCall(message);
  return displayNotification(needsText ? { ...message, notification: textOfCall(message.data ?? {}) } : message);
}

async function handleForegroundNotification(message: PushMessage) {
  const { data } = message;
  if (!data) return log.warn("A push message without data was ignored");

  if (!isCall(message)) return displayNotification(message);
  if (isCallRunning()) return tellOfCall(message);
  // An instant call opens its room at once, without ringing, unless the navigator is not ready and would drop it.
  if (data.type === "call_patient" || !isReadyRef.current) {
    const permission = await checkPermission("notifications");
    return DisplayIncomingCall(message, permission === "granted");
  }
  const appt_id = appointmentIdOfCall(data);
  if (appt_id) DeviceEventEmitter.emit(CALL_ACCEPTED, appt_id);
  return joinVideoConsultation({ ...data, appt_id });
}

/** Tells the waiting room before all else. The push has also woken that room's timer, which would ask for another doctor. */
function noteCall({ data = {} }: PushMessage) {
  const id = appointmentIdOfCall(data);
  if (id && data.type === "instant_call_patient") DeviceEventEmitter.emit(INSTANT_CALL_TAKEN, id);
  return noteRing(data);
}

export async function receiveInForeground(message: PushMessage) {
  if (isCall(message)) await noteCall(message);
  await handleForegroundNotification(message).catch((error: unknown) =>
    log.error("Error in handleForegroundNotification:", error),
  );
  webEngage.receivePush(message);
}

/** The system shows messages with a text itself; only calls need the app. */
export async function receiveInBackground(message: PushMessage) {
  if (isCall(message)) {
    await noteCall(message);
    // A patient who is in the room may have put the phone away.
    if (!isCallRunning() || isOfRunningCall(message)) await DisplayIncomingCall(message);
    else if (!message.notification) await tellOfCall(message);
  }
  webEngage.receivePush(message);
}
