/*
 * Turns a dismissal, a press or an action button on one of the app's notifications into its
 * effect. onEvent picks the handler by event type, and the handler then goes by notification id,
 * data type or action id. Where a screen should open, the handlers navigate if the navigator is
 * ready and otherwise open a link, which can start the app. Values in the notification data are
 * untyped, so they pass through plainWord, textOf or pathIn before they reach a route or a file.
 */
import { AppState } from "react-native";

import { isReadyRef, navigate, openDestination, replaceCall, returnToCall } from "@/navigation/NavigationService";
import { classicFeedback, endVideoCallUtility } from "@/screens/VideoConsultation/call/endCall";
import { acceptCall, declineCall, openConsultationLink } from "@/screens/VideoConsultation/incoming/answerCall";
import { claimDetailsParams } from "@/services/addresses/notificationUrl";
import { plainWord } from "@/services/addresses/plainWord";
import { APP_SCHEME_ADDRESS } from "@/services/addresses/siteAddresses";
import {
  isCallRunning,
  notificationActionIds,
  notificationIDs,
  twilioVideo,
  videoRef,
} from "@/services/consultations/videoCalls";
import { openImageFile, openPdfFile } from "@/services/files/openDownload";
import { CallModule } from "@platform/callServices";
import { openLink } from "@platform/links";
import { log } from "@platform/log";
import type { NotificationData, NotificationEvent, ShownNotification } from "@platform/notifications/types";

const { INCOMING_CALL_NOTIFICATION_ID, ONGOING_VIDEO_CALL, SETTING_UP_CALL } = notificationIDs;
const { DOWNLOADED_DOC_IMAGE_ID, DOWNLOADED_DOC_PDF_ID } = notificationIDs;

/** Lets the call's screen take the room down before it is removed. */
const FEEDBACK_DELAY_MS = 100;

const textOf = (value: unknown) => (typeof value === "string" ? value : "");

/**
 * Gives an empty path for a missing file, a non-object or a pathToSave that is not a string, so
 * callers need no check of their own.
 */
const pathIn = (file: unknown) =>
  typeof file === "object" && file && "pathToSave" in file ? textOf(file.pathToSave) : "";

/** A call that is swiped away goes on ringing for as long as it would have. */
async function handleDismissedEvents({ notification: { id, data }, timeoutAfter = 0, showAgain }: NotificationEvent) {
  if (id === SETTING_UP_CALL) CallModule.stopPermissionActivity();
  if (id !== INCOMING_CALL_NOTIFICATION_ID && id !== ONGOING_VIDEO_CALL) return;
  // A missing createdAt counts as 0, which makes the age the whole time since 1970 and keeps the
  // notification away. Without timeoutAfter the limit is 0 and a past createdAt has the same
  // result.
  if (Date.now() - Number(data?.createdAt ?? 0) < timeoutAfter) await showAgain();
  else log.debug("Notification timed out → not re-displaying");
}

async function openOngoingCall({ appointmentId }: NotificationData) {
  const id = plainWord(appointmentId);
  // The running call is checked first, so a press during a call returns to it even if the data
  // names no appointment. Navigation needs both a ready navigator and an id; failing either, the
  // plain app link is opened.
  if (isCallRunning()) returnToCall();
  else if (isReadyRef.current && id) navigate("VideoConsultation", { appointmentId: id });
  else await openLink(APP_SCHEME_ADDRESS);
}

async function openClaim({ claim_id }: NotificationData) {
  const id = plainWord(claim_id);
  // With the navigator ready, the claim screen opens even for an empty id. The link needs an id in
  // its path, so without one it falls back to the app's plain address. Claim 8 gives a path of
  // /claims/8/-/-.
  if (isReadyRef.current) navigate("ClaimDetails", claimDetailsParams(id));
  else await openLink(id ? `${APP_SCHEME_ADDRESS}/claims/${encodeURIComponent(id)}/-/-` : APP_SCHEME_ADDRESS);
}

