/*
 * Posts the notification that tells of a finished download. It waits for the permission request to
 * be answered, then creates the channel, and only then displays, since the display call needs the
 * channel's id. The answer to the request is not looked at here, and a failure at any step rejects
 * to the caller.
 */
import { notifications } from "@platform/notifications";
import type { NotificationChannel } from "@platform/notifications/types";
import { requestPermission } from "@platform/permissions";

import { notificationIDs } from "../consultations/videoCalls";
import { generateAutoTitle } from "./attachments";
import type { FileKind } from "./fileKind";

const { DOWNLOADED_DOC_IMAGE_ID, DOWNLOADED_DOC_PDF_ID } = notificationIDs;

export type DownloadChannel = Pick<NotificationChannel, "name" | "sound">;

/** There is one notification for PDFs and one for pictures: each download replaces the last of its kind. */
export async function announceDownload(pathToSave: string, { ext, isPdf }: FileKind, channel: DownloadChannel) {
  // Part of the channel's id as well as of the data, so PDFs and pictures have separate channels,
  // such as `medical-record-pdf`.
  const type = isPdf ? "pdf" : "image";
  await requestPermission("notifications");
  await notifications.display({
    id: isPdf ? DOWNLOADED_DOC_PDF_ID : DOWNLOADED_DOC_IMAGE_ID,
    channelId: await notifications.createChannel({ id: `medical-record-${type}`, ...channel }),
    title: generateAutoTitle(isPdf ? "PDF" : "Image", ext),
    body: "Downloaded Successfully",
    sound: channel.sound,
    category: "message",
    pressAction: { id: "default" },
    data: isPdf ? { pathToSave, type } : { payload: { pathToSave, type } },
  });
}
