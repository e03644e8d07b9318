import type { LabBundleRecord, LabTestRecord, PaymentType } from "./lab";

export interface ResolvedPrice {
  original: number;
  discounted: number;
}

/** Amounts arrive as numbers, or as texts such as "1,250". */
export const toNumber = (value: number | string | null | undefined) =>
  Number.parseFloat(String(value).replace(/[^\d.-]/g, "")) || 0;

/** An item without a discount costs its list price. */
const resolve = (original: number, candidate: number): ResolvedPrice => ({
  original,
  discounted: candidate > 0 ? candidate : original,
});

export function resolveTestPrice(test: LabTestRecord, paymentType: PaymentType = "CASH") {
  const cash = toNumber(test.discounted_price) || toNumber(test.discounted_test_price);
  const online = toNumber(test.online_discounted_price ?? cash);
  return resolve(toNumber(test.test_price), paymentType === "ONLINE" ? online : cash);
}

export const resolveBundlePrice = (bundle: LabBundleRecord) =>
  resolve(toNumber(bundle.price), toNumber(bundle.discounted_price));

export const calculateCartTotals = (
  tests: readonly LabTestRecord[],
  bundles: readonly LabBundleRecord[],
  paymentType: PaymentType = "CASH",
): ResolvedPrice =>
  [...tests.map((test) => resolveTestPrice(test, paymentType)), ...bundles.map(resolveBundlePrice)].reduce(
    (sum, price) => ({ original: sum.original + price.original, discounted: sum.discounted + price.discounted }),
    { original: 0, discounted: 0 },
  );
