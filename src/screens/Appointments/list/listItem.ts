/*
 * Turns a record of the bookings service into the flat item that a card draws, so that fallbacks
 * and formats are settled before rendering. The item's type is derived from what
 * recordToAppointment returns, and a field added there reaches the card's props too.
 */
import { readAmount } from "@/model/amount";
import type { BookingRecord } from "@/model/bookingRecord";
import { pkrCommaSeparatedCurrency } from "@/services/texts/price";

import { formatScheduledDate, formatValidTill, isVideoBooking, paymentLabel, toBool } from "../shared/bookingFields";
import { getListStatusColor } from "../shared/statusColors";

/**
 * "0" is a truthy text, hence the comparison as a number. "Rs. 1,500" gives NaN, which is not 0,
 * and is kept.
 */
const amountOrNone = (amount: BookingRecord["paid_amount"]) => (amount && Number(amount) !== 0 ? String(amount) : "");

const formatBookingPrice = (price: string) => (/\d/.test(price) ? pkrCommaSeparatedCurrency(readAmount(price)) : price);

const getStatusLine = ({ status, status_color }: BookingRecord) => ({
  label: status || "Scheduled",
  color: status_color || getListStatusColor(status),
});

function buildPaymentTag({ paid_from, is_paid, booking_type }: BookingRecord) {
  const tag = paymentLabel(paid_from);
  // An order names its way of paying from the start, also when the gateway was left.
  if (booking_type?.endsWith("_ORDER") && is_paid !== undefined) return { tag, paid: toBool(is_paid) };
  // "Paid at clinic" matches by its first word, "Online" only as the whole tag. Outside orders
  // such a tag counts as paid even when the flag says no.
  return { tag, paid: toBool(is_paid) || /^(paid\b|(online|card|wallet)$)/i.test(tag) };
}

/** A booking as its card shows it. */
export function recordToAppointment(record: BookingRecord) {
  const type = record.booking_type || "APPOINTMENT";
  const start = record.scheduled_time ?? record.booking_date;
  // Left empty, this makes the price below fall back to the total.
  const paidAmount = toBool(record.is_paid) ? amountOrNone(record.paid_amount) : "";
  const isOrder = ["LAB_ORDER", "MEDICINE_ORDER", "SURGERY"].includes(type);

  return {
    /** Ids are unique only within a kind. */
    key: `${type}-${record.id}`,
    AppoId: String(record.id),
    type,
    title: record.title?.trim() || "Doctor",
    subtitle: record.subtitle,
    picture: record.thumbnail,
    date: type === "LAB_ORDER" ? formatValidTill(record.valid_till, start) : formatScheduledDate(start),
    isVideo: isVideoBooking(record),
    clinic: isOrder ? undefined : record.location_name,
    status: getStatusLine(record),
    price: formatBookingPrice(paidAmount || amountOrNone(record.total_price)),
    payment: buildPaymentTag(record),
  };
}

export type AppointmentListItem = ReturnType<typeof recordToAppointment>;

/**
 * The first item with a key stays, and the order is kept.
 */
export const dedupeById = (items: AppointmentListItem[]) =>
  items.filter((item, index) => items.findIndex(({ key }) => key === item.key) === index);
