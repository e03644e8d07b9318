/*
 * Runs the gateway page in the whole app against the sandbox server. The tests cover leaving the
 * page, what counts as the outcome of a payment, and what becomes of the order, the cart and the
 * prescriptions when replies or pages are lost. Several start at the checkout instead, because the
 * files are uploaded while the order is placed.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { navigate, navigationRef } from "@/navigation/NavigationService";
import { signOutUser } from "@/services/account/signOutUser";
import { keepNote } from "@/services/orders/sentOrders";
import { currentUser, store } from "@/state/store";
import { ORDERS } from "@sandbox/orders/seed";
import { holdReply } from "@test/holdReply";
import { press } from "@test/interact";
import { loseReplyTo } from "@test/loseReply";
import { currentRoute, openRoute, startApp } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox } from "@test/sandbox";
import { labCart } from "@test/screens/labs";

test("the payment page is not left unasked, even before its code has loaded", async () => {
  await startApp({ as: "regular" });
  act(() => navigate("LabPaymentWebView", { paymentUrl: "https://pay.example/1", screen: "PharmacyOrder" }));
  // Follows the navigation without a wait, so the screen has had no chance to add its own
  // listener. The route must hold all the same.
  act(() => navigationRef.goBack());
  expect(currentRoute()?.name).toBe("LabPaymentWebView");

  await screen.findByLabelText("Payment page");
  // Now the page is mounted, and the same step back has to raise the question.
  await act(async () => navigationRef.goBack());
  await screen.findByText("Cancel Payment?");
});

test("the address that loads confirms a payment, even if a form was posted to it, empties the cart and tells Home", async () => {
  await startApp({ as: "regular", state: labCart() });
  const { selectedLab: lab, selectedLabTest: items } = store.getState().labTestReducer;
  const placed = { orderId: 1, isPaid: false };
  const order = { kind: "lab", goods: "CBC", sentAt: Date.now(), terms: "", content: "" } as const;
  // Ties order 1 to the goods still in the cart. The confirmation knows just the order's id, and
  // needs this note to tell which goods to take out.
  await keepNote(currentUser(), { ...order, placed, inCart: { lab, items } });
  const params = { paymentUrl: "https://pay.example/1", orderId: 1, successParamsRedesigned: {} };
  act(() => navigate("LabPaymentWebView", params));
  const page = await screen.findByLabelText("Payment page");
  const url = "https://pay.example/booking-success";
  // The outcome word stands only inside the `returnUrl` parameter here, which must not pass for
  // the outcome address itself.
  await act(async () => fireEvent(page, "navigationStateChange", { url: `https://pay.example/1?returnUrl=${url}` }));

  // Being asked whether the address may load must answer yes and change nothing, since the load
  // may be what completes the payment. The page ends only with the navigation event further down.
  expect(page.props.onShouldStartLoadWithRequest({ url })).toBe(true);
  expect(currentRoute()?.name).toBe("LabPaymentWebView");
  // Counted just before the outcome, so that exactly one more request can be put down to the
  // confirmation and not to the start of the app.
  const loads = sandbox.requestsTo("home/cards").length;
  await act(async () => fireEvent(page, "navigationStateChange", { url }));
  await waitFor(() => expect(currentRoute()?.name).toBe("LabTestBookSuccessFullyRedesigned"));
  expect(store.getState().labTestReducer.selectedLabTest).toEqual([]);
  expect(sandbox.requestsTo("home/cards")).toHaveLength(loads + 1);
});

test("an order that the server still takes for unpaid is not offered for payment again", async () => {
  await startApp({ as: "regular" });
  // The sandbox order is left unpaid on purpose. What speaks for the payment is the
  // `paidOnGateway` flag that the page adds to these params on its way to the confirmation.
  const paid = { paymentUrl: "https://pay.example/1", successParamsRedesigned: { orderId: ORDERS.labVoucher } };
  act(() => navigate("LabPaymentWebView", paid));
  const page = await screen.findByLabelText("Payment page");
  await act(async () => fireEvent(page, "navigationStateChange", { url: "https://pay.example/booking-success" }));

  await screen.findByText("Paid Online");
  expect(screen.queryByText("Pay Now")).toBeNull();
});

/**
 * Opens the checkout with a patient and one file to upload. The default cart is built anew for
 * each call, so a test that needs a different one changes its own copy and passes it in.
 */
