/*
 * Keeps a notification up during the call, from which the patient can return to it or end it. The
 * content is built asynchronously and the promise is handed to `showOngoing` along with the
 * permissions granted for camera and microphone. The effect ties all this to the presence of
 * `info`, so the caller controls the notification by passing or withholding it.
 */
import { useEffect } from "react";

import type { VideoConsultationInfo } from "@/model/videoConsultation";
import { notificationIDs } from "@/services/consultations/videoCalls";
import { escapeHtml } from "@/services/texts/escapeHtml";
import { notifications } from "@platform/notifications";
import type { LocalNotification } from "@platform/notifications/types";
import { requestPermission } from "@platform/permissions";

import { endCallAction } from "../call/endCall";
import { showOngoing } from "../call/showOngoing";
import type { CallPermissions } from "../useVideoConsultationPermissions";

/** All that returning to the call and ending it need. The room's token has no place in a notification. */
type OngoingCallNotificationData = Record<
  "appointmentId" | "doctorName" | "doctorPicture" | "doctorNameInitials",
  string
> & { type: "ongoing_video_call" };

const CHANNEL = { id: "video_consultation_ongoing", name: "Video Consultation", sound: "default" };

async function ongoingNotification(appointmentId: string, info: VideoConsultationInfo): Promise<LocalNotification> {
  // Every field has to be a string, so missing details become empty strings.
  const data: OngoingCallNotificationData = {
    type: "ongoing_video_call",
    appointmentId,
    doctorName: info.doctor_name ?? "",
    doctorPicture: info.doctor_picture ?? "",
    doctorNameInitials: info.doctor_name_initials ?? "",
  };
  // Asked before the channel is made and awaited, but the answer is not read: a refusal alone does
  // not stop the notification from being built.
  await requestPermission("notifications");
  // The name is escaped because it becomes part of the body's text. `||` also replaces an empty
  // name with "Doctor", while `data` above keeps it empty.
  return {
    id: notificationIDs.ONGOING_VIDEO_CALL,
    channelId: await notifications.createChannel(CHANNEL),
    title: "Your video call",
    body: `Ongoing consultation with ${escapeHtml(info.doctor_name || "Doctor")}`,
    data,
    category: "call",
    importance: "high",
    ongoing: true,
    autoCancel: false,
    pressAction: { id: "default" },
    actions: [endCallAction("End Call")],
  };
}

/** Shows the ongoing-call notification for as long as there is an `info`. */
export function useVideoConsultationNotification(
  appointmentId: string,
  info: VideoConsultationInfo | undefined,
  { permissionStatus }: CallPermissions,
) {
  const video = permissionStatus?.camera === "granted";
  const audio = permissionStatus?.microphone === "granted";

  // What `showOngoing` returns becomes the effect's cleanup, so it runs on unmount, when `info`
  // goes, and before a new one is shown. Granting the camera during the call is such a change, as
  // `video` goes from false to true. Without an `info` nothing is shown and there is nothing to
  // clean up.
  useEffect(
    () => info && showOngoing(ongoingNotification(appointmentId, info), { video, audio }),
    [appointmentId, info, video, audio],
  );
}
