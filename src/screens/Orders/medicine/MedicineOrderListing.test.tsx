/*
 * Drives the medicine orders screen against the sandbox backend and checks two moments when its
 * list is asked for again: a retry after a failure, and a return to the app after time away.
 */
import { screen } from "@testing-library/react-native";

import { ORDERS } from "@sandbox/orders/seed";
import { holdReply } from "@test/holdReply";
import { press } from "@test/interact";
import { openRoute } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox } from "@test/sandbox";

test("a failed list stays failed while it is asked for again", async () => {
  // One fault for one request: the first load fails and the retry gets through.
  sandbox.faults = [{ match: "v6/orders?", mode: "http-500", times: 1 }];
  await openRoute("MedicineOrderListing", undefined, { as: "regular" });
  await screen.findByText("Something went wrong");

  // Holding the reply keeps the retry in flight while the disabled button is checked.
  const answer = holdReply("v6/orders?");
  await press("Try Again");
  expect(screen.getByRole("button", { name: "Refreshing..." })).toBeDisabled();
  await answer();
  await screen.findByText("1. Cetirizine 10 mg");
});

test("an order that was turned down while the patient was away says so", async () => {
  await openRoute("MedicineOrderListing", undefined, { as: "regular" });
  await screen.findByText("CONFIRMED");
  const order = sandbox.world.orders.find(({ id }) => id === ORDERS.medicineOnItsWay);
  // Alters the record behind the open screen, so REJECTED can appear only after a new request.
  Object.assign(order ?? {}, { rejected: true });
  await phone.putAwayFor(10 * 60_000);
  await screen.findByText("REJECTED");
});
