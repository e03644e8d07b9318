import { log } from "@platform/log";
import { notifications } from "@platform/notifications";
import type { LocalNotification } from "@platform/notifications/types";

import { cancelOngoingNotification } from "./endCall";

/** Shows an ongoing-call notification once it is built, and gives what takes it away, or keeps it from showing late. */
export function showOngoing(building: Promise<LocalNotification>) {
  let isWanted = true;
  let isService = false;

  async function show() {
    const notification = await building;
    if (!isWanted) return;
    isService = notification.asForegroundService === true;
    await notifications.display(notification);
  }

  show().catch((error: unknown) => log.error("Error showing foreground notification:", error));

  return () => {
    isWanted = false;
    void cancelOngoingNotification();
    // Otherwise the service may be an upload's.
    if (isService) notifications.stopForegroundService().catch(log.warn);
  };
}
