/*
 * Turns the parameters of a picture viewer or a PDF viewer into the files, heading and texts that
 * the file viewer takes. Both functions only build data and render nothing. Closing is left to
 * whoever shows the viewer, which is why `Content` omits `onClose`.
 */
import { labReceiptUrl } from "@/api/medicalRecords";
import { getFormattedDate } from "@/services/dates/format";
import type { DateInput } from "@/services/dates/readDate";
import { fileKindOf } from "@/services/files/fileKind";

import type { FileViewerProps } from "../files/FileViewer";
import { type RecordPage, SHARE_SUBJECT, recordFile } from "./recordFile";

export interface AboutRecord {
  /** The type of the record. */
  title?: string;
  recordDate?: DateInput;
  info?: { patient_name?: string } | null;
}

export interface PicturesParams extends AboutRecord {
  imagesArray: RecordPage[];
}

export interface PdfParams extends AboutRecord {
  pdfSource?: string;
  /** Names a lab's receipt, in place of an address. */
  receiptId?: string;
  type?: string;
}

type Content = Omit<FileViewerProps, "onClose">;

const CHANNEL = "Medical Record Downloads";

/**
 * Pages of other types are left out, so the list may be empty. In the subtitle an empty title or
 * date is dropped together with the bullet.
 */
export const picturesContent = ({ imagesArray, title, recordDate, info }: PicturesParams): Content => ({
  files: imagesArray
    .filter(({ file_type }) => file_type === "IMAGE")
    .map((page) => ({ ...recordFile(page), prefix: "image" })),
  heading: { title: info?.patient_name, subtitle: [title, getFormattedDate(recordDate)].filter(Boolean).join(" • ") },
  texts: { channel: CHANNEL, subject: SHARE_SUBJECT, saved: "Image Save Successfully" },
});

export function pdfContent({ pdfSource, receiptId, type }: PdfParams): Content {
  // An address wins over a receipt. An empty `pdfSource` falls through to the receipt, and with
  // neither the viewer gets an empty list of files.
  const url = pdfSource || (receiptId && labReceiptUrl(receiptId));
  return {
    files: url ? [{ url, kind: fileKindOf("pdf"), prefix: type === "lab" ? "labReceipt" : "medicalRecord" }] : [],
    texts: {
      channel: CHANNEL,
      subject: SHARE_SUBJECT,
      saved: "Saved SuccesFully",
      notShared: "File not ready, please try again",
    },
  };
}
