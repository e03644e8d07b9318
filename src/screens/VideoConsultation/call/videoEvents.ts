/*
 * Sends what happens in a video call to the server, as events tagged with the caller's token and
 * appointment. Camera switches go out at once, while network levels pass through a filter that
 * remembers the last one reported. Sending is never awaited, so a slow server doesn't hold up the
 * call.
 */
import type { Token } from "@/api/core/headers";
import { type VideoEventData, sendVideoEventToServer } from "@/api/videoConsultation";
import type { ServerId } from "@/model/flags";
import { log } from "@platform/log";
import { networkName } from "@platform/reachability";

/** Whose call an event belongs to. */
export type Caller = { token: Token; appointmentId: ServerId | undefined };

const QUIET_MS = 30_000;

function logVideoEvent(
  name: string,
  { token, appointmentId }: Caller,
  details: Omit<VideoEventData, "appointment_id" | "user_type">,
) {
  log.debug("[VC-EVENT]", name);
  void sendVideoEventToServer(name, token, { appointment_id: appointmentId, user_type: "Patient", ...details });
}

export function logCamera(caller: Caller, isOn: boolean, occasion: "" | " on rejoin" = "") {
  const message = `Video call ${isOn ? "enabled" : "disabled"}${occasion}`;
  logVideoEvent(isOn ? "VC_VIDEO_UNMUTED" : "VC_VIDEO_MUTED", caller, { message });
}

/** Reports changes of either side's level, at most one in 30 seconds. The others are dropped. */
export function createNetworkLog() {
  // Lives as long as the returned function, so a new log starts from null and reports its first
  // level at once.
  let last: { level: number; at: number } | undefined;

  return async (caller: Caller, level: number) => {
    if (last && (last.level === level || Date.now() - last.at < QUIET_MS)) return;
    const message = `Participant network level[${last?.level ?? null} -> ${level}]`;
    // Set before the await: a second call made during the network lookup is then already measured
    // against this level.
    last = { level, at: Date.now() };
    const network = await networkName().catch(() => "unknown");
    logVideoEvent("VC_LP_NETWORK_CHANGE", caller, { message, level: String(level), network, rtt: "" });
  };
}
