/*
 * Checks that the payment step gives way once its goods have left the cart while another screen
 * covered it.
 */
import { act, screen, waitFor } from "@testing-library/react-native";

import { openDestination } from "@/navigation/NavigationService";
import { removeOrdered } from "@/state/slices/labTest";
import { store } from "@/state/store";
import { currentRoute, openRoute } from "@test/openRoute";
import { phone } from "@test/phone";
import { labCart } from "@test/screens/labs";

test("an order that was paid from the bookings meanwhile cannot be paid for again", async () => {
  const params = { serviceMode: "LAB_VISIT" as const, prescriptions: [] };
  await openRoute("LabPaymentRedesigned", params, { as: "regular", state: labCart() });
  await screen.findByText("Cash at Lab");
  await act(async () => openDestination({ name: "WalletScreen" }));
  // Lab and items are read first, because the dispatch that follows takes them out of the store.
  const { selectedLab: lab, selectedLabTest: items } = store.getState().labTestReducer;
  act(() => void store.dispatch(removeOrdered({ lab, items })));

  // Uncovers the payment step again, which must lead on to Home instead of showing an order
  // without items.
  phone.pressBack();
  await waitFor(() => expect(currentRoute()?.name).toBe("HomeScreen"));
});
