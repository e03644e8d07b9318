import { type LabBundleRecord, type LabCartItem, type PaymentType, isBundle } from "@/model/lab";
import { type ResolvedPrice, resolveBundlePrice, resolveTestPrice } from "@/model/labPrices";
import { formatPrice, readAmount } from "@/services/texts/price";

const FINAL_TEXTS = {
  listed: "discounted_test_price",
  CASH: "cash_discounted_test_price",
  ONLINE: "online_discounted_test_price",
} as const;

/** An amount that is no number counts as 0. */
export const formatRupees = (amount: number) => formatPrice(Number.isFinite(amount) ? amount : 0);

/** Only a price that has come down has one to strike. */
export const textsOf = ({ original, discounted }: ResolvedPrice) => ({
  regular: discounted > 0 && original > discounted ? formatRupees(original) : undefined,
  final: formatRupees(discounted),
});

/** An item's prices in the server's words, where it sent any. Without a method, as the catalogue lists them. */
export function getPricingBasedOnPaymentMethod(item: LabCartItem, method?: PaymentType) {
  if (isBundle(item)) return textsOf(resolveBundlePrice(item));
  const final = item.formatted_prices?.[FINAL_TEXTS[method ?? "listed"]];
  return final && readAmount(final) > 0
    ? { regular: item.formatted_prices?.test_price, final }
    : textsOf(resolveTestPrice(item, method));
}

/** A bundle's own percentage says whether it is on offer. */
export const bundleTexts = (bundle: LabBundleRecord) =>
  textsOf(resolveBundlePrice(bundle.discount_pc ? bundle : { price: bundle.price }));

export const selectedCount = (count: number) => `${count} ${count === 1 ? "Test" : "Tests"} Selected`;
