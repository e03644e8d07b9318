import { log } from "@platform/log";
import { notifications } from "@platform/notifications";
import { claimForegroundService } from "@platform/notifications/foregroundService";
import type { LocalNotification, NotificationChannel } from "@platform/notifications/types";

const NOTIFICATION_TYPES = { SCAN_SUCCESS: "SCAN_SUCCESS" } as const;
const RESULT_ID = "scan-success";

const SCAN_CHANNEL = { id: "food-scan", name: "Food Scan" };
const DEFAULT_CHANNEL = { id: "default", name: "Default Channel" };

/** The host reads this when the notice is pressed, and opens the dish. */
type ScanNotificationData = { type: typeof NOTIFICATION_TYPES.SCAN_SUCCESS; dishId?: string };

const createFitNotificationChannel = (channel: NotificationChannel) =>
  notifications.createChannel({ ...channel, importance: "high", sound: "default" });

/** A notice is a courtesy: a scan goes on whether or not the phone shows it. */
async function post(channel: NotificationChannel, notice: Omit<LocalNotification, "channelId">) {
  try {
    const channelId = await createFitNotificationChannel(channel);
    await notifications.display({ ...notice, channelId, importance: "high", color: "blue", colorized: true });
  } catch (failure) {
    log.warn("Could not show the meal scan's notice", failure);
  }
}

let runningScans = 0;

/** Keeps the app alive while the user is elsewhere, and gives what ends that. Scans that overlap share one notice. */
export async function startForegroundServiceNotification() {
  const id = "foreground-service";
  const service = claimForegroundService();
  runningScans += 1;
  await post(SCAN_CHANNEL, {
    id,
    title: "Scanning your meal...",
    body: "We'll notify you in a few seconds.",
    ongoing: true,
    autoCancel: false,
    ...(service.isFirst && { asForegroundService: true, foregroundServiceTypes: ["dataSync"] }),
  });
  return async () => {
    runningScans -= 1;
    await service.release();
    if (runningScans === 0) await notifications.cancel(id).catch(log.warn);
  };
}

/** It tells of a failure too, which so replaces an earlier result. */
export function displaySuccessNotification({
  title = "Meal scan results are available ✅",
  body = "Tap to view calories, macros, and ingredients.",
  dishId,
}: {
  title?: string;
  body?: string;
  dishId?: number;
}) {
  const data: ScanNotificationData = {
    type: NOTIFICATION_TYPES.SCAN_SUCCESS,
    ...(dishId && { dishId: String(dishId) }),
  };
  return post(DEFAULT_CHANNEL, { id: RESULT_ID, title, body, data, sound: "default", pressAction: { id: "default" } });
}

export const withdrawResultNotification = () => notifications.cancel(RESULT_ID).catch(log.warn);