async function openScannedDish(data: NotificationData) {
  const dishId = plainWord(data.dishId);
  // An empty id stays undefined because Number would turn it into 0, a real-looking dish. With
  // initial set to false, React Navigation keeps the stack's first screen beneath Nutrients, so
  // going back has somewhere to lead.
  const params = { screen: "Nutrients", params: { dishId: dishId ? Number(dishId) : undefined }, initial: false };
  if (isReadyRef.current) openDestination({ name: "DurAdez", params });
  else await openLink(dishId ? `vyofit://meal_detail_screen/${encodeURIComponent(dishId)}` : APP_SCHEME_ADDRESS);
}

/**
 * The notification id is tested before data.type, so a download or an ongoing call is recognised
 * whatever type its data carries. The image's path lies one level deeper, in data.payload, than
 * the PDF's. A press that matches no branch does nothing.
 */
async function handlePressEvent({ id, data = {} }: ShownNotification) {
  if (id === DOWNLOADED_DOC_IMAGE_ID) await openImageFile(pathIn(data.payload));
  else if (id === DOWNLOADED_DOC_PDF_ID) await openPdfFile(pathIn(data));
  else if (id === ONGOING_VIDEO_CALL) await openOngoingCall(data);
  else if (data.type === "claimDetail") await openClaim(data);
  else if (data.type === "SCAN_SUCCESS") await openScannedDish(data);
}

async function endClassicCall({ info, appointmentId }: NotificationData) {
  // The appointment_id inside info wins over the appointmentId beside it, which is used only when
  // the first is null or undefined.
  const call: { appointment_id?: unknown; userType?: unknown } = typeof info === "object" ? info : {};
  await endVideoCallUtility(twilioVideo);
  replaceCall(classicFeedback(call.userType, { appointmentId: plainWord(call.appointment_id ?? appointmentId) }));
}

async function endOngoingCall(data: NotificationData) {
  // The data's type tells which room to end: this type goes with videoRef, anything else with
  // twilioVideo and the classic feedback screen.
  if (data.type !== ONGOING_VIDEO_CALL) return endClassicCall(data);

  await endVideoCallUtility(videoRef);
  const appointmentId = plainWord(data.appointmentId);
  const consultationInfo = {
    appointment_id: appointmentId,
    doctor_name: textOf(data.doctorName),
    doctor_picture: textOf(data.doctorPicture),
    doctor_name_initials: textOf(data.doctorNameInitials),
  };
  // Without an appointment id the room is still ended, but no feedback screen follows. The event
  // counts as handled before the timer fires.
  const feedback = { name: "VideoConsultationFeedback", params: { appointmentId, consultationInfo } };
  if (appointmentId) setTimeout(() => replaceCall(feedback), FEEDBACK_DELAY_MS);
}

/** Only a link brings the app to the front, or waits for it to start. */
async function openAcceptedCall(appointmentId: string) {
  // Being ready is not enough: a navigator in a background app would change screens out of sight.
  if (isReadyRef.current && AppState.currentState !== "background") navigate("VideoConsultation", { appointmentId });
  else await openConsultationLink(appointmentId);
}

async function handleActionPressEvent(actionId: string | undefined, { data = {} }: ShownNotification) {
  if (!actionId) log.warn("No pressAction provided");
  else if (actionId === notificationActionIds.ACCEPT_INCOMING_CALL)
    await acceptCall(data, "ACCEPT_INCOMING_CALL", openAcceptedCall);
  else if (actionId === notificationActionIds.DECLINE_INCOMING_CALL) await declineCall(data);
  else if (actionId === notificationActionIds.END_ONGOING_CALL) await endOngoingCall(data);
  else log.warn("Unknown action ID:", actionId);
}

/** Handles what the user does with a notification that the app posted, in the foreground and the background alike. */
export async function onEvent(event: NotificationEvent) {
  const { type, actionId, notification } = event;
  log.debug("Notification event:", type, notification.id, actionId);
  // The foreground listener does not wait for this promise, so a failure has to be caught here or
  // it would become an unhandled rejection.
  try {
    if (type === "dismissed") await handleDismissedEvents(event);
    else if (type === "press") await handlePressEvent(notification);
    else if (type === "action") await handleActionPressEvent(actionId, notification);
  } catch (error) {
    log.error("Error handling notification event:", error);
  }
}
