/*
 * Checks the fallbacks for content types that are unknown or null, and that each function keeps
 * the types it knows.
 */
import { getExtensionFromContentType, getExtensionPDfFromContentType } from "./attachments";

test("a picture of unknown type is a JPEG, and such a document a PDF", () => {
  expect(["image/png", "image/heic", null].map(getExtensionFromContentType)).toEqual(["png", "jpg", "jpg"]);
  expect(["application/msword", "text/plain", null].map(getExtensionPDfFromContentType)).toEqual(["doc", "pdf", "pdf"]);
});
