/*
 * Checks the phone's file functions against a mocked blob library, mostly by which paths were
 * copied, scanned or deleted. The tests cover failed downloads, the fallback for pictures, file
 * names and the final clean-up.
 */
import { Image } from "expo-image";
import BlobUtil from "react-native-blob-util";

import { phone } from "@test/phone";

import { discardAllFiles, downloadToCache, saveToDocuments, saveToDownloads } from ".";

const url = "https://files.example/receipt.pdf";

test("an error reply is not kept as the file", async () => {
  phone.downloadStatus = 404;

  await expect(saveToDownloads({ url, name: "r.pdf", mime: "application/pdf" })).rejects.toThrow("(HTTP 404)");
  // The reply's body has already been written to this path, so it has to be deleted.
  expect(BlobUtil.fs.unlink).toHaveBeenCalledWith("/files/saved/r.pdf");
  expect(BlobUtil.MediaCollection.copyToMediaStore).not.toHaveBeenCalled();
});

test("of the app's own documents a PDF is only scanned, and a picture only when it cannot be copied out", async () => {
  const copy = jest.mocked(BlobUtil.MediaCollection.copyToMediaStore);
  await saveToDocuments({ url, name: "a.pdf", mime: "application/pdf" });
  await saveToDocuments({ url, name: "b.png", mime: "image/png" });
  // Only the next copy fails, which is that of c.png; b.png was copied before.
  copy.mockRejectedValueOnce(new Error("No room"));
  expect(await saveToDocuments({ url, name: "c.png", mime: "image/png" })).toBe("/files/saved/c.png");

  // The path is the third argument of a copy. The failed attempt for c.png is listed too.
  expect(copy.mock.calls.map(([, , path]) => path)).toEqual(["/files/saved/b.png", "/files/saved/c.png"]);
  const scanned = jest.mocked(BlobUtil.fs.scanFile).mock.calls.map(([[file]]) => file?.path);
  expect(scanned).toEqual(["/files/saved/a.pdf", "/files/saved/c.png"]);
});

test("a file's name cannot lead out of its folder", async () => {
  // The slash, the spaces and the brackets each become an underscore, while the dots stay. Without
  // a slash, the two dots are just part of a name.
  expect(await downloadToCache({ url, name: "../My report (1).pdf" })).toBe("/cache/.._My_report__1_.pdf");
});

test("what patients viewed, picked and saved is discarded, and the cache's other content stays", async () => {
  // The first three match a folder name or file ending that the clean-up looks for, and the last
  // two match neither.
  const cached = ["ImagePicker", "0a1b2c.pdf", "record1.jpg", "image_manager_disk_cache", "WebView"];
  jest.mocked(BlobUtil.fs.ls).mockResolvedValueOnce(cached);
  // The whole list of deletions is compared below, so earlier ones must not count.
  jest.mocked(BlobUtil.fs.unlink).mockClear();
  const clearPictures = jest.spyOn(Image, "clearDiskCache");

  await discardAllFiles();
  expect(jest.mocked(BlobUtil.fs.unlink).mock.calls.flat()).toEqual([
    "/files/saved",
    "/cache/ImagePicker",
    "/cache/0a1b2c.pdf",
    "/cache/record1.jpg",
  ]);
  expect(clearPictures).toHaveBeenCalled();
});
