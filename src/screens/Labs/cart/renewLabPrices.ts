import { getLabtestBundleDetail, labTestSearch } from "@/api/labs";
import { mayCostOtherwise, pricedNow } from "@/model/cartPrice";
import { type LabCartItem, type PaymentType, asBundleItem, isBundle, itemNameOf } from "@/model/lab";
import { calculateCartTotals } from "@/model/labPrices";
import { renewItems } from "@/state/slices/labTest";
import { currentUser, isSignedIn, store } from "@/state/store";
import { cityNameOf } from "@/widgets/cities/servedCities";

import { itemsOfHits } from "../tests/searchHits";
import type { LabCart } from "./useLabCart";

const SEARCH_LIMIT = 8;

/**
 * Looks up what was put into the cart a while ago, and tells whether the cart now costs anything but what was shown. An item
 * that cannot be looked up keeps its price, since a failing search must not stop an order.
 */
export async function renewLabPrices({ lab, items, tests, bundles }: LabCart, paymentType?: PaymentType) {
  const user = currentUser();

  async function lookUp(item: LabCartItem) {
    if (!lab) return [];
    if (isBundle(item)) {
      const bundle = await getLabtestBundleDetail(user.token, item.id ?? "");
      return bundle ? [asBundleItem(bundle)] : [];
    }
    const cityName = cityNameOf(store.getState().appConfigReducer.location.selected_location);
    const search = { text: itemNameOf(item), limit: SEARCH_LIMIT, page: 1, cityName, labId: lab.id, labName: lab.name };
    return itemsOfHits(await labTestSearch(search, user.token)).map((hit) => ({ ...hit, lab }));
  }

  const found = await Promise.all(items.filter(mayCostOtherwise).map((item) => lookUp(item).catch(() => [])));
  if (isSignedIn(user)) store.dispatch(renewItems(found.flat().map(pricedNow)));
  const { selectedLabTest, selectedLabBundlesTest } = store.getState().labTestReducer;
  const now = calculateCartTotals(selectedLabTest, selectedLabBundlesTest, paymentType);
  return now.discounted !== calculateCartTotals(tests, bundles, paymentType).discounted;
}
