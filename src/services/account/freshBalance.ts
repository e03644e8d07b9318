import { getUpdatedUser } from "@/api/account";
import { Refusal, failureText } from "@/api/core/failures";
import { fetchInsureHomeScreen } from "@/api/insurance";
import { readAmount } from "@/model/amount";
import { type UserRecord, isInsured } from "@/model/user";
import { mergeUser } from "@/state/slices/user";
import { currentUser, isSignedIn, store } from "@/state/store";
import { log } from "@platform/log";

import { lookUpFirst } from "../orders/lookUpFirst";

export type BalanceField = "wallet_amount" | "opd_balance";

async function loadPlanBalance(user: UserRecord) {
  // No balance rather than the last one: an order that is shown as paid by an ended plan would be taken from the wallet.
  if (!isInsured(user)) return undefined;
  const { data } = await fetchInsureHomeScreen(user.token);
  return data?.package?.opd_balance ?? user.opd_balance;
}

/**
 * Whether the plan covers medicines. Home reads that from the plan itself, so what is known stays. The account's word is taken
 * only where nothing is known yet, as of a plan that was connected on another phone.
 */
function coverOf(known: UserRecord, renewed: UserRecord) {
  if (!isInsured(renewed)) return { is_medicine_covered: undefined };
  const isKnown = isInsured(known) && known.is_medicine_covered !== undefined;
  return isKnown ? {} : { is_medicine_covered: renewed.is_medicine_covered };
}

async function loadBalances() {
  const user = currentUser();
  const { token } = user;
  if (!token) return;
  const { data: account } = await getUpdatedUser(token);
  const wallet_amount = account?.wallet_amount ?? user.wallet_amount;
  const renewed = { ...user, ...account, token };
  const opd_balance = await loadPlanBalance(renewed);
  if (isSignedIn(user)) store.dispatch(mergeUser({ wallet_amount, opd_balance, ...coverOf(user, renewed) }));
}

/** Brings the wallet's and the plan's balance up to date. Never rejects: what was known then stays. */
export const refreshBalances = () =>
  loadBalances().catch((failure: unknown) => log.warn("Could not load the balance:", failureText(failure)));

/** What stops an order until the patient has seen what it draws on now. */
export const balanceChange = () =>
  new Refusal({ message: "Your balance has changed. Please check the amount and confirm again." });

/** The server spends whatever the balance holds, so an order that draws on it stops if that is not what was shown. */
export async function confirmBalance(shown: UserRecord, field: BalanceField) {
  await lookUpFirst(loadBalances());
  const balanceOf = (user: UserRecord) => readAmount(user[field]) ?? 0;
  if (balanceOf(currentUser()) !== balanceOf(shown)) throw balanceChange();
}