function openCheckoutWithPrescription(state = labCart()) {
  const patient = { patient_id: 100, profile_name: "Ayesha Khan", patient_phone: "03000000001" };
  const prescriptions = [{ name: "a", uri: "a", type: "image/png", size: 1 }];
  return openRoute(
    "LabPaymentRedesigned",
    { patient, serviceMode: "LAB_VISIT", prescriptions },
    { as: "regular", state },
  );
}

test("a prescription whose reply was lost is with the order once, though the payment page was left", async () => {
  const state = labCart();
  // With prepayment required, leaving the gateway page leads back to the checkout and not to a
  // pay-at-lab confirmation, so Proceed can be pressed a second time.
  state.labTestReducer.selectedLab.prepayment_required = 1;
  await openCheckoutWithPrescription(state);
  await press("JazzCash");
  loseReplyTo("upload-prescription");
  await press("Proceed");
  await screen.findByLabelText("Payment page");
  expect(screen.queryByTestId("error-toast")).toBeNull();

  phone.pressBack();
  await press("Go Back");
  await press("Proceed");
  await screen.findByLabelText("Payment page");
  // Proceed ran twice and the first upload's reply was lost, yet the last order must hold the file
  // exactly once: neither missing nor doubled.
  expect(sandbox.world.orders.at(-1)?.prescriptions).toHaveLength(1);
});

test("a prescription that is lost after its patient has signed out is not told to the next user", async () => {
  await openCheckoutWithPrescription();
  await press("Cash at Lab");
  sandbox.faults = [{ match: "upload-prescription", mode: "refuse", times: 1 }];
  // Keeps the refusal back until the patient has signed out, so that it arrives in the next user's
  // time.
  const answer = holdReply("upload-prescription");
  await press("Proceed");
  // The upload must be on its way before the sign-out, or the test would not reach the case it is
  // about.
  await waitFor(() => expect(sandbox.requestsTo("upload-prescription")).toHaveLength(1));
  await act(() => signOutUser());
  await answer();
  await waitFor(() => expect(sandbox.requestsTo(`orders/${sandbox.world.orders.at(-1)?.id}`)).toHaveLength(1));
  // Lets one more timer turn pass, so that a toast would have had time to appear before its
  // absence is checked.
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  expect(screen.queryByTestId("error-toast")).toBeNull();
});

test.each([
  ["lab", { selectedPayment: "ONLINE" }, "Paid Successfully"],
  ["medicine", { screen: "PharmacyOrder" }, "Order Confirmed!"],
] as const)(
  "a %s payment whose last page was lost is confirmed to a patient who goes back",
  async (kind, params, text) => {
    await startApp({ as: "regular" });
    const orderId = kind === "lab" ? ORDERS.paidLab : ORDERS.medicineOnItsWay;
    const order = sandbox.world.orders.find(({ id }) => id === orderId);
    // Marks the order as paid on the server alone. The page never sees an outcome address, so it
    // can learn of the payment only by looking the order up.
    if (order) order.paidOnline = true;
    act(() => navigate("LabPaymentWebView", { paymentUrl: "https://pay.example/1", orderId, ...params }));
    await screen.findByLabelText("Payment page");
    phone.pressBack();
    // The lab order may be paid at the lab, so its back key starts the lookup straight away. The
    // medicine order first asks, and looks up after this answer.
    if (kind === "medicine") await press("Go Back");
    await screen.findByText(text);
  },
);
