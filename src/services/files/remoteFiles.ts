import { downloadToCache, saveToDownloads } from "@platform/files";
import { log } from "@platform/log";
import { shareFile } from "@platform/sharing";

import { announceDownload } from "./downloadNotification";
import type { FileKind } from "./fileKind";

export interface RemoteFile {
  url: string;
  kind: FileKind;
  /** The saved file is named by this and the time. */
  prefix: string;
}

const downloadOf = ({ url, kind, prefix }: RemoteFile) => ({ url, name: `${prefix}_${Date.now()}.${kind.ext}` });

/** Saves to Downloads and posts a notification. The file counts as saved even if that cannot be shown. */
export async function saveRemoteFile(file: RemoteFile, channelName: string) {
  const path = await saveToDownloads({ ...downloadOf(file), mime: file.kind.mime });
  await announceDownload(path, file.kind, channelName).catch((failure) =>
    log.error("Error displaying notification:", failure),
  );
}

/** Resolves when the share sheet has closed, whether or not anything was shared. */
export async function shareRemoteFile(file: RemoteFile, subject: string) {
  await shareFile({ path: await downloadToCache(downloadOf(file)), mime: file.kind.mime, subject });
}
