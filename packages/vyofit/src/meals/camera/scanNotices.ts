import { log } from "@platform/log";
import { notifications } from "@platform/notifications";
import type { LocalNotification, NotificationChannel } from "@platform/notifications/types";

const NOTIFICATION_TYPES = { SCAN_SUCCESS: "SCAN_SUCCESS" };

const SCAN_CHANNEL = { id: "food-scan", name: "Food Scan" };
const DEFAULT_CHANNEL = { id: "default", name: "Default Channel" };

/** A notice is a courtesy: a scan goes on whether or not the phone shows it. */
async function post(channel: NotificationChannel, notice: Omit<LocalNotification, "channelId">) {
  try {
    const channelId = await notifications.createChannel({ ...channel, importance: "high", sound: "default" });
    await notifications.display({ ...notice, channelId, importance: "high", color: "blue", colorized: true });
  } catch (failure) {
    log.warn("Could not show the meal scan's notice", failure);
  }
}

/** Keeps the app alive while the user is elsewhere. */
export const startForegroundServiceNotification = () =>
  post(SCAN_CHANNEL, {
    id: "foreground-service",
    title: "Scanning your meal...",
    body: "We'll notify you in a few seconds.",
    ongoing: true,
    autoCancel: false,
    asForegroundService: true,
    foregroundServiceTypes: ["dataSync"],
  });

export const stopForegroundService = () => notifications.stopForegroundService().catch(log.warn);

/** A failure takes the same id and type, and so replaces an earlier result. */
export const displayResultNotification = (title: string, body: string, dishId?: number) =>
  post(DEFAULT_CHANNEL, {
    id: "scan-success",
    title,
    body,
    data: { type: NOTIFICATION_TYPES.SCAN_SUCCESS, ...(dishId && { dishId: String(dishId) }) },
    sound: "default",
    pressAction: { id: "default" },
  });
