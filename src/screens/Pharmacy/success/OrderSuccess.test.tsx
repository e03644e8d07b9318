/*
 * Checks that a failed reload leaves an order's details on the screen.
 */
import { screen } from "@testing-library/react-native";

import { ORDERS } from "@sandbox/orders/seed";
import { holdReply } from "@test/holdReply";
import { openRoute } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox } from "@test/sandbox";

test("a new order's details stay when they can't be loaded again", async () => {
  await openRoute("OrderSuccess", { order_id: ORDERS.medicineOnItsWay }, { as: "regular" });
  await screen.findByText("Ayesha Khan");
  // Set only after the name has appeared, so that the first load succeeds.
  sandbox.faults = [{ match: "/orders/", mode: "refuse" }];
  const refuse = holdReply("/orders/");
  await phone.putAwayFor(10 * 60_000);
  // Checked before the refusal is let through, the name would prove nothing.
  await refuse();
  expect(screen.getByText("Ayesha Khan")).toBeOnTheScreen();
});
