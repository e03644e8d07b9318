import { searchMedicines } from "@/api/pharmacy";
import { mayCostOtherwise, pricedNow } from "@/model/cartPrice";
import { isSameId } from "@/model/flags";
import { type CartItem, bookedIdOf, costOf, pharmacyOf } from "@/model/medicine";
import { renewMedicines } from "@/state/slices/cart";
import { currentUser, isSignedIn, store } from "@/state/store";

import { cityIdOf } from "../cities/servedCities";

/**
 * Looks up the medicines that were put into the cart a while ago, and tells whether the cart now costs anything but what was
 * shown. A medicine that cannot be looked up keeps its price, since a failing search must not stop an order.
 */
export async function renewMedicinePrices(shown: readonly CartItem[]) {
  const user = currentUser();
  // The whole cart is ordered from one pharmacy, at its prices.
  const pharmacyId = pharmacyOf(shown);
  const isFromAnother = (item: CartItem) => !isSameId(pharmacyOf([item]), pharmacyId);

  async function lookUp(item: CartItem) {
    const cityId = await cityIdOf(store.getState().appConfigReducer.location.selected_location);
    const hits = await searchMedicines(user.token, item.name, cityId, pharmacyId);
    const hit = hits.find((one) => isSameId(bookedIdOf(one), bookedIdOf(item)));
    if (!hit) return [];
    // That price goes with the pharmacy's own medicines, should they be taken out.
    return { ...(isFromAnother(item) ? hit : pricedNow(hit)), id: item.id };
  }

  const doubtful = shown.filter((item) => mayCostOtherwise(item) || isFromAnother(item));
  const found = await Promise.all(doubtful.map((item) => lookUp(item).catch(() => [])));
  if (isSignedIn(user)) store.dispatch(renewMedicines(found.flat()));
  return costOf(store.getState().cart.items) !== costOf(shown);
}
