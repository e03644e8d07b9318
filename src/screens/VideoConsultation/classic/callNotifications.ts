/*
 * Builds the two notifications of a classic call: one while the patient is still setting up, and
 * one while the call is running. The first is displayed and cancelled here under one fixed id. The
 * second is only built and returned, for the caller to show. The call's starting state, used when
 * nothing was chosen, lives here too.
 */
import { Colors } from "@/components/tokens/Colors";
import type { ServerFlag } from "@/model/flags";
import type { VideoConsultationInfo } from "@/model/videoConsultation";
import { notificationIDs } from "@/services/consultations/videoCalls";
import { CALL_ACTIVITIES } from "@platform/callServices/types";
import { log } from "@platform/log";
import { notifications } from "@platform/notifications";
import type { LocalNotification, PressAction } from "@platform/notifications/types";
import { requestPermission } from "@platform/permissions";

import { endCallAction } from "../call/endCall";
import type { Media } from "../call/roomState";

const { ONGOING_VIDEO_CALL, SETTING_UP_CALL } = notificationIDs;

/** How a classic call starts when the patient has chosen nothing. */
export const initialCallState = { isAudioEnabled: true, isVideoEnabled: false, status: "disconnected" };

/**
 * Serves both as the press action and as the full-screen action, so either way leads to the same
 * activity.
 */
const openLanding: PressAction = {
  id: "permission_screen",
  launchActivity: CALL_ACTIVITIES.permission_screen,
  launchFlags: ["singleTop"],
};

const notificationPayload = {
  SETTING_UP: {
    id: SETTING_UP_CALL,
    title: "Setting-UP Video Consultation",
    body: "Please allow camera and microphone access for a better video call experience.",
    autoCancel: false,
    ongoing: true,
    fullScreenAction: openLanding,
    pressAction: openLanding,
  },
};

/**
 * Can be called again whenever the choice changes, since the id stays the same. The channel has to
 * exist before the notification that names it is displayed.
 */
export async function showSettingUp({ video, audio }: Media) {
  const { SETTING_UP } = notificationPayload;
  const channelId = await notifications.createChannel({ id: SETTING_UP_CALL, name: SETTING_UP.title });
  const payload = { ...initialCallState, isVideoEnable: video, isAudioEnable: audio };
  await notifications.display({ ...SETTING_UP, channelId, data: { payload } });
}

/**
 * A failure is only logged, so callers needn't wait for it or catch anything.
 */
export const cancelSettingUp = () => notifications.cancel(SETTING_UP_CALL).catch(log.warn);

/** Its data holds only what ending the call needs. */
export async function getCallNotification(
  { appointment_id, doctor_picture }: VideoConsultationInfo,
  userType: ServerFlag | undefined,
): Promise<LocalNotification> {
  // The answer isn't looked at: the notification is built even if the patient refuses. A refusal
  // therefore doesn't stop the call.
  await requestPermission("notifications");
  return {
    id: ONGOING_VIDEO_CALL,
    channelId: await notifications.createChannel({ id: ONGOING_VIDEO_CALL, name: "Ongoing Call", lights: false }),
    title: "Your video call",
    body: "Tap to return to the call",
    data: { info: { appointment_id, userType } },
    timestamp: Date.now(),
    showTimestamp: true,
    showChronometer: true,
    ongoing: true,
    autoCancel: false,
    largeIcon: doctor_picture || undefined,
    color: Colors.background.primary.default,
    colorized: true,
    actions: [endCallAction("Leave the call")],
  };
}
