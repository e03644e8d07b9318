/*
 * Picks the link for a push message by its type. Video consultations bring their own, while the
 * others are built from ids on the site's address.
 */
import { HV_BASE_URL_VERSION_FIVE } from "@/api/core/bases";
import type { PushNotificationData } from "@/model/push";

import { PROD_URL } from "./constants";

const CLAIMS = `${HV_BASE_URL_VERSION_FIVE}claims`;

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
      const id = data.claim_id ?? "";
      // The id is encoded here for the inner address, which `siteLink` then encodes whole. Its
      // slashes and question mark thus stay within one segment: `/?id=7` becomes `%2F%3Fid%3D7`.
      const query = `?id=${encodeURIComponent(id)}`;
      return siteLink("claims", id, `${CLAIMS}/${query}`, `${CLAIMS}/attachments${query}`);
    }
    default:
      return undefined;
  }
}
