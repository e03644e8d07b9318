import { fileExists, openFile } from "@platform/files";
import { log } from "@platform/log";

/** Hands a download to the phone's own viewer. The file may have been deleted since, and no app may take it. */
const openerOf = (mime: string, failed: string) => async (path: string) => {
  try {
    if (!path) log.warn("No file path provided");
    else if (await fileExists(path)) await openFile(path, mime);
    else log.warn("File does not exist:", path);
  } catch (error) {
    log.error(failed, error);
  }
};

export const openPdfFile = openerOf("application/pdf", "Error opening PDF:");
export const openImageFile = openerOf("image/*", "Error opening Image:");
