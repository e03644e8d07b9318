/*
 * Drives the cart's order form from opening to confirmation against the sandbox, and compares the
 * money shown on screen with the money the sandbox recorded. The table covers the ways to split
 * one total between cash or card and a balance. The two tests after it cover a delivery charge
 * that changes while the form is open, and a wallet switch that must keep its position when the
 * user is set again.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { DOMAIN } from "@/api/core/bases";
import { setUser } from "@/state/slices/user";
import { store } from "@/state/store";
import { type AccountName, seededAccount } from "@sandbox/accounts/seed";
import { onlineShareOf } from "@sandbox/orders/order";
import { press } from "@test/interact";
import { currentRoute, openRoute } from "@test/openRoute";
import { replyOnce } from "@test/replyOnce";
import { sandbox, sessionOf } from "@test/sandbox";
import { cartOf } from "@test/screens/pharmacy";

/** Two of each of two medicines, and the delivery. */
const TOTAL = 1480;

/**
 * In each row shown and fromBalance add up to TOTAL: shown is what the chosen method still has to
 * pay, fromBalance what the wallet or plan gives. A wallet left out counts as 0, and balance is
 * the label of the switch to look for.
 */
type Case = {
  as: AccountName;
  wallet?: number;
  row: string;
  balance?: string;
  walletOff?: boolean;
  shown: number;
  fromBalance: number;
};

const openForm = (as: AccountName) =>
  openRoute(
    "Pharmacy",
    { screen: "PharmacyOrderDetail", params: { from: "MedicineCart" } },
    { as, state: cartOf(DOMAIN.slice(0, -1)) },
  );

// With 400 in the wallet, paying online leaves 1480 - 400 = 1080 for the card, while cash leaves
// the full 1480. A wallet of 2000 covers everything, so 0 is shown and just 1480 is taken.
test.each<[string, Case]>([
  ["cash", { as: "regular", wallet: 400, row: "Cash on Delivery", shown: TOTAL, fromBalance: 0 }],
  ["a card and the wallet", { as: "regular", wallet: 400, row: "Pay Online Now", shown: 1080, fromBalance: 400 }],
  [
    "a card alone",
    { as: "regular", wallet: 400, row: "Pay Online Now", walletOff: true, shown: TOTAL, fromBalance: 0 },
  ],
  ["the wallet alone", { as: "regular", wallet: 2000, row: "Pay Online Now", shown: 0, fromBalance: TOTAL }],
  [
    "the health plan",
    { as: "insured", row: "Pay Online Now", balance: "Use OPD balance", shown: 0, fromBalance: TOTAL },
  ],
])(
  "medicines paid by %s cost what the form showed",
  async (_, { as, wallet = 0, row, balance = "Use wallet balance", walletOff, shown, fromBalance }) => {
    // Has to come before the form opens, so that the form works with this balance from the start.
    seededAccount(sandbox.world.accounts, as).wallet = wallet;
    await openForm(as);
    await press(row);
    const balanceSwitch = screen.getByRole("switch", { name: balance });
    if (walletOff) fireEvent.press(balanceSwitch);
    fireEvent.changeText(screen.getByPlaceholderText("Enter your complete home address"), "House 1");
    expect(screen.getByRole("radio", { checked: true })).toHaveTextContent(`${row}Rs. ${shown.toLocaleString("en")}`);

    // The sandbox may already hold orders, so only those added after this count are compared.
    const earlier = sandbox.world.orders.length;
    await press("Confirm Order");
    await waitFor(() => expect(currentRoute()?.name).not.toBe("PharmacyOrderDetail"));
    const charges = sandbox.world.orders
      .slice(earlier)
      .map((order) => [onlineShareOf(order), order.prepaid?.amount ?? 0]);
    // One pair in the list also proves that confirming once placed exactly one order.
    expect(charges).toEqual([[shown, fromBalance]]);
  },
);

// The form opens with a charge of 50, while the renewed settings say 150. The first confirm must
// therefore place nothing and show the new charge; the second one books at the price now on screen
// and leaves 2000 - 1480 = 520 in the wallet.
test("a delivery charge that has risen since the form opened is shown before the wallet pays it", async () => {
  const account = Object.assign(seededAccount(sandbox.world.accounts, "regular"), { wallet: 2000 });
  const earlier = sandbox.world.orders.length;
  replyOnce("settings/pharmacy", { status: true, data: { delivery_charges: 50, prepayment_allowed: 1 } });
  await openForm("regular");
  await screen.findByText("Delivery Charges: Rs. 50");
  fireEvent.changeText(screen.getByPlaceholderText("Enter your complete home address"), "House 1");
  await press("Confirm Order");
  await screen.findByText(/The price of your cart has changed/);
  await screen.findByText("Delivery Charges: Rs. 150");
  expect(sandbox.world.orders).toHaveLength(earlier);

  await press("Confirm Order");
  await waitFor(() => expect(currentRoute()?.name).toBe("MedicineBookingSuccess"));
  expect(account.wallet).toBe(2000 - TOTAL);
});

test("a wallet that is not to be used stays out of it when its user signs in again", async () => {
  await openForm("regular");
  const wallet = await screen.findByRole("switch", { name: "Use wallet balance" });
  fireEvent.press(wallet);
  await act(async () => store.dispatch(setUser(sessionOf("regular"))));
  // The first request came from opening the form, the second follows the new sign-in.
  await waitFor(() => expect(sandbox.requestsTo("settings/pharmacy")).toHaveLength(2));
  // The switch is already off at this point, so checking at once would prove nothing. The timeout
  // lets updates that are still waiting run first.
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  expect(wallet).not.toBeChecked();
});
