/*
 * Turns an appointment's bill into the payment fields and discount offer that the app shows,
 * without changing the bill. One source of payment is chosen by paidFrom, and its result is the
 * key for the label. The status looks at the appointment's state before the bill, while amounts
 * come from what is outstanding or already paid.
 */
import type { DiscountInfo, PaymentDetails } from "@/model/payment";

import { stateOf, type Appointment } from "../appointments/appointment";
import { isPaid, outstanding, paidByPatient, type Bill } from "./bill";
import { rupees } from "./money";

/**
 * A zero fee divides by 1 instead of 0. For a fee of 2000, 150 off is 7.5 and rounds to 8.
 */
const percentOf = (amount: number, { fee }: Bill) => Math.round((amount * 100) / (fee || 1));

/** The price: what was paid ahead, else the whole fee. */
export const priceOf = (bill: Bill) => bill.fee - bill.paid.discount;

/** What paying online now would cost. */
export const dueOnline = (bill: Bill) => Math.max(outstanding(bill) - bill.offer, 0);

/**
 * The first match wins, so a bill paid partly from the wallet and partly online counts as ONLINE.
 */
export function paidFrom(bill: Bill) {
  if (bill.paid.online > 0) return "ONLINE";
  if (bill.paid.fromWallet > 0) return "WALLET";
  // Cover alone is not enough: until the bill is paid, it falls through to its method.
  if (bill.cover !== "none" && isPaid(bill)) return "INSURANCE";
  return bill.method === "CASH" ? "CASH" : "UNPAID";
}

const PAYMENT_TYPES: Record<ReturnType<typeof paidFrom>, string> = {
  ONLINE: "Paid Online",
  WALLET: "Paid from Wallet",
  INSURANCE: "Covered by Health Plan",
  CASH: "Pay Cash at Clinic",
  UNPAID: "Payment Pending",
};

function paymentStatus(appointment: Appointment) {
  // Tested before the bill, so a tentative appointment reads as pending whatever its method.
  if (stateOf(appointment) === "tentative") return "Tentative(Payment Pending)";
  return paidByPatient(appointment.bill) > 0 ? "Paid Online" : PAYMENT_TYPES[paidFrom(appointment.bill)];
}

export function paymentDetails(appointment: Appointment): Required<PaymentDetails> {
  const { bill } = appointment;
  const left = outstanding(bill);
  return {
    payment_status: paymentStatus(appointment),
    payment_type: PAYMENT_TYPES[paidFrom(bill)],
    payment_amount_str: bill.cover === "free" ? "FREE" : rupees(left || paidByPatient(bill) || priceOf(bill)),
    is_partial_payment: left > 0 && left < bill.fee ? "1" : "0",
    consultation_fee: bill.fee,
    discount: bill.paid.discount,
    discount_percentage: percentOf(bill.paid.discount, bill),
    paid_from_heliva_wallet: bill.paid.fromWallet,
    online_payment_by_you: bill.paid.online,
    total_paid: paidByPatient(bill),
    balance: left,
    remaining: left,
  };
}

export const discountInfo = (bill: Bill): DiscountInfo | undefined =>
  bill.offer > 0
    ? {
        discount: bill.offer,
        discount_percentage: percentOf(bill.offer, bill),
        fee_after_discount: bill.fee - bill.offer,
      }
    : undefined;
