/*
 * Checks the rules behind the booking card on plain records, with nothing rendered: status
 * colours, the payment deadline with its countdown text, and the grouping of attachments.
 */
import { Colors } from "@/components/tokens/Colors";
import { formatCountdown } from "@/services/dates/countdown";

import { getBookingStatusColor } from "../shared/statusColors";
import { groupByUploader } from "./attachments";
import { paymentDeadline } from "./bookingRules";

test.each([
  ["Paid", Colors.content.success.emphasis],
  ["Unpaid", Colors.content.accent.emphasis],
  ["Cancelled by doctor", Colors.content.danger.emphasis],
  [undefined, Colors.content.gray.default],
])("the status %s has its colour", (status, color) => {
  expect(getBookingStatusColor(status)).toBe(color);
});

test("only an unpaid video consultation has a deadline", () => {
  const video = { id: 1, is_vc: "1", is_paid: "0", payment_expires_at: "2025-08-01T10:00:00Z" };
  // Date.UTC counts months from 0, so 7 is August.
  expect(paymentDeadline(video)).toBe(Date.UTC(2025, 7, 1, 10));
  // Each change breaks a single condition, which shows that each is enough to remove the deadline.
  for (const change of [{ is_paid: "1" }, { is_vc: "0" }, { payment_expires_at: "soon" }]) {
    expect(paymentDeadline({ ...video, ...change })).toBeUndefined();
  }
  // Minutes do not roll over into hours: 6000 seconds read 100:00.
  expect([90, 6000].map(formatCountdown)).toEqual(["01:30", "100:00"]);
});

test("records are grouped by uploader, and an unknown one counts as the doctor", () => {
  const groups = groupByUploader({
    reports: [
      { url: "lab.pdf", uploaded_by: "LAB" },
      { uploaded_by: "USER" },
      { url: "mine.png", uploaded_by: "USER" },
    ],
    notes: [{ url: "note.png", uploaded_by: "NURSE" }],
    bills: null,
  });
  // The groups keep this order although the lab's file came first. The report without a url is
  // dropped, and null bills count as none.
  expect(groups.map(({ heading, records }) => [heading, ...records.map((record) => record.attachment_name)])).toEqual([
    ["Medical record(s) added by You", "mine.png"],
    ["Prescription(s) added by Doctor", "note.png"],
    ["Lab Report(s) added by Lab", "lab.pdf"],
  ]);
});
