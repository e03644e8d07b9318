import { isPositive } from "@/model/amount";
import { type LabBundleRecord, type LabCartItem, type PaymentType, isBundle } from "@/model/lab";
import { type ResolvedPrice, resolveBundlePrice, resolveTestPrice } from "@/model/labPrices";
import { formatPrice } from "@/services/texts/price";

const FINAL_TEXTS = {
  listed: "discounted_test_price",
  CASH: "cash_discounted_test_price",
  ONLINE: "online_discounted_test_price",
} as const;

/** Only a price that has come down has one to strike. */
export const textsOf = (price: ResolvedPrice | undefined) => ({
  regular: price && price.original > price.discounted ? formatPrice(price.original) : undefined,
  final: formatPrice(price?.discounted),
});

/** An item's prices in the server's words, where it sent any. Without a method, as the catalogue lists them. */
export function getPricingBasedOnPaymentMethod(item: LabCartItem, method?: PaymentType) {
  if (isBundle(item)) return textsOf(resolveBundlePrice(item));
  const price = resolveTestPrice(item, method);
  const final = item.formatted_prices?.[FINAL_TEXTS[method ?? "listed"]];
  return price && final && isPositive(final) ? { regular: item.formatted_prices?.test_price, final } : textsOf(price);
}

/** A bundle's own percentage says whether it is on offer. */
export const bundleTexts = (bundle: LabBundleRecord) =>
  textsOf(resolveBundlePrice(bundle.discount_pc ? bundle : { price: bundle.price }));

export const selectedCount = (count: number) => `${count} ${count === 1 ? "Test" : "Tests"} Selected`;
