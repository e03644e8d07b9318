import { Image } from "expo-image";
import { PermissionsAndroid, Platform } from "react-native";
import BlobUtil from "react-native-blob-util";

import { log } from "../log";
import { safeFileName } from "./safeFileName";
import { type Download, DownloadError, type Files, type LocalFile } from "./types";

declare global {
  interface FormData {
    /** React Native streams a file that is given by its address. */
    append(name: string, value: LocalFile): void;
  }
}

const { CacheDir, DocumentDir } = BlobUtil.fs.dirs;

/** Other apps can read the phone's external folders before Android 11, but not this one. */
const SAVED = `${DocumentDir}/saved`;
/** What the PDF view, the pickers, the camera and sharing leave in the cache. */
const LEFT_IN_CACHE = /^(Camera|DocumentPicker|ImageManipulator|ImagePicker)$|\.(pdf|png|jpe?g|webp|gif)(\.tmp)?$/;

const unlink = (path: string) => BlobUtil.fs.unlink(path).catch(() => undefined);

async function download({ url, name }: Download, folder: string) {
  const path = `${folder}/${safeFileName(name)}`;
  try {
    const { status } = (await BlobUtil.config({ path }).fetch("GET", url)).info();
    if (status !== 200) throw new DownloadError(status);
    return path;
  } catch (failure) {
    // An error page, or half a file, has been written in the file's place.
    await unlink(path);
    throw failure;
  }
}

/** Before Android 10 the Downloads folder is plain shared storage, which takes a permission. */
async function allowWritingDownloads() {
  const isSharedStorage = Number(Platform.Version) < 29;
  if (!isSharedStorage) return;
  const answer = await PermissionsAndroid.request("android.permission.WRITE_EXTERNAL_STORAGE");
  if (answer !== "granted") throw new Error("The storage permission was not given.");
}

const copyToDownloads = (path: string, name: string, mimeType: string) =>
  BlobUtil.MediaCollection.copyToMediaStore({ name: safeFileName(name), parentFolder: "", mimeType }, "Download", path);

const scan = (path: string, mime: string, failed: string) =>
  BlobUtil.fs.scanFile([{ path, mime }]).catch((failure: unknown) => log.error(failed, failure));

async function publishPicture(path: string, name: string, mime: string) {
  try {
    await allowWritingDownloads();
    await copyToDownloads(path, name, mime);
  } catch (failure) {
    log.error("Error copying to media store:", failure);
    await scan(path, mime, "Error scanning image file:");
  }
}

export const {
  saveToDownloads,
  saveToDocuments,
  downloadToCache,
  contentTypeOf,
  discardFile,
  discardAllFiles,
  fileExists,
  openFile,
  appendFile,
}: Files = {
  async saveToDownloads(file) {
    await allowWritingDownloads();
    const path = await download(file, SAVED);
    await copyToDownloads(path, file.name, file.mime);
    return path;
  },
  async saveToDocuments(file) {
    const path = await download(file, SAVED);
    if (file.mime === "application/pdf") await scan(path, file.mime, "Error scanning PDF file:");
    else await publishPicture(path, file.name, file.mime);
    return path;
  },
  downloadToCache: (file) => download(file, CacheDir),
  async contentTypeOf(url) {
    const headers: Record<string, string> = (await BlobUtil.fetch("GET", url)).info().headers;
    return Object.entries(headers).find(([name]) => name.toLowerCase() === "content-type")?.[1] ?? "";
  },
  discardFile: unlink,
  async discardAllFiles() {
    const cached = await BlobUtil.fs.ls(CacheDir).catch(() => []);
    const left = cached.filter((name) => LEFT_IN_CACHE.test(name)).map((name) => `${CacheDir}/${name}`);
    // The library keeps each picture that it has shown, those of records included.
    const pictures = Image.clearDiskCache().catch(() => undefined);
    await Promise.all([pictures, ...[SAVED, ...left].map(unlink)]);
  },
  fileExists: (path) => BlobUtil.fs.exists(path),
  openFile: async (path, mime) => {
    await BlobUtil.android.actionViewIntent(path, mime);
  },
  appendFile: (form, field, { uri, name, type }) => form.append(field, { uri, name, type }),
};
