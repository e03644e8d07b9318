/*
 * Shapes an order into the row of a booking list and into its detail page. Both start from the
 * same summary and add their own amounts, so a field changed there changes in both. Times go
 * through the clock that the caller hands in, and state such as open or expired is asked of the
 * order's own functions.
 */
import type { BookingDetailRecord, BookingRecord } from "@/model/bookingRecord";

import type { Call } from "../core/call";
import { DATE_TIME, type Clock } from "../core/time";
import { receiptUrl } from "../payments/addresses";
import { rupees } from "../payments/money";
import { orderPaymentUrl } from "./gateway";
import { chargesOf, isExpired, isOpen, pictureUrl, statusOf, totalOf, type Order } from "./order";

/**
 * The text keeps {date} as a literal placeholder, and the date travels beside it.
 */
export const validTill = ({ dueAt }: Order, clock: Clock) => ({
  text: "Valid till {date}",
  date: clock(dueAt).format("DD MMM YYYY"),
});

const paidFrom = ({ paidOnline, paysOnline }: Order) => (paidOnline || paysOnline ? "ONLINE" : "CASH");

/**
 * A lab order has a last day of validity where other kinds have a scheduled time, both taken from
 * dueAt.
 */
const summary = ({ origin }: Call, order: Order, clock: Clock) => ({
  id: order.id,
  booking_type: order.kind,
  title: order.title,
  subtitle: order.provider,
  thumbnail: pictureUrl(order, origin),
  booking_date: clock(order.placedAt).format(DATE_TIME),
  ...(order.kind === "LAB_ORDER"
    ? { valid_till: validTill(order, clock) }
    : { scheduled_time: clock(order.dueAt).format(DATE_TIME) }),
  status: statusOf(order),
  is_paid: order.paidOnline,
  is_vc: false,
});

/**
 * The paid amount stays 0 until the order is marked as paid, while the total is always sent.
 */
export const orderRow = (call: Call, order: Order, clock: Clock): BookingRecord => ({
  ...summary(call, order, clock),
  paid_amount: order.paidOnline ? totalOf(order) : 0,
  total_price: totalOf(order),
  paid_from: paidFrom(order),
});

/**
 * An item without a list price shows its price twice. Two pieces listed at 100 and sold at 80 show
 * 200 and 160. The payment button appears while an online order is neither paid nor rejected, and
 * an expired order withholds its discount code.
 */
export const orderBooking = (call: Call, order: Order, clock: Clock): BookingDetailRecord => ({
  ...summary(call, order, clock),
  patient_id: order.patientId,
  patient_name: order.patientName,
  provider_name: order.provider,
  address: order.address,
  notes: order.notes,
  is_home_sample: order.homeSample ?? false,
  ...(order.kind === "MEDICINE_ORDER" && { delivery_date: clock(order.dueAt).format(DATE_TIME) }),
  items: chargesOf(order).map(({ name, quantity, price, listPrice = price }) => ({
    name,
    quantity,
    price: rupees(listPrice * quantity),
    discounted_price: rupees(price * quantity),
  })),
  total: rupees(totalOf(order)),
  paid_amount: rupees(totalOf(order)),
  payment_mode: paidFrom(order),
  ...(order.paysOnline &&
    !order.paidOnline &&
    !order.rejected && { payment_label: "Pay Now", payment_url: orderPaymentUrl(call.origin, order) }),
  receipt_url: receiptUrl(call.origin, order.key, order.paidOnline ? "pdf" : undefined),
  discount_code: isExpired(order) ? undefined : order.voucher?.code,
  is_claimed: order.voucher?.claimed ?? false,
  claimed_text: "You have claimed this discount",
  is_expired: isExpired(order),
  bookable: !isOpen(order),
});
