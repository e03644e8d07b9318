export const notificationIDs = {
  INCOMING_CALL_NOTIFICATION_ID: "incoming_call_notification_id",
  DOWNLOADED_DOC_IMAGE_ID: "medical-record-image-notification-id",
  DOWNLOADED_DOC_PDF_ID: "medical-record-pdf-notification-id",
};

export const notificationActionIds = {
  ACCEPT_INCOMING_CALL: "accept-incoming-call",
  DECLINE_INCOMING_CALL: "decline-incoming-call",
};

/** On the app-wide event bus: a doctor has taken the instant call that the user is waiting for. */
export const CALL_ACCEPTED = "CALL_ACCEPTED";

type RoomRef = { current: object | null };

/** The room of the running video consultation. */
export const videoRef: RoomRef = { current: null };

/** The room of the running classic call. */
export const twilioVideo: RoomRef = { current: null };
