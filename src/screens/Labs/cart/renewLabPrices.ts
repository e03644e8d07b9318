import { getLabtestBundleDetail, labTestSearch } from "@/api/labs";
import { mayCostOtherwise, pricedNow } from "@/model/cartPrice";
import { type LabCartItem, type PaymentType, asBundleItem, isBundle, itemNameOf } from "@/model/lab";
import { calculateCartTotals } from "@/model/labPrices";
import { HITS_TO_LOOK_THROUGH, lookUpAll } from "@/services/orders/lookUpFirst";
import { renewItems } from "@/state/slices/labTest";
import { currentUser, isSignedIn, store } from "@/state/store";
import { cityNameOf } from "@/widgets/cities/servedCities";

import { itemsOfHits } from "../tests/searchHits";
import type { LabCart } from "./useLabCart";

/** Looks up what was put into the cart a while ago. Tells whether it now costs anything but what was shown. */
export async function renewLabPrices({ lab, items, tests, bundles }: LabCart, paymentType?: PaymentType) {
  const user = currentUser();

  async function lookUp(item: LabCartItem) {
    if (!lab) return [];
    if (isBundle(item)) {
      const bundle = await getLabtestBundleDetail(user.token, item.id ?? "");
      return bundle ? [asBundleItem(bundle)] : [];
    }
    const cityName = cityNameOf(store.getState().appConfigReducer.location.selected_location);
    const named = { text: itemNameOf(item), limit: HITS_TO_LOOK_THROUGH, page: 1 };
    const hits = await labTestSearch({ ...named, cityName, labId: lab.id, labName: lab.name }, user.token);
    return itemsOfHits(hits).map((hit) => ({ ...hit, lab }));
  }

  const found = await lookUpAll(items.filter(mayCostOtherwise), lookUp);
  if (isSignedIn(user)) store.dispatch(renewItems(found.map(pricedNow)));
  const { selectedLabTest, selectedLabBundlesTest } = store.getState().labTestReducer;
  const now = calculateCartTotals(selectedLabTest, selectedLabBundlesTest, paymentType);
  return now.discounted !== calculateCartTotals(tests, bundles, paymentType).discounted;
}
