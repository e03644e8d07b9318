import { AppState } from "react-native";

import { log } from "@platform/log";
import { notifications } from "@platform/notifications";
import { claimForegroundService, type ServiceClaim } from "@platform/notifications/foregroundService";
import type { LocalNotification } from "@platform/notifications/types";

import { cancelOngoingNotification } from "./endCall";
import type { Media } from "./roomState";

/** Both call screens post under one id, and the newer notification has the say. */
let newest: Promise<LocalNotification> | undefined;

/** Android takes the camera and the microphone from an app that is left, unless a service goes on using them. */
function claimService({ video, audio }: Media) {
  const uses = [...(video ? ["camera" as const] : []), ...(audio ? ["microphone" as const] : [])];
  // Only an app in front may start such a service.
  if (uses.length === 0 || AppState.currentState === "background") return undefined;
  const claim = claimForegroundService();
  return { claim, options: claim.isFirst ? { asForegroundService: true, foregroundServiceTypes: uses } : undefined };
}

/**
 * Shows an ongoing-call notification once it is built, which keeps what is `allowed` to the call, and gives what takes it
 * away, or keeps it from showing late.
 */
export function showOngoing(building: Promise<LocalNotification>, allowed: Media) {
  newest = building;
  let isWanted = true;
  let service: ServiceClaim | undefined;

  async function show() {
    const notification = await building;
    if (!isWanted) return;
    const claimed = claimService(allowed);
    service = claimed?.claim;
    await notifications.display({ ...notification, ...claimed?.options });
    // Posting waits for the doctor's picture, so the call may have ended meanwhile.
    if (!isWanted && newest === building) await cancelOngoingNotification();
  }

  show().catch((error: unknown) => log.error("Error showing foreground notification:", error));

  return () => {
    isWanted = false;
    void cancelOngoingNotification();
    void service?.release();
    service = undefined;
  };
}
