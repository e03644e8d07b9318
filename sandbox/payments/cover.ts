/*
 * Tells whether an account's first plan brings a practice's cover into play, and grades a plan's
 * remaining balance.
 */
import type { OpdBalanceStatus } from "@/model/slots";

import type { Account, Plan } from "../accounts/account";
import type { Practice } from "../directory/types";

const LOW_SHARE_OF_LIMIT = 0.1;

/** What the caller's health plan does for a visit to this practice. */
export const coverFor = (account: Account | undefined, practice: Practice) =>
  account?.plans[0] ? practice.cover : "none";

export function opdBalanceStatus({ opdBalance, opdLimit }: Plan): OpdBalanceStatus {
  if (opdBalance <= 0) return { value: "CONSUMED", text: "Consumed" };
  // With a limit of 50,000, a balance of 4,999 is low and 5,000 is not.
  if (opdBalance < opdLimit * LOW_SHARE_OF_LIMIT) return { value: "LOW_BALANCE", text: "Low balance" };
  return { value: "OK", text: "Available" };
}
