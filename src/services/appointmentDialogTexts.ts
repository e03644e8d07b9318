/**
 * Holds the titles and messages of four dialogs: cancelling a paid appointment, sharing a call
 * link, sharing a medical record and leaving the video consultation. Each title belongs with the
 * text below it. They are fixed strings with no placeholders, so the wording has to fit every
 * case.
 */
export const CANCELLED_PAID_APPOINTMENT_TITLE = "Are you sure you want to cancel?";
export const CANCELLED_PAID_APPOINTMENT_MESSAGE = "It will take a few days for the amount to be refunded.";

export const SHARE_LINK_WARNING_TITLE = "Warning";
export const SHARE_LINK_WARNING_DESCRIPTION =
  "Only one person can join the video call with the doctor so please share the link with caution and only if needed to join from another person's phone.";

export const SHARE_MEDICAL_RECORD_TITLE = "Share record?";
/**
 * "doctor(s)" covers one or several, as no count is filled in.
 */
export const SHARE_MEDICAL_RECORD_MESSAGE =
  "You have already shared similar records with your doctor(s), do you want to share this record too?";

export const GO_BACK_FROM_WEBVIEW_TITLE = "Are you sure?";
export const GO_BACK_FROM_WEBVIEW_DESCRIPTION = "You are about to leave the video consultation screen!";
