/*
 * Passes links to the system, for contact and for sharing. Failures are logged at debug level and
 * do not reach the caller as exceptions.
 */
import type { ServerId } from "@/model/flags";
import { WEB_ADDRESS } from "@/services/addresses/siteAddresses";
import { openLink } from "@platform/links";
import { log } from "@platform/log";
import { shareLink } from "@platform/sharing";

export function openContactLink(uri: string | undefined) {
  if (uri) openLink(uri).catch((error: unknown) => log.debug("Could not open the contact link:", error));
}

/** Shares the address that opens a doctor's profile. Gives whether the share sheet opened. */
export async function shareProfile(doctorId: ServerId, texts: { title: string; message?: string }) {
  // Encoding keeps the id within one path segment: "a/b" becomes "a%2Fb".
  const url = `${WEB_ADDRESS}/dr/${encodeURIComponent(doctorId)}`;
  try {
    // `url` comes after the spread, so `texts` cannot replace it.
    await shareLink({ ...texts, url, subject: "Share referral link" });
    return true;
  } catch (error) {
    log.debug("Could not share the profile:", error);
    return false;
  }
}
