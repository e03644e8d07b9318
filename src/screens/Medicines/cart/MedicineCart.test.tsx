/*
 * Opens the cart screen on a stored cart with outdated prices and waits for the store to hold
 * renewed ones, first with lines from two pharmacies and then with those of the second alone.
 */
import { act, waitFor } from "@testing-library/react-native";

import { DOMAIN } from "@/api/core/bases";
import { pricedNow } from "@/model/cartPrice";
import { removeFromCart } from "@/state/slices/cart";
import { store } from "@/state/store";
import { catalogueOf } from "@sandbox/pharmacy/catalogue";
import { HOUSE_PHARMACY, PHARMACIES } from "@sandbox/pharmacy/pharmacies";
import { openRoute } from "@test/openRoute";

test("a kept cart costs what the pharmacy it is ordered from asks by now", async () => {
  const [, other = HOUSE_PHARMACY] = PHARMACIES;
  // Many others share its name, and are found first.
  const kept = catalogueOf(DOMAIN, HOUSE_PHARMACY)
    .slice(-1)
    .map((medicine) => ({ ...medicine, name: "a" }));
  const fromAnother = catalogueOf(DOMAIN, other).slice(1, 2).map(pricedNow);
  // Two lines of 2 at 10 each give the stored total of 40.
  const items = [...kept, ...fromAnother].map((medicine) => ({ ...medicine, price: 10, quantity: 2 }));
  await openRoute("MedicineCart", undefined, { as: "regular", state: { cart: { items, total: 40 } } });
  // The new total is 2 × 1150 + 2 × 620 = 3540.
  await waitFor(() =>
    expect(store.getState().cart).toMatchObject({ items: [{ price: 1150 }, { price: 620 }], total: 3540 }),
  );

  // With the first pharmacy's line gone, the remaining medicine is priced anew at 558 instead of
  // 620, and 2 × 558 = 1116.
  act(() => kept.forEach(({ id }) => store.dispatch(removeFromCart(id))));
  await waitFor(() => expect(store.getState().cart).toMatchObject({ items: [{ price: 558 }], total: 1116 }));
});
