import { searchMedicines } from "@/api/pharmacy";
import { mayCostOtherwise, pricedNow } from "@/model/cartPrice";
import { isSameId } from "@/model/flags";
import { type CartItem, bookedIdOf, costOf, pharmacyOf } from "@/model/medicine";
import { HITS_TO_LOOK_THROUGH, lookUpAll } from "@/services/orders/lookUpFirst";
import { renewMedicines } from "@/state/slices/cart";
import { currentUser, isSignedIn, store } from "@/state/store";

import { cityIdOf } from "../cities/servedCities";

/** Looks up the medicines that were put into the cart a while ago. Tells whether it now costs anything but what was shown. */
export async function renewMedicinePrices(shown: readonly CartItem[]) {
  const user = currentUser();
  // The whole cart is ordered from one pharmacy, at its prices.
  const pharmacyId = pharmacyOf(shown);
  const isFromAnother = (item: CartItem) => !isSameId(pharmacyOf([item]), pharmacyId);

  async function lookUp(item: CartItem) {
    const cityId = await cityIdOf(store.getState().appConfigReducer.location.selected_location);
    const hits = await searchMedicines(user.token, item.name, cityId, pharmacyId, HITS_TO_LOOK_THROUGH);
    const found = hits.filter((hit) => isSameId(bookedIdOf(hit), bookedIdOf(item)));
    // A medicine from another pharmacy costs this only while the cart is ordered here, so the price is not kept as its own.
    return found.map((hit) => ({ ...(isFromAnother(item) ? hit : pricedNow(hit)), id: item.id }));
  }

  const doubtful = shown.filter((item) => mayCostOtherwise(item) || isFromAnother(item));
  const found = await lookUpAll(doubtful, lookUp);
  if (isSignedIn(user)) store.dispatch(renewMedicines(found));
  return costOf(store.getState().cart.items) !== costOf(shown);
}
