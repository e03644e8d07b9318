import { failureText } from "@/api/core/failures";
import { type PageUpload, uploadMedicalRecordAttachment } from "@/api/medicalRecords";
import { currentUser } from "@/state/store";
import { showAlert } from "@platform/alerts";
import type { LocalFile } from "@platform/files/types";
import { log } from "@platform/log";

import { whileUploading } from "../files/whileUploading";

const RETRIES = 5;

interface Batch extends Pick<PageUpload, "medicalRecordId" | "reportDate" | "token" | "retries"> {
  pages: readonly { file: LocalFile; attachmentOrder: number }[];
  onPageUploaded?: () => void;
}

export const numbered = <File>(files: readonly File[]) =>
  files.map((file, attachmentOrder) => ({ file, attachmentOrder }));

/** Sends a record's pages side by side. Once every one has settled, gives those that did not arrive. */
export async function uploadPages({ pages, onPageUploaded, ...record }: Batch) {
  const outcomes = await Promise.all(
    pages.map((page) =>
      uploadMedicalRecordAttachment({ ...record, ...page }).then(
        () => {
          onPageUploaded?.();
          return undefined;
        },
        (failure: unknown) => ({ ...page, failure }),
      ),
    ),
  );
  return outcomes.filter((lost) => lost !== undefined);
}

/** The patient may hold no other copy, so pages that are lost after their screen has gone are offered again. */
export const offerAgain = (words: { title: string; message: string }, retry: () => void) =>
  showAlert({
    ...words,
    buttons: [
      { text: "Discard", style: "destructive" },
      { text: "Try again", onPress: retry },
    ],
  });

interface BackgroundBatch extends Batch {
  /** Told at the start and at the end of each try. */
  onBusy: (isBusy: boolean) => void;
}

/** Uploads after the screen that asked has gone. */
export async function uploadAttachments(batch: BackgroundBatch) {
  const { onBusy, ...upload } = batch;
  onBusy(true);
  const lost = await whileUploading("Uploading records...", () => uploadPages({ retries: RETRIES, ...upload }));
  onBusy(false);
  for (const { failure } of lost) log.error(`Error: ${failureText(failure)}%`);
  if (lost.length === 0 || currentUser().token !== batch.token) return;

  const message = `${lost.length === 1 ? "1 page" : `${lost.length} pages`} of your medical record could not be uploaded.`;
  offerAgain({ title: "Upload failed", message }, () => void uploadAttachments({ ...batch, pages: lost }));
}
