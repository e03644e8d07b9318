import type { PaymentMethodKey } from "@/model/payment";

import type { Account } from "../accounts/account";
import { payableFee } from "../directory/doctors";
import type { Practice } from "../directory/types";
import { creditWallet, debitWallet } from "../wallet/ledger";
import { coverFor } from "./cover";

/** Where the money for a bill comes from, in rupees. */
export interface Shares {
  discount: number;
  fromPlan: number;
  fromWallet: number;
  online: number;
}

/** The price of one appointment, fixed at booking, and what has been paid of it. */
export interface Bill {
  fee: number;
  /** Taken off when the bill is paid ahead. */
  offer: number;
  cover: Practice["cover"];
  method: PaymentMethodKey;
  paid: Shares;
  /** The plan that paid its share; a refund goes back to it even after a switch of plans. */
  planId?: number;
  refunded: boolean;
  /** Set once the patient has paid. A "missing" receipt has an address but no file yet. */
  receipt?: "pdf" | "png" | "missing";
}

export function newBill(practice: Practice, account?: Account): Bill {
  const cover = coverFor(account, practice);
  return {
    fee: practice.fee,
    offer: cover === "none" ? practice.fee - payableFee(practice) : 0,
    cover,
    method: "CASH",
    paid: { discount: 0, fromPlan: 0, fromWallet: 0, online: 0 },
    refunded: false,
  };
}

export const paidByPatient = ({ paid }: Bill) => paid.fromWallet + paid.online;

export function outstanding(bill: Bill) {
  return bill.cover === "free" ? 0 : bill.fee - bill.paid.discount - bill.paid.fromPlan - paidByPatient(bill);
}

export const isPaid = (bill: Bill) => outstanding(bill) === 0;

/** A plan pays its share of a bill once, as far as its balance goes. */
const planShare = (bill: Bill, { plans: [plan] }: Account) =>
  bill.cover === "cashless" && bill.planId === undefined ? Math.min(plan?.opdBalance ?? 0, outstanding(bill)) : 0;

/** How the rest of a bill would be shared if it were paid ahead now. */
export function sharesAhead(bill: Bill, account: Account, useWallet: boolean): Shares {
  const discount = Math.min(bill.offer, outstanding(bill));
  const fromPlan = planShare(bill, account);
  const rest = outstanding(bill) - discount - fromPlan;
  const fromWallet = useWallet ? Math.min(account.wallet, rest) : 0;
  return { discount, fromPlan, fromWallet, online: rest - fromWallet };
}

/** What is taken now for a bill whose rest is paid at the clinic. */
export const sharesAtClinic = (bill: Bill, account: Account): Shares => ({
  discount: 0,
  fromPlan: planShare(bill, account),
  fromWallet: 0,
  online: 0,
});

export function charge(bill: Bill, account: Account, shares: Shares) {
  const [plan] = account.plans;
  if (plan && shares.fromPlan > 0) {
    plan.opdBalance -= shares.fromPlan;
    bill.planId = plan.id;
  }
  debitWallet(account, shares.fromWallet, "Appointment payment");
  for (const share of ["discount", "fromPlan", "fromWallet", "online"] as const) bill.paid[share] += shares[share];
  if (paidByPatient(bill) > 0) bill.receipt ??= "pdf";
}

/** The plan gets its share back; whatever the patient paid goes to the wallet. */
export function refund(bill: Bill, account: Account) {
  const plan = account.plans.find(({ id }) => id === bill.planId);
  if (plan) plan.opdBalance += bill.paid.fromPlan;
  creditWallet(account, paidByPatient(bill), "Appointment refund");
  bill.refunded = paidByPatient(bill) > 0;
}
