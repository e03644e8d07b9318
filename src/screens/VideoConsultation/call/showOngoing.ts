import { AppState } from "react-native";

import { log } from "@platform/log";
import { notifications } from "@platform/notifications";
import { claimForegroundService, type ServiceClaim } from "@platform/notifications/foregroundService";
import type { LocalNotification } from "@platform/notifications/types";

import { cancelOngoingNotification } from "./endCall";
import type { Media } from "./roomState";

/** Both call screens post under one id, and the newer notification has the say. */
let newest: Promise<LocalNotification> | undefined;

/** What Android takes from an app that is left, unless a service goes on using it. Only an app in front may start one. */
function usesOf({ video, audio }: Media) {
  if (AppState.currentState === "background") return [];
  return [...(video ? ["camera" as const] : []), ...(audio ? ["microphone" as const] : [])];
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
    const foregroundServiceTypes = usesOf(allowed);
    if (foregroundServiceTypes.length > 0) service = claimForegroundService();
    const asService = service?.isFirst && { asForegroundService: true, foregroundServiceTypes };
    await notifications.display({ ...notification, ...asService });
    if (service && !service.isFirst) await notifications.extendForegroundService(foregroundServiceTypes);
    // Posting waits for the doctor's picture, so the call may have ended meanwhile.
    if (!isWanted && newest === building) await cancelOngoingNotification();
  }

  const shown = show().catch((error: unknown) => log.error("Error showing foreground notification:", error));

  return () => {
    isWanted = false;
    void cancelOngoingNotification();
    // Were it stopped before it has started, the service would stay for good.
    void shown.then(() => service?.release());
  };
}
