import { type Amount, isPositive, readAmount } from "./amount";
import { type LabBundleRecord, type LabCartItem, type LabTestRecord, type PaymentType, isBundle } from "./lab";

export interface ResolvedPrice {
  original: number;
  discounted: number;
}

/** An item without a discount costs its list price. One that names neither has no price. */
function resolve(listed: Amount, reduced: Amount): ResolvedPrice | undefined {
  const original = readAmount(listed);
  const discounted = isPositive(reduced) ? readAmount(reduced) : original;
  return discounted === undefined ? undefined : { original: original ?? discounted, discounted };
}

export function resolveTestPrice(test: LabTestRecord, paymentType: PaymentType = "CASH") {
  const cash = isPositive(test.discounted_price) ? test.discounted_price : test.discounted_test_price;
  return resolve(test.test_price, paymentType === "ONLINE" ? (test.online_discounted_price ?? cash) : cash);
}

export const resolveBundlePrice = ({ price, discounted_price }: LabBundleRecord) => resolve(price, discounted_price);

/** What has no price cannot be ordered, however it is to be paid. */
export const isPriced = (item: LabCartItem) =>
  Boolean(
    isBundle(item) ? resolveBundlePrice(item) : resolveTestPrice(item, "CASH") && resolveTestPrice(item, "ONLINE"),
  );

/** The cart holds nothing that has no price. */
export const calculateCartTotals = (
  tests: readonly LabTestRecord[],
  bundles: readonly LabBundleRecord[],
  paymentType: PaymentType = "CASH",
): ResolvedPrice =>
  [...tests.map((test) => resolveTestPrice(test, paymentType)), ...bundles.map(resolveBundlePrice)]
    .filter((price) => price !== undefined)
    .reduce(
      (sum, price) => ({ original: sum.original + price.original, discounted: sum.discounted + price.discounted }),
      { original: 0, discounted: 0 },
    );
