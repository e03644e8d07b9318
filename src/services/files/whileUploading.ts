/*
 * Keeps an ongoing notification up while transfers run, and has them counted as under way. The
 * service is claimed before the notification is shown, since the claim tells whether this one is
 * to run as the foreground service.
 */
import { log } from "@platform/log";
import { notifications } from "@platform/notifications";
import { claimForegroundService } from "@platform/notifications/foregroundService";

import { countAsUnderWay } from "./uploadsUnderWay";

async function announce(title: string, asForegroundService: boolean) {
  return notifications.display({
    channelId: await notifications.createChannel({ id: "uploads", name: "Uploads", importance: "low" }),
    title,
    ongoing: true,
    pressAction: { id: "default" },
    ...(asForegroundService && { asForegroundService, foregroundServiceTypes: ["dataSync"] }),
  });
}

/** Runs transfers under a notification, so that Android lets them go on while the app is in the background. */
export async function whileUploading<Result>(title: string, transfers: () => Promise<Result>) {
  const service = claimForegroundService();
  // A notification that cannot be shown is logged, and the transfers start without it.
  const id = await announce(title, service.isFirst).catch(log.warn);
  try {
    return await countAsUnderWay(transfers());
  } finally {
    // Reached when the transfers fail, too.
    await service.release();
    if (id) await notifications.cancel(id).catch(log.warn);
  }
}
