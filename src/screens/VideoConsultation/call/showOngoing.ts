import { log } from "@platform/log";
import { notifications } from "@platform/notifications";
import { claimForegroundService, type ServiceClaim } from "@platform/notifications/foregroundService";
import type { LocalNotification } from "@platform/notifications/types";

import { cancelOngoingNotification } from "./endCall";

/** Both call screens post under one id, and the newer notification has the say. */
let newest: Promise<LocalNotification> | undefined;

/** Shows an ongoing-call notification once it is built, and gives what takes it away, or keeps it from showing late. */
export function showOngoing(building: Promise<LocalNotification>) {
  newest = building;
  let isWanted = true;
  let service: ServiceClaim | undefined;

  async function show() {
    const notification = await building;
    if (!isWanted) return;
    if (notification.asForegroundService) service = claimForegroundService();
    await notifications.display(notification);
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
