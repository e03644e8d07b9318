import { fireEvent, screen } from "@testing-library/react-native";

import { LABS } from "@sandbox/labs/catalogue";
import { press } from "@test/interact";
import { openRoute } from "@test/openRoute";
import { labCart } from "@test/screens/labs";

function coveredCart() {
  const { labTestReducer: cart } = labCart(LABS.prepaid);
  return { labTestReducer: { ...cart, selectedLab: { ...cart.selectedLab, is_cashless: 1 } } };
}

test("the health plan's money is not called the wallet's", async () => {
  await openRoute(
    "LabPaymentRedesigned",
    { serviceMode: "LAB_VISIT", prescriptions: [] },
    { as: "insured", state: coveredCart() },
  );
  await press("Credit / Debit Card");
  fireEvent.press(screen.getByRole("switch", { name: "Use OPD balance" }));
  await screen.findByText("OPD Balance");
  expect(screen.queryByText(/wallet/i)).toBeNull();

  await openRoute("ConfirmLabTest", undefined, { as: "insured", state: coveredCart() });
  await screen.findByRole("switch", { name: "Use OPD balance" });
});
