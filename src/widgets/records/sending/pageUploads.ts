import { failureText, mayHaveArrived } from "@/api/core/failures";
import { type PageUpload, uploadMedicalRecordAttachment } from "@/api/medicalRecords";
import type { UserRecord } from "@/model/user";
import { inSession } from "@/services/account/inSession";
import { whileUploading } from "@/services/files/whileUploading";
import { pause } from "@foundation/timing/pause";
import type { LocalFile } from "@platform/files/types";
import { log } from "@platform/log";

import { offerAgain } from "./offerAgain";
import { withoutArrived } from "./withoutArrived";

const RETRIES = 5;
const FIRST_PAUSE_MS = 500;

interface Page {
  file: LocalFile;
  attachmentOrder: number;
}

interface Batch extends Pick<PageUpload, "medicalRecordId" | "reportDate"> {
  user: UserRecord;
  pages: readonly Page[];
  /** How often pages whose transfer broke off, or that the server failed on, are tried again. */
  retries?: number;
  /** The file of every transfer that has stored a page, or may have. Further tries for the same record go on with the list. */
  transfers?: LocalFile[];
  onPageUploaded?: () => void;
}

export const numbered = <File>(files: readonly File[]) =>
  files.map((file, attachmentOrder) => ({ file, attachmentOrder }));

/** Sends a record's pages side by side, and gives those that did not arrive. None is sent again if its first copy did. */
export async function uploadPages({ user, pages, retries = 0, transfers = [], onPageUploaded, ...facts }: Batch) {
  const record = { ...facts, user, transfers };

  async function send(page: Page) {
    let isSent = false;
    const onSent = () => void (isSent = true);
    try {
      await inSession(user, (token) => uploadMedicalRecordAttachment({ ...facts, ...page, token, onSent }));
    } catch (failure) {
      if (isSent && mayHaveArrived(failure)) transfers.push(page.file);
      return { ...page, failure };
    }
    transfers.push(page.file);
    onPageUploaded?.();
    return undefined;
  }

  async function lookFor<Lost extends Page>(waiting: readonly Lost[]) {
    const missing = await withoutArrived(record, waiting);
    if (missing.length < waiting.length) onPageUploaded?.();
    return missing;
  }

  async function sendMissing(waiting: readonly Page[]) {
    try {
      const outcomes = await Promise.all((await lookFor(waiting)).map(send));
      return outcomes.filter((lost) => lost !== undefined);
    } catch (failure) {
      return waiting.map((page) => ({ ...page, failure }));
    }
  }

  let lost = await sendMissing(pages);
  for (let retry = 0; retry < retries; retry++) {
    const broken = lost.filter(({ failure }) => mayHaveArrived(failure));
    if (broken.length === 0) return lost;
    await pause(FIRST_PAUSE_MS * 2 ** retry);
    lost = [...lost.filter((page) => !broken.includes(page)), ...(await sendMissing(broken))];
  }
  return lookFor(lost).catch(() => lost);
}

interface BackgroundBatch extends Batch {
  /** Told at the start and at the end of each try. */
  onBusy: (isBusy: boolean) => void;
}

/** Uploads after the screen that asked has gone. */
export async function uploadAttachments(batch: BackgroundBatch) {
  const { onBusy, transfers = [], ...upload } = batch;
  onBusy(true);
  const lost = await whileUploading("Uploading records...", () =>
    uploadPages({ retries: RETRIES, transfers, ...upload }),
  );
  onBusy(false);
  for (const { failure } of lost) log.error(`Error: ${failureText(failure)}%`);
  if (lost.length === 0) return;

  const message = `${lost.length === 1 ? "1 page" : `${lost.length} pages`} of your medical record could not be uploaded.`;
  const retry = (user: UserRecord) => void uploadAttachments({ ...batch, user, transfers, pages: lost });
  void offerAgain({ user: batch.user, title: "Upload failed", message, failure: lost[0]?.failure, retry });
}
