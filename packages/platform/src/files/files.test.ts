import BlobUtil from "react-native-blob-util";

import { phone } from "@test/phone";

import { downloadToCache, saveToDocuments, saveToDownloads } from ".";

const url = "https://files.example/receipt.pdf";

test("an error reply is not kept as the file", async () => {
  phone.downloadStatus = 404;

  await expect(saveToDownloads({ url, name: "r.pdf", mime: "application/pdf" })).rejects.toThrow("(HTTP 404)");
  expect(BlobUtil.fs.unlink).toHaveBeenCalledWith("/Download/r.pdf");
  expect(BlobUtil.MediaCollection.copyToMediaStore).not.toHaveBeenCalled();
});

test("of the app's own documents a PDF is only scanned, and a picture only when it cannot be copied out", async () => {
  const copy = jest.mocked(BlobUtil.MediaCollection.copyToMediaStore);
  await saveToDocuments({ url, name: "a.pdf", mime: "application/pdf" });
  await saveToDocuments({ url, name: "b.png", mime: "image/png" });
  copy.mockRejectedValueOnce(new Error("No room"));
  expect(await saveToDocuments({ url, name: "c.png", mime: "image/png" })).toBe("/files/c.png");

  expect(copy.mock.calls.map(([, , path]) => path)).toEqual(["/files/b.png", "/files/c.png"]);
  const scanned = jest.mocked(BlobUtil.fs.scanFile).mock.calls.map(([[file]]) => file?.path);
  expect(scanned).toEqual(["/files/a.pdf", "/files/c.png"]);
});

test("a file's name cannot lead out of its folder", async () => {
  expect(await downloadToCache({ url, name: "../My report (1).pdf" })).toBe("/cache/.._My_report__1_.pdf");
});
