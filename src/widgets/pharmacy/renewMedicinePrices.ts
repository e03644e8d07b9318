import { searchMedicines } from "@/api/pharmacy";
import { mayCostOtherwise, pricedNow } from "@/model/cartPrice";
import { isSameId } from "@/model/flags";
import { type CartItem, bookedIdOf, costOf, pharmacyOf } from "@/model/medicine";
import { renewMedicines } from "@/state/slices/cart";
import { currentUser, store } from "@/state/store";

import { cityIdOf } from "../cities/servedCities";

/**
 * Looks up the medicines that were put into the cart a while ago, and tells whether the cart now costs anything but what was
 * shown. A medicine that cannot be looked up keeps its price, since a failing search must not stop an order.
 */
export async function renewMedicinePrices(shown: readonly CartItem[]) {
  const { token } = currentUser();
  const pharmacyId = pharmacyOf(shown);

  async function lookUp(item: CartItem) {
    const cityId = await cityIdOf(store.getState().appConfigReducer.location.selected_location);
    const hits = await searchMedicines(token, item.name, cityId, pharmacyId);
    return hits.filter((hit) => isSameId(bookedIdOf(hit), bookedIdOf(item))).map((hit) => ({ ...hit, id: item.id }));
  }

  // The whole cart is ordered from one pharmacy, at its prices.
  const isFromAnother = (item: CartItem) => !isSameId(pharmacyOf([item]), pharmacyId);
  const doubtful = shown.filter((item) => mayCostOtherwise(item) || isFromAnother(item));
  const found = await Promise.all(doubtful.map((item) => lookUp(item).catch(() => [])));
  if (token === currentUser().token) store.dispatch(renewMedicines(found.flat().map(pricedNow)));
  return costOf(store.getState().cart.items) !== costOf(shown);
}
