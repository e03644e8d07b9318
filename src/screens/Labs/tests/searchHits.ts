/*
 * Turns search hits into cart items, bundles first and then tests. Prices are worked out here from
 * the hit's own percentages.
 */
import { type RupeeAmount, readWholeAmount } from "@/model/amount";
import { type LabCartItem, type LabSearchHits, type LabTestHit, asBundleItem } from "@/model/lab";
import { formatPrice } from "@/services/texts/price";

/**
 * A price of 800 with a test discount of 10 gives 720, rounded to a whole amount; an unreadable
 * percentage counts as 0. Without a readable price the hit gets only its key and no worked-out
 * amounts.
 */
function pricedTest(hit: LabTestHit): LabCartItem {
  const price = readWholeAmount(hit.test_price);
  if (price === undefined) return { ...hit, key: "TEST" };

  const less = (percent: RupeeAmount | undefined) =>
    Math.round((price * (100 - (readWholeAmount(percent) ?? 0))) / 100);
  // A test discount of -1 hands over to the lab's: 800 with a lab discount of 15 gives 680.
  const cash = less(readWholeAmount(hit.test_discount) === -1 ? hit.lab_discount : hit.test_discount);
  const online = less(hit.lab_online_discount);

  return {
    ...hit,
    key: "TEST",
    test_price: price,
    discounted_price: cash,
    online_discounted_price: online,
    formatted_prices: hit.formatted_prices && {
      ...hit.formatted_prices,
      cash_discounted_test_price: formatPrice(cash),
      online_discounted_test_price: formatPrice(online),
    },
  };
}

/** Hits in the form of the lab's own lists, so that the cart takes both for the same item. */
export const itemsOfHits = ({ tests, testBundles }: LabSearchHits) => [
  ...(testBundles ?? []).map((hit) =>
    asBundleItem({ ...hit, id: Number(hit.objectID), price: readWholeAmount(hit.price) }),
  ),
  ...(tests ?? []).map(pricedTest),
];
