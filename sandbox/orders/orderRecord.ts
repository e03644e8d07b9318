/*
 * Turns a stored order into the record that the orders service returns. Fields common to both
 * kinds are filled in by orderRecord, which then spreads in either the lab or the medicine fields
 * by the order's kind. Lab orders with a voucher get the discount fields on top. Nothing is stored
 * here: status, expiry and sums are worked out from the order at each call.
 */
import type { OrderAttachment, OrderRecord } from "@/model/order";

import { Call } from "../core/call";
import { inPakistan, serverTime } from "../core/time";
import { type StoredFile, fileUrl } from "../files/storedFiles";
import { receiptUrl } from "../payments/addresses";
import { validTill } from "./bookingView";
import {
  type Order,
  type VoucherOrder,
  hasVoucher,
  isExpired,
  isOpen,
  onlineShareOf,
  pictureUrl,
  subtotalOf,
  totalOf,
} from "./order";

// An order as the orders service shows it.

const ANSWERS = {
  unanswered: { is_claimed: -1, claim_text: { text: "Have you used this discount?" } },
  used: { is_claimed: 1, claim_text: { text: "You have used this discount" } },
  unused: { is_claimed: 0, claim_text: { text: "You did not use this discount" } },
};

/**
 * A claim wins over a denial, and with neither the question is still open. An empty code spreads
 * nothing, which leaves out both discount texts.
 */
function voucherFields(order: VoucherOrder): Partial<OrderRecord> {
  const { code, percent, claimed, denied } = order.voucher;
  const unclaimed = denied ? ANSWERS.unused : ANSWERS.unanswered;
  return {
    ...(claimed ? ANSWERS.used : unclaimed),
    discount_code: code,
    discount_pc: percent,
    ...(code && { discount_code_text: { text: "Show this code at the lab" }, discount_text: `${percent}% off` }),
    is_expired: isExpired(order),
    valid_till: validTill(order, inPakistan),
  };
}

/**
 * The type depends on whether tests were chosen. The count comes from a short table: no tests give
 * the empty text, one gives "1 Test", and three fall off its end and give "3 Tests".
 */
const labFields = (origin: string, order: Order): Partial<OrderRecord> => ({
  type: order.lines.length > 0 ? "LAB_CART" : "LAB_PRESCRIPTION",
  booking_id: order.id,
  lab_name: order.provider,
  profile_image_url: pictureUrl(order, origin),
  tests_count: ["", "1 Test"][order.lines.length] ?? `${order.lines.length} Tests`,
  ...(hasVoucher(order) && voucherFields(order)),
});

const medicineFields = (origin: string, order: Order): Partial<OrderRecord> => ({
  type: order.lines.length > 0 ? "MEDICINE_CART" : "MEDICINE_PRESCRIPTION",
  pharmacy: { name: order.provider, image_url: pictureUrl(order, origin) },
  delivery_charges: order.deliveryCharge ?? 0,
});

/**
 * The order of the checks matters: a rejection wins even after the due date. An open order without
 * lines was placed without chosen items and counts as received, not confirmed.
 */
function serviceStatus(order: Order) {
  if (order.rejected) return "REJECTED";
  if (!isOpen(order)) return "COMPLETED";
  return order.lines.length > 0 ? "CONFIRMED" : "RECEIVED";
}

export function attachmentOf(origin: string, file: StoredFile): OrderAttachment {
  const url = fileUrl(origin, file);
  return { url, mime_type: file.type, extension: url.split(".").at(-1) };
}

/**
 * A line without a list price counts at its price in both sums. Lines of 1600 (listed at 2000) and
 * 1400 give 3400 before and 3000 after the discount; if a plan prepaid 3000, paid_amount is 0.
 * Every kind but LAB_ORDER takes the medicine fields, so surgeries must be kept out by the caller.
 */
export const orderRecord = ({ origin }: Call, order: Order): OrderRecord => ({
  id: order.id,
  status: serviceStatus(order),
  name: order.patientName,
  booked_at: serverTime(order.placedAt),
  address: order.address,
  city_name: order.city ?? "Lahore",
  items: order.lines.map(({ name, quantity, price, listPrice = price }) => ({
    product_name: name,
    product_price: listPrice,
    product_discounted_price: price,
    quantity,
  })),
  attachments: (order.prescriptions ?? []).map((file) => attachmentOf(origin, file)),
  order_price: order.lines.reduce((sum, { quantity, price, listPrice = price }) => sum + listPrice * quantity, 0),
  order_discounted_price: subtotalOf(order),
  order_total_price: totalOf(order),
  is_paid: Number(order.paidOnline),
  paid_amount: order.paidOnline ? onlineShareOf(order) : 0,
  wallet_payment: order.paidOnline ? (order.prepaid?.amount ?? 0) : 0,
  cashless: order.prepaid?.from === "plan",
  receipt_link: receiptUrl(origin, order.key, order.paidOnline ? "pdf" : undefined),
  ...(order.kind === "LAB_ORDER" ? labFields : medicineFields)(origin, order),
});
