import type { ServerId } from "@/model/flags";
import type { Destination } from "@/navigation/NavigationService";
import { closeCall } from "@/services/consultations/currentCall";
import { type RoomRef, notificationActionIds, notificationIDs } from "@/services/consultations/videoCalls";
import { log } from "@platform/log";
import { notifications } from "@platform/notifications";

/** Takes the patient out of the call. It is safe to repeat, and never rejects. */
export async function endVideoCallUtility(room: RoomRef) {
  const call = room.current;
  // At once: the screen that follows must not find a call running.
  room.current = null;
  call?.disconnect();
  await Promise.all([cancelOngoingNotification(), closeCall()]);
}

export const cancelOngoingNotification = () =>
  notifications
    .cancel(notificationIDs.ONGOING_VIDEO_CALL)
    .catch((error: unknown) => log.error("Error canceling notification:", error));

/** Where a classic call is rated, which depends on the user's `is_insured`. */
export function classicFeedback(
  userType: unknown,
  call: { appointmentId: ServerId | undefined; isInstantCall?: boolean },
): Destination {
  return Number(userType) === 0
    ? { name: "ConsultationConfirmation", params: { screenType: "feedback", ...call } }
    : { name: "CallStack", params: { screen: "AppointmentFeedback", params: { appointmentId: call.appointmentId } } };
}

/** It opens the app, since the feedback follows. */
export const endCallAction = (title: string) => ({
  title,
  pressAction: { id: notificationActionIds.END_ONGOING_CALL, launchActivity: "default" },
});
