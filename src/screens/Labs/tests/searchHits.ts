import { type RupeeAmount, readAmount } from "@/model/amount";
import { type LabCartItem, type LabSearchHits, type LabTestHit, asBundleItem } from "@/model/lab";
import { formatPrice } from "@/services/texts/price";

const whole = (value: RupeeAmount | undefined) => Math.trunc(readAmount(value) ?? 0);

function pricedTest(hit: LabTestHit): LabCartItem {
  const listed = readAmount(hit.test_price);
  if (listed === undefined) return { ...hit, key: "TEST" };

  const price = Math.trunc(listed);
  const less = (percent: number) => Math.round((price * (100 - percent)) / 100);
  const cash = less(whole(whole(hit.test_discount) === -1 ? hit.lab_discount : hit.test_discount));
  const online = less(whole(hit.lab_online_discount));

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
  ...(testBundles ?? []).map((hit) => asBundleItem({ ...hit, id: Number(hit.objectID), price: readAmount(hit.price) })),
  ...(tests ?? []).map(pricedTest),
];
