/*
 * Saves or shares a receipt given by its URL. Both actions run through `withReceipt`, which works
 * out the file kind, logs the outcome and turns a failure into a toast.
 */
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { extensionOf, fileKindOf } from "@/services/files/fileKind";
import { saveRemoteFile, shareRemoteFile, type RemoteFile } from "@/services/files/remoteFiles";
import { DownloadError } from "@platform/files/types";
import { log } from "@platform/log";

/**
 * Goes by the text of the URL alone, before anything is downloaded.
 */
export const resolveReceiptMeta = (url: string) => fileKindOf(extensionOf(url));

/** A failure is shown to the user and then passed on. */
async function withReceipt(url: string, failureText: string, handle: (file: RemoteFile) => Promise<void>) {
  log.debug("[Receipt] started");
  try {
    await handle({ url, kind: resolveReceiptMeta(url), prefix: "receipt" });
    log.debug("[Receipt] done");
  } catch (failure) {
    log.warn("[Receipt] failed", failure);
    // `failure` may be anything thrown, so its class is checked before its status is read.
    const isMissing = failure instanceof DownloadError && failure.status === 404;
    HVBaseComponent.renderErrorToast(isMissing ? "Receipt is not available yet" : failureText);
    // The returned promise rejects even though the user has been told, so callers must handle it.
    throw failure;
  }
}

export const downloadReceipt = (url: string) =>
  withReceipt(url, "Could not download the file", async (file) => {
    // Awaited, so the success toast appears only once the file is saved.
    await saveRemoteFile(file, { name: "Receipt Downloads" });
    HVBaseComponent.renderSuccessToast(`${file.kind.isPdf ? "PDF" : "Image"} saved successfully`);
  });

/**
 * Shows no toast on success, unlike a download.
 */
export const shareReceipt = (url: string) =>
  withReceipt(url, "Could not share the file", (file) => shareRemoteFile(file, "Share receipt"));
