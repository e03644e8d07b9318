/*
 * Checks the order card on its own with handmade items, then through the whole detail route with a
 * sandbox order altered to be partly prepaid or to fall due while the app is away.
 */
import { render, screen } from "@testing-library/react-native";

import { ORDERS } from "@sandbox/orders/seed";
import { openRoute } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox } from "@test/sandbox";

import { OrderCardComponent } from "./OrderCardComponent";

test("a medicine without a quantity or a name counts once", () => {
  // The first item has no quantity and counts as one: 1 x 120.00 gives "Rs. 120". The second has
  // no name: 2 x 30 gives "Rs. 60", and its label "2x " is found as "2x" because text queries trim
  // whitespace by default.
  const items = [
    { product_name: "Cough Syrup", product_discounted_price: "120.00", quantity: null },
    { product_name: null, product_discounted_price: 30, quantity: 2 },
  ];
  render(<OrderCardComponent order={{ id: 1, items }} />);
  for (const text of ["1x Cough Syrup", "Rs. 120", "2x", "Rs. 60"]) expect(screen.getByText(text)).toBeOnTheScreen();
});

// The prepaid 435 is the same in both cases; its source alone decides the word in the brackets.
test.each([
  { from: "plan", paid: "Rs. 320 (Online) + Rs. 435 (OPD Balance)" },
  { from: "wallet", paid: "Rs. 320 (Online) + Rs. 435 (Wallet)" },
])("an order that the $from has paid in part says so", async ({ from, paid }) => {
  const order = sandbox.world.orders.find(({ id }) => id === ORDERS.medicineOnItsWay);
  // Set before the route opens, so the first load already carries the payment.
  Object.assign(order ?? {}, { paidOnline: true, prepaid: { from, amount: 435 } });
  await openRoute("MedicineOrderDetail", { orderId: ORDERS.medicineOnItsWay }, { as: "regular" });
  await screen.findByText(paid);
});

test("an order that was delivered while the patient was away says so", async () => {
  await openRoute("MedicineOrderDetail", { orderId: ORDERS.medicineOnItsWay }, { as: "regular" });
  await screen.findByText("CONFIRMED");
  const order = sandbox.world.orders.find(({ id }) => id === ORDERS.medicineOnItsWay);
  // Moves the due time into the past once CONFIRMED has been seen, so COMPLETED has to come from a
  // later load.
  Object.assign(order ?? {}, { dueAt: Date.now() - 1 });
  await phone.putAwayFor(10 * 60_000);
  await screen.findByText("COMPLETED");
});
