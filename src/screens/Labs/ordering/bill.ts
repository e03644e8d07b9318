import { readAmount } from "@/model/amount";
import { type LabCartItem, type LabRecord, type PaymentType, isCashless, itemNameOf } from "@/model/lab";
import { calculateCartTotals, resolveBundlePrice, resolveTestPrice } from "@/model/labPrices";
import type { UserRecord } from "@/model/user";
import type { BalanceField } from "@/services/account/freshBalance";

export interface LabPaymentSummary {
  items: { key: string; label: string; originalPrice: number | undefined }[];
  subtotal: number;
  discount: number;
  walletDeduction: number;
  total: number;
}

type CartItems = { tests: readonly LabCartItem[]; bundles: readonly LabCartItem[] };

/** Each item's name and price, tests first. One without a name is left out. */
export const cartLines = ({ tests, bundles }: CartItems, paymentType?: PaymentType) =>
  [
    ...tests.map((test) => ({
      key: `t_${test.test_id}`,
      label: itemNameOf(test),
      price: resolveTestPrice(test, paymentType),
    })),
    ...bundles.map((bundle) => ({
      key: `b_${bundle.id}`,
      label: itemNameOf(bundle),
      price: resolveBundlePrice(bundle),
    })),
  ].filter(({ label }) => label);

/** What the cart costs when as much as possible comes out of `balance`. */
export function buildPaymentSummary(cart: CartItems, balance: number, paymentType: PaymentType): LabPaymentSummary {
  const { original, discounted } = calculateCartTotals(cart.tests, cart.bundles, paymentType);
  const walletDeduction = Math.min(balance, discounted);
  return {
    items: cartLines(cart, paymentType).map(({ key, label, price }) => ({
      key,
      label,
      originalPrice: price?.original,
    })),
    subtotal: original,
    discount: Math.max(original - discounted, 0),
    walletDeduction,
    total: discounted - walletDeduction,
  };
}

/** A lab that the health plan covers draws on the plan, and any other on the wallet. */
export const balanceFieldAt = (lab: LabRecord | null): BalanceField =>
  isCashless(lab) ? "opd_balance" : "wallet_amount";

export const balanceAt = (lab: LabRecord | null, user: UserRecord) =>
  Math.max(readAmount(user[balanceFieldAt(lab)]) ?? 0, 0);

/** Where nothing is paid online, a plan with more than the list price pays for the order unasked. */
export const isPaidByPlan = (lab: LabRecord | null, user: UserRecord, listPrice: number) =>
  !lab?.prepayment_allowed && isCashless(lab) && balanceAt(lab, user) > listPrice;

export const idsOf = ({ tests, bundles }: CartItems) => ({
  tests: tests.flatMap(({ test_id }) => test_id || []),
  testBundles: bundles.flatMap(({ id }) => id || []),
});
