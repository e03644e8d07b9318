import { MEGABYTE } from "../constants";

type ContentType = string | null | undefined;

const DOCUMENT_EXTENSIONS = new Map([
  ["application/msword", "doc"],
  ["application/vnd.openxmlformats-officedocument.wordprocessingml.document", "docx"],
]);

/** A picture's extension. */
export const getExtensionFromContentType = (type: ContentType) => (type === "image/png" ? "png" : "jpg");

/** A document's extension. */
export const getExtensionPDfFromContentType = (type: ContentType) => DOCUMENT_EXTENSIONS.get(type ?? "") ?? "pdf";

/** A name for a file that came without one. */
export const generateAutoTitle = (prefix: string, extension: string) =>
  `${prefix}_${Date.now()}_${Math.floor(Math.random() * 1000)}.${extension}`;

/** A file of unknown size passes. */
export const isValidAttachment = (bytes: number | null | undefined, limitInMegabytes: number) =>
  (bytes ?? 0) <= limitInMegabytes * MEGABYTE;
