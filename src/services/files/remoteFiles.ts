import { currentUser, isSignedIn } from "@/state/store";
import { contentTypeOf, discardFile, downloadToCache, saveToDocuments, saveToDownloads } from "@platform/files";
import { log } from "@platform/log";
import { shareFile } from "@platform/sharing";

import { type DownloadChannel, announceDownload } from "./downloadNotification";
import type { FileKind } from "./fileKind";

export interface RemoteFile {
  url: string;
  kind: FileKind;
  /** Where the address may mislead: the kind to save the file as, by the type that the server states. */
  kindFor?: (contentType: string) => FileKind;
  /** The kind to share the file as, whatever the server states. */
  sharedKind?: FileKind;
  /** Saves to the app's own folder, from where only a picture goes on to Downloads. */
  staysInApp?: boolean;
  /** The saved file is named by this, `separator` and the time. */
  prefix: string;
  separator?: string;
  /** Has a copy fetched as soon as the file is shown, ready to be shared. */
  keepsCopy?: boolean;
  /** Names the shared copy in place of `prefix`, and has it discarded after sharing. */
  temporaryPrefix?: string;
}

async function downloadOf({ url, prefix, separator = "_", kindFor, ...file }: RemoteFile) {
  const kind = kindFor ? kindFor(await contentTypeOf(url)) : file.kind;
  return { kind, download: { url, name: `${prefix}${separator}${Date.now()}.${kind.ext}` } };
}

let lastCopy: Promise<string> | undefined;
let copies = 0;

/**
 * Replaces the last copy. Each has a number in its name, since the last one may still be loading for a viewer that has closed.
 * The numbers start over with the app, so that new copies overwrite those that earlier runs have left.
 */
export function copyToCache({ url, prefix, kind }: RemoteFile) {
  lastCopy?.then(discardFile, () => undefined);
  copies += 1;
  lastCopy = downloadToCache({ url, name: `${prefix}${copies}.${kind.ext}` });
  return lastCopy;
}

/**
 * Saves the file and posts a notification. The file counts as saved even if that cannot be shown. If its user has signed
 * out meanwhile, the next one is not offered it.
 */
export async function saveRemoteFile(file: RemoteFile, channel: DownloadChannel) {
  const user = currentUser();
  const { kind, download } = await downloadOf(file);
  const save = file.staysInApp ? saveToDocuments : saveToDownloads;
  const path = await save({ ...download, mime: kind.mime });
  if (!isSignedIn(user)) return discardFile(path);
  announceDownload(path, kind, channel).catch((failure) => log.error("Error displaying notification:", failure));
}

/** Resolves when the share sheet has closed, whether or not anything was shared. */
export async function shareRemoteFile(file: RemoteFile, subject: string, { thenDiscard = false } = {}) {
  const shared = file.sharedKind ? { ...file, kind: file.sharedKind, kindFor: undefined } : file;
  const { kind, download } = await downloadOf({ ...shared, prefix: file.temporaryPrefix ?? file.prefix });
  const path = await downloadToCache(download);
  await shareFile({ path, mime: kind.mime, subject });
  if (thenDiscard || file.temporaryPrefix) await discardFile(path);
}
