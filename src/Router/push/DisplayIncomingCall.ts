import { notificationActionIds, notificationIDs } from "@/services/consultations/videoCalls";
import { log } from "@platform/log";
import { notifications } from "@platform/notifications";
import type { PressAction } from "@platform/notifications/types";
import { requestPermission } from "@platform/permissions";
import type { PushMessage } from "@platform/push/types";

const ID = notificationIDs.INCOMING_CALL_NOTIFICATION_ID;
const VIBRATION = [300, 500];
const RING_MS = { scheduled: 45_000, instant: 30_000 };

const openCallScreen = (...launchFlags: NonNullable<PressAction["launchFlags"]>): PressAction => ({
  id: "full_screen_call",
  launchActivity: "com.korvane.heliva.CallServices.FullScreenActivity",
  launchFlags,
});

const action = (id: string, label: string, color: string) => ({
  title: `<p style="color: ${color};">${label}</p>`,
  pressAction: { id },
});

const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (mark) => `&#${mark.charCodeAt(0)};`);

/** Rings with a full-screen notification, which replaces that of an earlier call. */
export async function DisplayIncomingCall({ data = {} }: PushMessage) {
  await requestPermission("notifications");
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

  try {
    await notifications.display({
      id: ID,
      channelId,
      title: `<b>${escapeHtml(data.name || "Someone")} is calling ...</b>`,
      body: "<p>Incoming Video Call</p>",
      data: { ...data, createdAt: Date.now() },
      category: "call",
      importance: "high",
      sound,
      loopSound: true,
      vibrationPattern: VIBRATION,
      lightUpScreen: true,
      ongoing: true,
      autoCancel: false,
      timeoutAfter: data.type === "call_patient" ? RING_MS.scheduled : RING_MS.instant,
      actions: [
        action(notificationActionIds.ACCEPT_INCOMING_CALL, "Accept", "#00FF00"),
        action(notificationActionIds.DECLINE_INCOMING_CALL, "Decline", "#FF0000"),
      ],
      fullScreenAction: openCallScreen("singleTop", "newTask", "clearTop"),
      pressAction: openCallScreen("singleTop", "newTask"),
    });
  } catch (error) {
    log.error("Error displaying incoming call notification:", error);
  }
}
