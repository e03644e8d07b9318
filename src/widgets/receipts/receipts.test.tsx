/*
 * Runs receipt downloads and shares against a simulated phone, and checks the file kind, the
 * toasts and what is left in the notification tray.
 */
import { act, render, screen } from "@testing-library/react-native";

import { ToastHost } from "@/components/feedback/ToastHost";
import { phone } from "@test/phone";

import { downloadReceipt, resolveReceiptMeta, shareReceipt } from "./receipts";

// The extension is read from the end of the path, whatever its case. A query, a fragment or a
// folder named "a.png" does not count, and a path without an image extension is taken for a PDF.
test.each([
  ["https://files.test/r1.PNG?v=2.pdf", "png", "image/png"],
  ["https://files.test/scan.jpg#top", "jpg", "image/jpeg"],
  ["https://files.test/a.png/receipt", "pdf", "application/pdf"],
  ["https://files.test/receipt.php?name=a.png", "pdf", "application/pdf"],
])("%s is saved as %s", (url, ext, mime) => {
  expect(resolveReceiptMeta(url)).toEqual({ ext, mime, isPdf: ext === "pdf" });
});

test("each kind of download keeps one notification", async () => {
  render(<ToastHost />);
  // The downloads run one after another, so "b.pdf" takes over the notification of "a.pdf": three
  // files leave two entries.
  for (const file of ["a.pdf", "b.pdf", "c.png"]) await act(() => downloadReceipt(`https://files.test/${file}`));

  expect(screen.getByText("Image saved successfully")).toBeTruthy();
  // The data differs in shape by kind: flat for a PDF, inside `payload` for an image.
  expect([...phone.tray.values()].map(({ id, data }) => [id, data])).toEqual([
    ["medical-record-pdf-notification-id", { type: "pdf", pathToSave: expect.stringMatching(/receipt_\d+\.pdf$/) }],
    ["medical-record-image-notification-id", { payload: { type: "image", pathToSave: expect.any(String) } }],
  ]);
});

// A 404 has one text for both actions, while another status gives each action its own.
test.each([
  [404, "Receipt is not available yet", downloadReceipt],
  [404, "Receipt is not available yet", shareReceipt],
  [500, "Could not download the file", downloadReceipt],
  [500, "Could not share the file", shareReceipt],
])("HTTP %i gives %j", async (status, message, handle) => {
  render(<ToastHost />);
  phone.downloadStatus = status;
  await act(() => expect(handle("https://files.test/404.pdf")).rejects.toThrow());

  expect(screen.getByText(message)).toBeTruthy();
  // A failed download must leave neither a notification nor anything shared.
  expect([phone.tray.size, phone.shared.length]).toEqual([0, 0]);
});
