import BlobUtil from "react-native-blob-util";

import { phone } from "@test/phone";

import { downloadToCache, saveToDownloads } from ".";

const url = "https://files.example/receipt.pdf";

test("an error reply is not kept as the file", async () => {
  phone.downloadStatus = 404;

  await expect(saveToDownloads({ url, name: "r.pdf", mime: "application/pdf" })).rejects.toThrow("(HTTP 404)");
  expect(BlobUtil.fs.unlink).toHaveBeenCalledWith("/Download/r.pdf");
  expect(BlobUtil.MediaCollection.copyToMediaStore).not.toHaveBeenCalled();
});

test("a file's name cannot lead out of its folder", async () => {
  expect(await downloadToCache({ url, name: "../My report (1).pdf" })).toBe("/cache/.._My_report__1_.pdf");
});
