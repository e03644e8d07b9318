/*
 * Checks how a booking record becomes a card's texts: price, payment tag, status, validity and
 * date. Most cases go through recordToAppointment with only the fields that matter to them.
 */
import { Colors } from "@/components/tokens/Colors";
import type { BookingRecord } from "@/model/bookingRecord";
import { inTimeZone } from "@test/timeZone";

import { formatScheduledDate, formatValidTill } from "../shared/bookingFields";
import { dedupeById, recordToAppointment } from "./listItem";

const itemOf = (fields: Partial<BookingRecord>) => recordToAppointment({ id: 1, ...fields });

// The paid amount counts only when the booking is flagged as paid and the amount is not zero,
// given as a number or as text. "Free" has no digit and stays as it is.
test.each<[Partial<BookingRecord>, string]>([
  [{ total_price: "Rs. 1,500" }, "Rs. 1,500"],
  [{ is_paid: "TRUE", paid_amount: 1200, total_price: 1500 }, "Rs. 1,200"],
  [{ is_paid: "0", paid_amount: 1200, total_price: 1500 }, "Rs. 1,500"],
  [{ is_paid: 1, paid_amount: "0", total_price: 1500 }, "Rs. 1,500"],
  [{ total_price: "Free" }, "Free"],
  [{ total_price: 0 }, ""],
])("the price of %j reads %j", (fields, price) => {
  expect(itemOf(fields).price).toBe(price);
});

// With no flag the tag decides alone. "Unpaid" contains "paid", but not at its start.
test.each([
  ["ONLINE", "Online", true],
  ["paid at clinic", "Paid at clinic", true],
  ["cash", "Cash", false],
  ["Unpaid", "Unpaid", false],
])("an unflagged booking paid from %s is tagged %s", (paid_from, tag, paid) => {
  expect(itemOf({ paid_from }).payment).toEqual({ tag, paid });
});

test("the server's colour comes before the status's own", () => {
  expect(itemOf({ status: "Rescheduled" }).status.color).toBe(Colors.content.success.emphasis);
  expect(itemOf({ status: "Rescheduled", status_color: "red" }).status.color).toBe("red");
  expect(itemOf({}).status).toEqual({ label: "Scheduled", color: Colors.content.gray.default });
});

// A record without a kind counts as an APPOINTMENT, so the third item has the first one's key,
// APPOINTMENT-1, and is dropped. The title shows that the earlier one stays.
test("an id repeats only within its kind", () => {
  const [visit, labOrder] = [itemOf({ title: "First" }), itemOf({ booking_type: "LAB_ORDER" })];
  expect(dedupeById([visit, labOrder, itemOf({ booking_type: "APPOINTMENT" })])).toEqual([visit, labOrder]);
});

test.each([
  [{ text: "Valid till {date}", date: "30 Sep" }, "Valid till 30 Sep"],
  [{ text: "Valid till {date}" }, ""],
  [{ date: "30 Sep" }, "Booking valid till 30 Sep"],
  ["next week", "Booking valid till next week"],
  [null, "Booking valid till 01 Aug 2025"],
])("the validity %j reads %j", (validTill, line) => {
  expect(formatValidTill(validTill, "2025-08-01 10:00:00")).toBe(line);
});

// By its tag alone "Online" would count as paid, but an order's own flag goes first.
test("an order whose online payment was left is not tagged as paid", () => {
  const order = recordToAppointment({ id: 1, booking_type: "LAB_ORDER", paid_from: "ONLINE", is_paid: false });
  expect(order.payment).toEqual({ tag: "Online", paid: false });
});

describe("in a country that changes its clocks", () => {
  inTimeZone("Europe/London");
  afterEach(() => jest.useRealTimers());

  // In January the present offset is 0 and July's is 60 minutes, so 09:00 becomes 10:00. In July
  // it is the other way round, and 11:00 in November becomes 10:00. A text without a time is not
  // shifted.
  test.each([
    ["2026-01-10", "2026-07-10 09:00:00", "Fri, 10 Jul 2026, 10:00 am"],
    ["2026-07-10", "2026-11-10 11:00:00", "Tue, 10 Nov 2026, 10:00 am"],
    ["2026-07-10", "2026-07-11 11:00:00", "Sat, 11 Jul 2026, 11:00 am"],
    ["2026-07-10", "2026-11-10", "Tue, 10 Nov 2026, 12:00 am"],
  ])("on %s, %s by the present offset reads %s", (today, text, shown) => {
    // The shift depends on today's offset, so the clock has to be fixed before formatting.
    jest.useFakeTimers({ now: new Date(today) });
    expect(formatScheduledDate(text)).toBe(shown);
  });
});
