/*
 * Carries out the user's answer to an incoming call. Both answers silence the ringing first, then
 * update the stored call, and close the full-screen window at the end. Accepting also opens the
 * consultation through a deep link, or through another opener that the caller passes in.
 */
import { DeviceEventEmitter } from "react-native";

import { APP_SCHEME_ADDRESS } from "@/services/addresses/siteAddresses";
import { appointmentIdOfCall, closeCall, noteAnswer, rememberCall } from "@/services/consultations/currentCall";
import { stopRinging } from "@/services/consultations/ringing";
import { CALL_ACCEPTED } from "@/services/consultations/videoCalls";
import { CallModule } from "@platform/callServices";
import { openLink } from "@platform/links";
import { log } from "@platform/log";
import type { NotificationData } from "@platform/notifications/types";

export async function openConsultationLink(appointmentId: string) {
  // Encoding keeps the id within one path segment: "a/b" becomes "a%2Fb".
  const link = `${APP_SCHEME_ADDRESS}/vc/${encodeURIComponent(appointmentId)}`;
  log.debug("Opening deep link:", link);
  // A failure to open the link is logged and goes no further, so this function still resolves.
  await openLink(link).then(
    () => log.debug("Successfully opened deep link:", link),
    (error: unknown) => log.error("Error opening deep link:", error),
  );
}

// Neither answer rejects, and both close the call's window whatever else fails.

export async function acceptCall(
  data: NotificationData,
  source: "ACCEPT_CALL" | "ACCEPT_INCOMING_CALL",
  open = openConsultationLink,
) {
  try {
    await stopRinging();
    // The call is stored before the link opens, so the screen behind the link can find it.
    await rememberCall(data, { acceptedAt: Date.now() });
    const appointmentId = appointmentIdOfCall(data);
    if (appointmentId && data.type === "instant_call_patient") DeviceEventEmitter.emit(CALL_ACCEPTED, appointmentId);
    if (appointmentId) await open(appointmentId);
    else log.warn(`${source}: No appointment ID found in notification data`);
  } catch (error) {
    log.error("Error accepting incoming call:", error);
  }
  CallModule.finishFullScreenActivity();
}

/** The back end is not told. */
export async function declineCall(data: NotificationData) {
  try {
    await stopRinging();
    // `rejectCall` runs only after both writes have succeeded.
    await Promise.all([closeCall(), noteAnswer(appointmentIdOfCall(data), "declined")]);
    CallModule.rejectCall();
  } catch (error) {
    log.error("Error declining incoming call:", error);
    // The first attempt to silence the ringing may be what failed, so it is tried once more.
    await stopRinging().catch((again: unknown) => log.error("Error canceling notification:", again));
  }
  CallModule.finishFullScreenActivity();
}
