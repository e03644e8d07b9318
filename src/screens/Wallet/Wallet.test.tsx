import { act, screen } from "@testing-library/react-native";
import { RefreshControl } from "react-native";

import * as sharing from "@platform/sharing";
import { press } from "@test/interact";
import { openRoute } from "@test/openRoute";
import { sandbox } from "@test/sandbox";

test("a failed refresh is told, and keeps the balance and the rows", async () => {
  await openRoute("WalletScreen", undefined, { as: "regular" });
  await screen.findByText("Welcome credit");

  sandbox.faults = [{ match: "wallet_transaction_history", mode: "http-500" }];
  await act(async () => screen.UNSAFE_getAllByType(RefreshControl).at(-1)?.props.onRefresh());
  await screen.findByTestId("error-toast");
  expect(screen.getByText("Rs. 1,500")).toBeOnTheScreen();
  expect(screen.getByText("Welcome credit")).toBeOnTheScreen();
});

test("a double tap on the invitation opens one share sheet", async () => {
  const share = jest.spyOn(sharing, "shareLink").mockResolvedValue();
  await openRoute("Referral", undefined, { as: "regular" });
  await press("Invite Now");
  await press("Invite Now");
  expect(share).toHaveBeenCalledTimes(1);
});
