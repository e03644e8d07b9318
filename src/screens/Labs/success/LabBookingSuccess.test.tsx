/*
 * Checks that the confirmation screen starts afresh when it is opened for a second order.
 */
import { act, screen } from "@testing-library/react-native";

import { navigate } from "@/navigation/NavigationService";
import { ORDERS } from "@sandbox/orders/seed";
import { startApp } from "@test/openRoute";

test("an order placed from above another's confirmation gets its own", async () => {
  await startApp({ as: "regular" });
  act(() => navigate("LabTestBookSuccessFullyRedesigned", { orderId: ORDERS.paidLab }));
  await screen.findByText("View Receipt");

  // The first opening passed no code, so params kept from it could not supply this one.
  act(() => navigate("LabTestBookSuccessFullyRedesigned", { orderId: 1, discountCode: "HLV-1" }));
  await screen.findByText("HLV-1");
});
