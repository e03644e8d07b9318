/*
 * Drives the listing through the app's store and checks what the cart ends up costing: prices
 * given as text, a missing price, a cart kept from earlier, and a list left open for hours.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { DOMAIN } from "@/api/core/bases";
import { HOUSE_PHARMACY_ID } from "@/model/medicine";
import { store } from "@/state/store";
import { press } from "@test/interact";
import { openRoute } from "@test/openRoute";
import { replyOnce } from "@test/replyOnce";
import { cartOf } from "@test/screens/pharmacy";

test("a medicine costs what its text says, and one without a price cannot be ordered", async () => {
  // The first price carries a thousands separator and must count as 1250; the second is missing
  // and shows as "N/A".
  const medicines = [
    { id: 1, name: "Insulin Pen", price: "1,250" },
    { id: 2, name: "Eye Drops", price: null },
  ];
  // Set before the route opens, because the screen asks for its first page as it mounts.
  replyOnce("pharmacy/medicines", { status: true, data: { data: medicines } });
  await openRoute("MedicineListing", { pharmacyId: 1 }, { as: "regular" });
  await screen.findByText("N/A");
  for (const name of ["Insulin Pen", "Eye Drops"])
    await act(async () => fireEvent.press(screen.getByLabelText(`Add to Cart, ${name}`)));
  await screen.findByText(/don't know the price/);
  // `toMatchObject` compares the length of arrays too, so a line for the medicine without a price
  // would fail here.
  expect(store.getState().cart).toMatchObject({ items: [{ id: 1, quantity: 1 }], total: 1250 });
});

test("a cart that was filled at other prices costs what its medicines cost by now", async () => {
  const { cart } = cartOf(DOMAIN);
  const items = cart.items.map((item) => ({ ...item, price: 10 }));
  const state = { cart: { items, total: 40 } };
  await openRoute("MedicineListing", { pharmacyId: HOUSE_PHARMACY_ID }, { as: "regular", state });
  // Once a row is on screen the page has loaded, and loading it is what renews the cart's prices.
  await screen.findByText("Cetirizine 10 mg");
  expect(store.getState().cart).toMatchObject({ items: cart.items.map(({ price }) => ({ price })), total: cart.total });
});

test("a medicine from a list that stayed open costs what it does by now", async () => {
  const medicine = { id: 100, medicine_id: 100, pharmacy_id: 1, name: "Paracetamol 500 mg", price: 10 };
  replyOnce("pharmacy/medicines", { status: true, data: { data: [medicine] } });
  await openRoute("MedicineListing", { pharmacyId: HOUSE_PHARMACY_ID }, { as: "regular" });
  // Kept from before the spy is set. Calling `Date.now` inside the mock would call the mock itself
  // without end.
  const { now } = Date;
  // Moves the clock two hours ahead, 7,200,000 ms, while time goes on running.
  const clock = jest.spyOn(Date, "now").mockImplementation(() => now() + 2 * 60 * 60 * 1000);
  fireEvent.press(screen.getByLabelText("Add to Cart, Paracetamol 500 mg"));
  await press("View Cart");
  // One pack was added at 10, so the total equals the price the cart screen has fetched since.
  await waitFor(() => expect(store.getState().cart.total).toBe(45));
  clock.mockRestore();
});
