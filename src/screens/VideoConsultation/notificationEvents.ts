/*
 * Routes a user's action on a notification to what it should do: answer or silence a call, open a
 * downloaded file, or show a claim. `onEvent` is the entry point and looks at action buttons
 * before plain presses. Errors from the awaited steps end in the log and are not passed to the
 * caller.
 */
import { AppState } from "react-native";

import { isReadyRef, navigate } from "@/navigation/NavigationService";
import { claimDetailsParams } from "@/services/addresses/notificationUrl";
import { plainWord } from "@/services/addresses/plainWord";
import { APP_SCHEME_ADDRESS } from "@/services/addresses/siteAddresses";
import { notificationActionIds, notificationIDs } from "@/services/consultations/videoCalls";
import { isDownloadNotification, openDownloadedFile } from "@/services/files/downloadNotification";
import { openLink } from "@platform/links";
import { log } from "@platform/log";
import { notifications } from "@platform/notifications";
import type { NotificationData, NotificationEvent } from "@platform/notifications/types";

const stopRinging = () => notifications.cancel(notificationIDs.INCOMING_CALL_NOTIFICATION_ID);

/**
 * The ringing stops even when no usable id is found. The id comes from the first of the three
 * fields that is neither null nor undefined.
 */
async function acceptCall(data: NotificationData) {
  await stopRinging();
  const appointmentId = plainWord(data.appointment_id ?? data.appointmentId ?? data.appt_id);
  if (!appointmentId) return;
  // Navigating directly needs a ready navigator and an app that is not in the background;
  // otherwise the link is used.
  if (isReadyRef.current && AppState.currentState !== "background") navigate("VideoConsultation", { appointmentId });
  // Only a link brings the app to the front.
  else await openLink(`${APP_SCHEME_ADDRESS}/vc/${encodeURIComponent(appointmentId)}`);
}

/** Handles what the user does with a notification that the app posted, in the foreground and the background alike. */
export async function onEvent({ type, actionId, notification: { id, data = {} } }: NotificationEvent) {
  try {
    if (actionId === notificationActionIds.ACCEPT_INCOMING_CALL) await acceptCall(data);
    else if (actionId === notificationActionIds.DECLINE_INCOMING_CALL) await stopRinging();
    else if (type === "press" && isDownloadNotification(id)) await openDownloadedFile(data);
    else if (type === "press" && data.type === "claimDetail")
      navigate("ClaimDetails", claimDetailsParams(plainWord(data.claim_id)));
  } catch (error) {
    log.error("Error handling notification event:", error);
  }
}
