/*
 * Runs the wallet and referral screens against the sandbox, whose ledger the tests credit directly
 * to imitate money that arrives from elsewhere. The wallet tests check that the balance and the
 * rows catch up after a push, a return or a later page. The regular account starts at Rs. 1,500
 * with a welcome credit, and the expected sums build on that.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { RefreshControl } from "react-native";

import { openDestination } from "@/navigation/NavigationService";
import * as sharing from "@platform/sharing";
import { seededAccount } from "@sandbox/accounts/seed";
import { creditWallet } from "@sandbox/wallet/ledger";
import { press } from "@test/interact";
import { openRoute } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox } from "@test/sandbox";

test("a failed refresh is told, and keeps the balance and the rows", async () => {
  await openRoute("WalletScreen", undefined, { as: "regular" });
  await screen.findByText("Welcome credit");

  // Set after the first load has succeeded, so that only the refresh fails.
  sandbox.faults = [{ match: "wallet_transaction_history", mode: "http-500" }];
  await act(async () => screen.UNSAFE_getAllByType(RefreshControl).at(-1)?.props.onRefresh());
  await screen.findByTestId("error-toast");
  expect(screen.getByText("Rs. 1,500")).toBeOnTheScreen();
  expect(screen.getByText("Welcome credit")).toBeOnTheScreen();
});

test("a push about the wallet shows its new balance, also while the wallet is open", async () => {
  await openRoute("WalletScreen", undefined, { as: "regular" });
  await screen.findByText("Rs. 1,500");
  // The credit comes before the push, which carries no amount: the new 1,500 + 200 = 1,700 must
  // come from a fresh load.
  creditWallet(seededAccount(sandbox.world.accounts, "regular"), 200, "Referral reward");
  await phone.receive({ push: { data: { type: "Wallet" } }, state: "opened" });

  await screen.findByText("Rs. 1,700");
  expect(screen.getByText("Referral reward")).toBeOnTheScreen();
});

test("a double tap on the invitation opens one share sheet", async () => {
  const share = jest.spyOn(sharing, "shareLink").mockResolvedValue();
  await openRoute("Referral", undefined, { as: "regular" });
  await press("Invite Now");
  await press("Invite Now");
  expect(share).toHaveBeenCalledTimes(1);
});

test("a refund that came while the wallet was covered shows when the patient comes back to it", async () => {
  await openRoute("WalletScreen", undefined, { as: "regular" });
  await screen.findByText("Rs. 1,500");
  await act(async () => openDestination({ name: "Referral" }));
  // Credited while the other screen lies on top, so only the return can bring it in.
  creditWallet(seededAccount(sandbox.world.accounts, "regular"), 200, "Refund");

  phone.pressBack();
  await screen.findByText("Rs. 1,700");
});

test("a refund that comes between two pages shows, and no row shows twice", async () => {
  const account = seededAccount(sandbox.world.accounts, "regular");
  for (let n = 1; n <= 20; n++) creditWallet(account, n, `Reward ${n}`);
  await openRoute("WalletScreen", undefined, { as: "regular" });
  const newest = await screen.findByText("Reward 20");
  // Moves every row down by one. The refund and Rewards 20 to 7 now make up the first 15 rows, so
  // Reward 6, which closed the loaded page, opens the second one.
  creditWallet(account, 500, "Refund");

  fireEvent(newest, "endReached");
  await screen.findByText("Refund");
  // The first of the second page by now.
  expect(screen.getAllByText("Reward 6")).toHaveLength(1);
  // The oldest row lies beyond the first page, so this shows that the later page is there too.
  expect(screen.getByText("Welcome credit")).toBeOnTheScreen();
});
