import { element } from "../browser/dom.web";
import { heldFile, holdFile, releaseFile } from "../browser/heldFiles.web";
import { reachable } from "../browser/reachable.web";
import { report } from "../sandbox/device";
import { safeFileName } from "./safeFileName";
import { type Download, DownloadError, type Files } from "./types";

async function download({ url, name }: Download, folder: string) {
  const reply = await fetch(reachable(url));
  if (reply.status !== 200) throw new DownloadError(reply.status);
  return holdFile(await reply.blob(), `${folder}/${safeFileName(name)}`);
}

export const { saveToDownloads, downloadToCache, contentTypeOf, discardFile, openFile, appendFile }: Files = {
  async saveToDownloads({ url, name }) {
    const path = await download({ url, name }, "/Download");
    element("a", { href: URL.createObjectURL(heldFile(path)), download: name }).click();
    report({ downloads: [{ url, name }] });
    return path;
  },
  downloadToCache: (file) => download(file, "/cache"),
  contentTypeOf: async (url) => (await fetch(reachable(url))).headers.get("Content-Type") ?? "",
  discardFile: async (path) => releaseFile(path),
  async openFile(path, mime) {
    window.open(URL.createObjectURL(new Blob([heldFile(path)], { type: mime })), "_blank", "noopener");
    report({ opened: [`file://${path}`] });
  },
  appendFile: (form, field, { uri, name }) => form.append(field, heldFile(uri), name),
};
