import type { ServerId } from "@/model/flags";

export const notificationIDs = {
  INCOMING_CALL_NOTIFICATION_ID: "incoming_call_notification_id",
  /** Shared by both call screens, so that only one such notification ever shows. */
  ONGOING_VIDEO_CALL: "ongoing_video_call",
  SETTING_UP_CALL: "setting-up-call-permission",
  DOWNLOADED_DOC_IMAGE_ID: "medical-record-image-notification-id",
  DOWNLOADED_DOC_PDF_ID: "medical-record-pdf-notification-id",
  SCAN_SUCCESS: "scan-success",
};

export const notificationActionIds = {
  ACCEPT_INCOMING_CALL: "accept-incoming-call",
  DECLINE_INCOMING_CALL: "decline-incoming-call",
  END_ONGOING_CALL: "end-ongoing-call",
};

/** On the app-wide event bus, with the appointment's id: the patient answers an instant call, most likely the awaited one. */
export const CALL_ACCEPTED = "CALL_ACCEPTED";

/** On the same bus, with the id, too: a doctor has taken an instant call, and rings. */
export const INSTANT_CALL_TAKEN = "INSTANT_CALL_TAKEN";

/** What the rest of the app has to know of a call. */
export interface CallState {
  appointmentId?: ServerId;
  /** What it needs could not be loaded. */
  isLost?: boolean;
}

export type RoomRef = { current: (CallState & { disconnect(): void }) | null };

/** The running video consultation, in the app's room or on a meeting page. */
export const videoRef: RoomRef = { current: null };

/** The running classic call. */
export const twilioVideo: RoomRef = { current: null };

/** There is one call at a time, of either kind. */
export const runningCall = () => [videoRef, twilioVideo].find(({ current }) => current && !current.isLost)?.current;

export const isCallRunning = () => Boolean(runningCall());
