import { readAmount } from "@/model/amount";
import { getBalanceStatus } from "@/model/balanceStatus";
import type { BookingObject, CreateAppointmentResponse } from "@/model/booking";
import { isSet } from "@/model/flags";
import { ONE, ZERO } from "@/services/constants";
import { pkrCommaSeparatedCurrency } from "@/services/texts/price";

export type Booking = Partial<BookingObject>;
export type PaymentOption = "online" | "cash";

/** The booking, and what the user brings to it. */
export interface PaymentTerms {
  booking: Booking;
  insured: boolean;
  walletAmount: number;
  walletSwitch: boolean;
}

const FREE = "FREE";

export const isOnlinePaymentAllowed = (booking: Booking) =>
  booking.prepayment_allowed === "1" || booking.prepayment_required === "1";

export const isCashPaymentAllowed = (booking: Booking) =>
  booking.prepayment_required === "0" && (!booking.cashless || booking.opd_balance_status?.value === "CONSUMED");

export const defaultPaymentOption = (booking: Booking): PaymentOption =>
  !isOnlinePaymentAllowed(booking) && booking.prepayment_required === "0" ? "cash" : "online";

export const isCovered = (booking: Booking, insured: boolean) => insured && isSet(booking.covered_by_insurance);

/** A plan that has reached its limit covers a visit, but no longer pays for it. */
const isPlanPaying = (booking: Booking, insured: boolean) =>
  isCovered(booking, insured) && !booking.insurance_limit_reached;

const isFree = (booking: Booking, insured: boolean) =>
  !booking.cashless && (isPlanPaying(booking, insured) || Boolean(booking.covered_by_fit_plan));

/** The wallet is offered only for a booking that is paid online and that no plan pays for. */
export const takesWallet = (booking: Booking, insured: boolean) =>
  isOnlinePaymentAllowed(booking) && !booking.cashless && !isFree(booking, insured);

export const hasShortBalance = (booking: Booking) => Boolean(getBalanceStatus(booking.opd_balance_status?.value));

export const onlineAmountOf = (booking: Booking) =>
  readAmount(booking.discount_available ? booking.app_payable_fee : booking.fee);

type Payer = { option: PaymentOption; insured: boolean };

/** What the booking costs, with what the wallet or the plan's balance takes over. */
export function costOf(booking: Booking, { option, insured }: Payer) {
  if (isFree(booking, insured)) return 0;
  return option === "cash" ? readAmount(booking.fee) : onlineAmountOf(booking);
}

export function fullAmountText({ fee }: Booking) {
  const amount = fee === FREE ? undefined : readAmount(fee);
  return amount === undefined ? "" : pkrCommaSeparatedCurrency(amount);
}

export const walletShareOf = ({ booking, walletAmount, walletSwitch }: PaymentTerms) =>
  walletSwitch ? Math.max(Math.min(walletAmount, onlineAmountOf(booking) ?? 0), 0) : 0;

/** What is left for the patient once the plan or the wallet has paid its part. */
export function amountDueText(option: PaymentOption, terms: PaymentTerms) {
  const { booking, insured } = terms;
  const money = (amount: number | undefined, deduction = 0) =>
    pkrCommaSeparatedCurrency(amount === undefined ? undefined : Math.max(amount - deduction, 0));

  if (booking.cashless) {
    const fee = readAmount(booking.fee);
    const balance = readAmount(booking.opd_balance);
    if (fee !== undefined && balance !== undefined && fee > balance) return money(fee, balance);
    return isSet(booking.video_consultation) ? FREE : "Cashless";
  }
  if (isFree(booking, insured)) return "Free";
  if (booking.fee === FREE) return FREE;
  return option === "cash" ? money(readAmount(booking.fee)) : money(onlineAmountOf(booking), walletShareOf(terms));
}

/** Whether the patient would pay online what nobody can tell them beforehand. */
export const isUnpriced = ({ option, insured }: Payer, booking: Booking) =>
  option === "online" && takesWallet(booking, insured) && onlineAmountOf(booking) === undefined;

/** Why a new booking has to be paid ahead, if it does. */
export function prepaymentCase(booking: Booking, insured: boolean) {
  if (isPlanPaying(booking, insured) || !isOnlinePaymentAllowed(booking)) return undefined;
  if (booking.discount_available === 1) return booking.app_payable_fee === ZERO ? undefined : "discount";
  return booking.video_consultation === ONE && booking.fee !== ZERO ? "video" : undefined;
}

export type NextStep = "successWithSource" | "success" | "payment" | "discountedPayment";

/** Where a created appointment leads. The first rule that applies decides. */
export function nextStepAfter(reply: CreateAppointmentResponse, booking: Booking, insured: boolean): NextStep {
  const prepayment = prepaymentCase(booking, insured);
  const rules: [applies: boolean | undefined, step: NextStep][] = [
    [booking.covered_by_fit_plan, "successWithSource"],
    [reply.move_to_payment, "payment"],
    [isPlanPaying(booking, insured) || reply.complete_booking, "successWithSource"],
    [reply.covered_by_campaign, "success"],
    [prepayment === "video", "payment"],
    [prepayment === "discount", "discountedPayment"],
    [!isOnlinePaymentAllowed(booking) || booking.discount_available === 1 || booking.fee === ZERO, "success"],
  ];
  return rules.find(([applies]) => applies)?.[1] ?? "payment";
}
