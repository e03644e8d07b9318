/*
 * Checks that the payment screens name the balance they draw on and what was paid, and that a
 * changed balance stops a booking. Each test opens a real route as a seeded account and acts
 * through what is on the screen. Some then alter that account in the sandbox behind the open
 * screen, so that what is shown and what the server holds no longer agree. The requests sent are
 * checked as well as the texts.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { seededAccount } from "@sandbox/accounts/seed";
import { LABS } from "@sandbox/labs/catalogue";
import { fieldsSentTo, press } from "@test/interact";
import { currentRoute, openRoute } from "@test/openRoute";
import { sandbox } from "@test/sandbox";
import { labCart } from "@test/screens/labs";

/**
 * The usual test cart with its lab marked as cashless, which makes the order draw on the OPD
 * balance instead of the wallet.
 */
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

  // The classic screen has to use the same name for the balance as the redesigned one.
  await openRoute("ConfirmLabTest", undefined, { as: "insured", state: coveredCart() });
  await screen.findByRole("switch", { name: "Use OPD balance" });
});

test.each([
  { route: "LabPaymentRedesigned", method: "Credit / Debit Card", confirm: "Proceed" },
  { route: "ConfirmLabTest", method: "Pay Online Now", confirm: "Confirm Booking" },
] as const)("$route offers the wallet once the health plan has ended", async ({ route, method, confirm }) => {
  // The wallet is filled before the screen opens, so there is a second balance to fall back on
  // once the plan is gone.
  const account = Object.assign(seededAccount(sandbox.world.accounts, "insured"), { wallet: 2000 });
  const params = { serviceMode: "LAB_VISIT" as const, prescriptions: [], patient: { patient_id: account.holder.id } };
  await openRoute(route, params, { as: "insured", state: coveredCart() });
  await press(method);
  await screen.findByRole("switch", { name: "Use OPD balance" });
  // The plan ends only after its switch has appeared. Ended earlier, the screen would never have
  // shown a balance that is out of date.
  account.plans = [];
  await press(confirm);
  await screen.findByText(/Your balance has changed/);
  await screen.findByRole("switch", { name: "Use wallet balance" });
  // The first confirmation must end at the notice, with no booking sent, since the user agreed to
  // another balance.
  expect(sandbox.requestsTo("lab-booking")).toEqual([]);
});

test("an order after the health plan has ended is not paid from the wallet while that is not shown", async () => {
  const account = Object.assign(seededAccount(sandbox.world.accounts, "insured"), { wallet: 2000 });
  // Requests that match this path fail, so the screen cannot load the lab's tests afresh and has
  // no wallet switch to offer.
  sandbox.faults = [{ match: "/tests/", mode: "http-500" }];
  await openRoute("ConfirmLabTest", undefined, { as: "insured", state: coveredCart() });
  await screen.findByRole("switch", { name: "Use OPD balance" });
  account.plans = [];
  await press("Confirm Booking");
  await screen.findByText(/Your balance has changed/);
  await press("Confirm Booking");
  await waitFor(() => expect(currentRoute()?.name).toBe("LabPaymentWebView"));
  // The second confirmation does book, but the 2000 in the wallet stays untouched because its use
  // was never offered on the screen.
  expect(fieldsSentTo("lab-booking")).toMatchObject([{ use_wallet: "0" }]);
});

// The order costs 600. A wallet of 1000 pays all of it, and one of 100 leaves 500 for the payment
// page. Both must end with 600 named as paid.
test.each([
  { part: "the whole order", wallet: 1000 },
  { part: "a part of it", wallet: 100 },
])("the classic confirmation names all that was paid when the wallet has paid $part", async ({ wallet }) => {
  seededAccount(sandbox.world.accounts, "regular").wallet = wallet;
  await openRoute("ConfirmLabTest", undefined, { as: "regular", state: labCart() });
  // Waits for the balance to be shown, so that the confirmation is not pressed before it counts.
  await screen.findByText(`Rs. ${wallet}`);
  await press("Confirm Booking");
  if (wallet < 600) {
    const page = await screen.findByLabelText("Payment page");
    // Stands in for the payment page moving to its success address, which is how the app learns
    // that the payment went through.
    await act(async () => fireEvent(page, "navigationStateChange", { url: "https://pay.example/booking-success" }));
  }
  await screen.findByText("You have paid this amount");
  expect(screen.getByText("Rs. 600")).toBeOnTheScreen();
});
