import { log } from "@platform/log";
import { notifications } from "@platform/notifications";

import { twilioVideo, videoRef } from "../consultations/videoCalls";

const NOTIFICATION_ID = "upload";

/** There is one foreground service. A running call holds it, and keeps the app alive as well. */
const isCalling = () => Boolean(videoRef.current ?? twilioVideo.current);

async function announce(title: string) {
  await notifications.display({
    id: NOTIFICATION_ID,
    channelId: await notifications.createChannel({ id: "uploads", name: "Uploads", importance: "low" }),
    title,
    ongoing: true,
    pressAction: { id: "default" },
    ...(!isCalling() && { asForegroundService: true, foregroundServiceTypes: ["dataSync"] }),
  });
}

async function withdraw() {
  if (!isCalling()) await notifications.stopForegroundService();
  await notifications.cancel(NOTIFICATION_ID);
}

let running = 0;

/** Runs transfers under a notification, so that Android lets them go on while the app is in the background. */
export async function whileUploading<Result>(title: string, transfers: () => Promise<Result>) {
  running += 1;
  await announce(title).catch(log.warn);
  try {
    return await transfers();
  } finally {
    running -= 1;
    if (running === 0) await withdraw().catch(log.warn);
  }
}
