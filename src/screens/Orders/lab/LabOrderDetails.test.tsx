/*
 * Checks that a cashless lab order names the plan's share once the order is paid, and leaves it
 * out before that.
 */
import { screen } from "@testing-library/react-native";

import { ORDERS } from "@sandbox/orders/seed";
import { openRoute } from "@test/openRoute";
import { sandbox } from "@test/sandbox";

test.each([
  { state: "paid in part by the plan", paidOnline: true, lines: 1 },
  { state: "not paid yet", paidOnline: false, lines: 0 },
])("an order that is $state names what the plan has paid", async ({ paidOnline, lines }) => {
  const order = sandbox.world.orders.find(({ id }) => id === ORDERS.insuredLabOrder);
  Object.assign(order ?? {}, { paidOnline, prepaid: { from: "plan", amount: 1000 } });
  await openRoute("labOrderDetails", { order_id: order?.id, booking_Id: order?.id }, { as: "insured" });

  await screen.findByText("Cashless Booking - Covered by your Health Plan");
  // The loose pattern matches a deduction of whatever amount, so zero matches proves that no such
  // line is shown. The exact text after it pins the amount to the prepaid 1000.
  expect(screen.queryAllByText(/have been deducted/)).toHaveLength(lines);
  expect(screen.queryAllByText("Rs. 1,000 have been deducted from your OPD Balance.")).toHaveLength(lines);
});
