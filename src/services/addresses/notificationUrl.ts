import { HV_BASE_URL_VERSION_FIVE } from "@/api/core/bases";
import type { PushNotificationData } from "@/model/push";

import { PROD_URL } from "../constants";

const CLAIMS = `${HV_BASE_URL_VERSION_FIVE}claims`;

/** A claim's addresses are always built here, on the configured back end: they are loaded with the user's token. */
export function claimDetailsParams(claim_id = "") {
  const query = `?id=${encodeURIComponent(claim_id)}`;
  return { claim_id, URL: `${CLAIMS}/${query}`, attachmentUrl: `${CLAIMS}/attachments${query}` };
}

const siteLink = (...segments: string[]) => PROD_URL + segments.map(encodeURIComponent).join("/");

/** The link that opens the screen a push message points at; nothing for the types that have none. */
export function getNotificationUrl(data: PushNotificationData | null | undefined) {
  if (!data) return null;
  switch (data.type) {
    case "Video_consultation":
      return data.video_consultation_link;
    case "Feedback":
      return data.appointmentId
        ? siteLink("feedback", data.appointmentId)
        : siteLink("f", "appointment_feedback", data.apptHash ?? "");
    case "claimDetail": {
      const claim = claimDetailsParams(data.claim_id);
      return siteLink("claims", claim.claim_id, claim.URL, claim.attachmentUrl);
    }
    default:
      return undefined;
  }
}
