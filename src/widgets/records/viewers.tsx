/*
 * Builds the content of a picture viewer and of a PDF viewer, and makes a component of each.
 * `viewerOf` takes a function from parameters to content and returns a component that works as a
 * screen or as a modal. The two forms differ in where the parameters come from and in what closing
 * does, while the content is the same.
 */
import { labReceiptUrl } from "@/api/medicalRecords";
import { GoBack, type ScreenContext } from "@/navigation/NavigationHelpers";
import { getFormattedDate } from "@/services/dates/format";
import type { DateInput } from "@/services/dates/readDate";
import { getExtensionFromContentType, getExtensionPDfFromContentType } from "@/services/files/attachments";
import { extensionOf, fileKindOf, pictureKindOf } from "@/services/files/fileKind";

import { FileViewer, FileViewerModal, type FileViewerProps } from "../files/FileViewer";
import { DOWNLOAD_CHANNEL, type RecordPage, SHARE_SUBJECT, recordFile } from "./recordFile";

interface AboutRecord {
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

/**
 * `onClose` is left out because `viewerOf` adds it, differently for a modal and for a route.
 */
type Content = Omit<FileViewerProps, "onClose">;

const TEXTS = { channel: DOWNLOAD_CHANNEL, subject: SHARE_SUBJECT };

/**
 * Keeps the pages marked as images, possibly none. The subtitle joins what there is of title and
 * date, so a lone title has no bullet after it.
 */
const picturesContent = ({ imagesArray, title, recordDate, info }: PicturesParams): Content => ({
  files: imagesArray
    .filter(({ file_type }) => file_type === "IMAGE")
    .map((page) => ({
      ...recordFile(page),
      // This goes by the content type, while `sharedKind` goes by the extension in the
      // attachment's name, so the two can differ for one page.
      kindFor: (contentType) => fileKindOf(getExtensionFromContentType(contentType)),
      sharedKind: pictureKindOf(extensionOf(page.attachment_name)),
      prefix: "image",
    })),
  heading: { title: info?.patient_name, subtitle: [title, getFormattedDate(recordDate)].filter(Boolean).join(" • ") },
  texts: { ...TEXTS, channel: { name: DOWNLOAD_CHANNEL.name }, saved: "Image Save Successfully" },
});

function pdfContent({ pdfSource, receiptId, type }: PdfParams): Content {
  // An empty `pdfSource` falls through to the receipt. With neither, `files` is empty.
  const url = pdfSource || (receiptId && labReceiptUrl(receiptId));
  const prefix = type === "lab" ? "labReceipt" : "medicalRecord";
  const kind = fileKindOf("pdf");
  // Keeps the other fields of the PDF kind and replaces the extension with one taken from the
  // content type.
  const kindFor = (contentType: string) => ({ ...kind, ext: getExtensionPDfFromContentType(contentType) });
  return {
    files: url ? [{ url, kind, kindFor, prefix, separator: "", keepsCopy: true }] : [],
    texts: { ...TEXTS, saved: "Saved SuccesFully", notShared: "File not ready, please try again" },
  };
}

/**
 * `asModal` tells the two forms apart for the compiler: with `true` the parameters are props of
 * their own and `closeModalPressed` is required, without it they come in `route.params`.
 */
type AsModal<Input> = Input & { asModal: true; closeModalPressed: () => void };
type AsRoute<Input> = ScreenContext & { asModal?: false; route: { params: Input } };

/** A viewer is a route, or with `asModal` a layer over a call, which must not be left. */
const viewerOf = <Input,>(contentOf: (input: Input) => Content) =>
  function Viewer(props: AsModal<Input> | AsRoute<Input>) {
    return props.asModal ? (
      <FileViewerModal {...contentOf(props)} onClose={props.closeModalPressed} />
    ) : (
      <FileViewer {...contentOf(props.route.params)} onClose={() => GoBack(props)} />
    );
  };

/**
 * The components are made once, as the module loads. Made during a render, they would be new types
 * each time, and React would mount the viewer afresh.
 */
export const MedicalRecordImages = viewerOf(picturesContent);
export const PdfSource = viewerOf(pdfContent);
