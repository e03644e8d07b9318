import type { PushNotificationData } from "@/model/push";
import { rememberCall } from "@/services/consultations/currentCall";
import { RING_MS, ringInWindow } from "@/services/consultations/ringing";
import { isCallRunning, notificationActionIds, notificationIDs } from "@/services/consultations/videoCalls";
import { escapeHtml } from "@/services/texts/escapeHtml";
import { CALL_ACTIVITIES } from "@platform/callServices/types";
import { log } from "@platform/log";
import { notifications } from "@platform/notifications";
import type { PressAction } from "@platform/notifications/types";
import type { PushMessage } from "@platform/push/types";

const ID = notificationIDs.INCOMING_CALL_NOTIFICATION_ID;
const VIBRATION = [300, 500];

const openCallScreen = (...launchFlags: NonNullable<PressAction["launchFlags"]>): PressAction => ({
  id: "full_screen_call",
  launchActivity: CALL_ACTIVITIES.full_screen,
  launchFlags,
});

const CALL_WINDOW = {
  fullScreenAction: openCallScreen("singleTop", "newTask", "clearTop"),
  pressAction: openCallScreen("singleTop", "newTask"),
};

const action = (id: string, label: string, color: string, launchActivity?: string) => ({
  title: `<p style="color: ${color};">${label}</p>`,
  pressAction: { id, launchActivity },
});

export const textOfCall = ({ name }: PushNotificationData) => ({
  title: `${name || "Someone"} is calling ...`,
  body: "Incoming Video Call",
});

/**
 * Rings with a full-screen notification, which replaces that of an earlier call. An app in front that may not notify opens the
 * call's window itself.
 */
export async function DisplayIncomingCall({ data = {} }: PushMessage, canNotify = true) {
  await rememberCall(data);
  const call = { ...data, createdAt: Date.now() };
  const timeoutAfter = data.type === "call_patient" ? RING_MS.scheduled : RING_MS.instant;
  if (!canNotify) return ringInWindow(call, timeoutAfter);

  const [ringtone] = await notifications.getRingtones().catch(() => []);
  const sound = ringtone?.url ?? "default";

  const channelId = await notifications.createChannel({
    id: ID,
    name: "Incoming Video Call",
    description: "Full-screen incoming video call notifications",
    sound,
    vibration: true,
    vibrationPattern: VIBRATION,
    bypassDnd: true,
  });

  const { title, body } = textOfCall(data);
  try {
    await notifications.display({
      id: ID,
      channelId,
      title: `<b>${escapeHtml(title)}</b>`,
      body: `<p>${body}</p>`,
      data: call,
      category: "call",
      importance: "high",
      sound,
      loopSound: true,
      vibrationPattern: VIBRATION,
      lightUpScreen: true,
      ongoing: true,
      autoCancel: false,
      timeoutAfter,
      actions: [
        // Since Android 12 only an action that launches an activity can open the app.
        action(notificationActionIds.ACCEPT_INCOMING_CALL, "Accept", "#00FF00", "default"),
        action(notificationActionIds.DECLINE_INCOMING_CALL, "Decline", "#FF0000"),
      ],
      // During another call, no window opens by itself. The video library would take that for the app's return, and switch the
      // running call's camera on.
      ...(isCallRunning() ? { pressAction: { id: "default" } } : CALL_WINDOW),
    });
  } catch (error) {
    log.error("Error displaying incoming call notification:", error);
  }
}
