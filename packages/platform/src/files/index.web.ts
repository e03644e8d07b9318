/*
 * Keeps downloaded files in the page's memory under paths that look like a phone's. Callers pass
 * these paths back to open, upload or release a file. Downloads and opened files are also reported
 * to the sandbox.
 */
import { element } from "../browser/dom.web";
import { heldFile, holdFile, isHeld, releaseFile } from "../browser/heldFiles.web";
import { reachable } from "../browser/reachable.web";
import { report } from "../sandbox/device";
import { safeFileName } from "./safeFileName";
import { type Download, DownloadError, type Files } from "./types";

async function download({ url, name }: Download, folder: string) {
  const reply = await fetch(reachable(url));
  // Fetch does not reject on an error status, so without this check an error page would be held as
  // the file.
  if (reply.status !== 200) throw new DownloadError(reply.status);
  return holdFile(await reply.blob(), `${folder}/${safeFileName(name)}`);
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
  async saveToDownloads({ url, name }) {
    const path = await download({ url, name }, "/Download");
    // The browser saves a file when a link with a download name is clicked. The blob's address
    // makes it save the held copy without another request.
    element("a", { href: URL.createObjectURL(heldFile(path)), download: name }).click();
    report({ downloads: [{ url, name }] });
    return path;
  },
  // A page has no folder of its own that outlasts it.
  saveToDocuments: (file): Promise<string> => saveToDownloads(file),
  downloadToCache: (file) => download(file, "/cache"),
  contentTypeOf: async (url) => (await fetch(reachable(url))).headers.get("Content-Type") ?? "",
  discardFile: async (path) => releaseFile(path),
  // They go with the page.
  discardAllFiles: async () => undefined,
  fileExists: async (path) => isHeld(path),
  async openFile(path, mime) {
    // A tab needs one type of picture to be named, and then reads any.
    const type = mime === "image/*" ? "image/png" : mime;
    // Wrapping the held blob in a new one changes its type and leaves the content as it is.
    window.open(URL.createObjectURL(new Blob([heldFile(path)], { type })), "_blank", "noopener");
    report({ opened: [`file://${path}`] });
  },
  // The blob brings its own type, so only the name is added.
  appendFile: (form, field, { uri, name }) => form.append(field, heldFile(uri), name),
};
