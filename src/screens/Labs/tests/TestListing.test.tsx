/*
 * Runs the test listing against the sandbox server and checks what ends up on screen and in the
 * store's cart. Faults and single replies set up what a lab answers, and labCart fills the cart
 * beforehand where a test needs it.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { navigate } from "@/navigation/NavigationService";
import { PRICE_UNKNOWN } from "@/services/texts/messages";
import { store } from "@/state/store";
import { LABS } from "@sandbox/labs/catalogue";
import { press } from "@test/interact";
import { openRoute } from "@test/openRoute";
import { replyOnce } from "@test/replyOnce";
import { sandbox } from "@test/sandbox";
import { labCart } from "@test/screens/labs";

test("a test that was found by search is not chosen before its lab's terms are known", async () => {
  // Only the first load fails, so that "Try again" gets the lab's terms. The search is typed
  // between the two, while they are still unknown.
  sandbox.faults = [{ match: `/labs/${LABS.prepaid.id}/tests`, mode: "http-500", times: 1 }];
  await openRoute("TestListing", { labId: LABS.prepaid.id }, { as: "insured" });
  await screen.findByTestId("load-failure");
  await act(async () => fireEvent.changeText(screen.getByLabelText("Search lab test"), "hba"));

  await press("Try again");
  await press("HbA1c");
  // The chosen lab has to carry both terms, which the retry brought.
  expect(store.getState().labTestReducer.selectedLab).toMatchObject({ prepayment_required: 1, is_cashless: 1 });
});

test("a test without a price cannot be ordered", async () => {
  const lab = { id: LABS.usual.id, name: "City Lab" };
  // The reply leaves out test_price, which makes the test one without a price.
  replyOnce(`/labs/${lab.id}/tests`, { status: true, data: { lab, tests: [{ test_id: 1, test_name: "Ferritin" }] } });
  await openRoute("TestListing", { labId: lab.id }, { as: "regular" });
  await press("Ferritin");

  await screen.findByText(PRICE_UNKNOWN);
  // The row's whole text is the name, so no price tag stands beside it.
  expect(screen.getByRole("checkbox", { name: /^Ferritin/ })).toHaveTextContent("Ferritin");
  expect(store.getState().labTestReducer.selectedLabTest).toEqual([]);
});

test("a filled cart learns its tests' new prices, and that a health plan now covers its lab", async () => {
  // The cart holds another lab's test, so opening this list must leave the cart's lab as it is.
  // That is checked before the cart's own lab is opened.
  await openRoute("TestListing", { labId: LABS.usual.id }, { as: "insured", state: labCart(LABS.cashOnly) });
  expect(store.getState().labTestReducer.selectedLab).not.toHaveProperty("is_cashless");
  await act(async () => navigate("TestListing", { labId: LABS.cashOnly.id }));
  await screen.findByText("Fever Panel");
  // Both the coverage and the prices have to arrive without a press on any test. The discounted
  // 720 is the 800 less 10 percent.
  expect(store.getState().labTestReducer).toMatchObject({
    selectedLab: { is_cashless: 1 },
    selectedLabTest: [{ test_name: "Complete Blood Count" }],
    prices: { total: 800, discounted: 720 },
  });
});

test("a test that joins the cart from a list that stayed open costs what it does by now", async () => {
  const lab = { id: LABS.usual.id, name: LABS.usual.name };
  // The price of 10 differs from what the sandbox itself charges, so the total tells which of the
  // two was used.
  const tests = [{ test_id: 2, test_name: "Lipid Profile", test_price: 10 }];
  replyOnce(`/labs/${lab.id}/tests`, { status: true, data: { lab, tests } });
  await openRoute("TestListing", { labId: lab.id }, { as: "regular", state: labCart() });
  // The real function is taken out before the spy is set; otherwise the replacement would call
  // itself without end.
  const { now } = Date;
  // Moves the clock two hours ahead, so that the list on screen counts as old when the test is
  // pressed.
  const clock = jest.spyOn(Date, "now").mockImplementation(() => now() + 2 * 60 * 60 * 1000);
  await press("Lipid Profile");
  await waitFor(() => expect(store.getState().labTestReducer.prices.total).toBe(2900));
  clock.mockRestore();
});

test("a lab's bundles show without its tests, which can be asked for again", async () => {
  // Only the request for the tests is refused, so the bundles have to show without it.
  sandbox.faults = [{ match: `/labs/${LABS.usual.id}/tests`, mode: "refuse", times: 1 }];
  await openRoute("TestListing", { labId: LABS.usual.id }, { as: "regular" });
  await screen.findByText("Full Body Checkup");
  await press("Try again");
  await screen.findByText("Complete Blood Count");
});

test("the search text of one lab is not taken along to the next", async () => {
  await openRoute("TestListing", { labId: LABS.usual.id }, { as: "regular" });
  fireEvent.changeText(await screen.findByLabelText("Search lab test"), "heart");
  // The same route opens with another lab id, which must give an empty search box.
  await act(async () => navigate("TestListing", { labId: LABS.cashOnly.id }));
  expect(screen.getByLabelText("Search lab test")).toHaveDisplayValue("");
});
