/*
 * Hands a held picture to the browser as a download, and reports it to the sandbox.
 */
import { element } from "../browser/dom.web";
import { heldFile } from "../browser/heldFiles.web";
import { report } from "../sandbox/device";
import type { SaveToGallery } from "./types";

export const saveToGallery: SaveToGallery = async (uri) => {
  // Takes what follows the last slash, or the whole address if it has none.
  const name = uri.slice(uri.lastIndexOf("/") + 1);
  element("a", { href: URL.createObjectURL(heldFile(uri)), download: name }).click();
  report({ downloads: [{ url: uri, name }] });
};
