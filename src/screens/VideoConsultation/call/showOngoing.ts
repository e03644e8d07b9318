import { log } from "@platform/log";
import { notifications } from "@platform/notifications";
import { claimForegroundService, type ServiceClaim } from "@platform/notifications/foregroundService";
import type { LocalNotification } from "@platform/notifications/types";

import { cancelOngoingNotification } from "./endCall";

/** Shows an ongoing-call notification once it is built, and gives what takes it away, or keeps it from showing late. */
export function showOngoing(building: Promise<LocalNotification>) {
  let isWanted = true;
  let service: ServiceClaim | undefined;

  async function show() {
    const notification = await building;
    if (!isWanted) return;
    if (notification.asForegroundService) service = claimForegroundService();
    await notifications.display(notification);
  }

  show().catch((error: unknown) => log.error("Error showing foreground notification:", error));

  return () => {
    isWanted = false;
    void cancelOngoingNotification();
    void service?.release();
    service = undefined;
  };
}
