/*
 * Lists two cases for the regular account, each with one text and one load.
 */
import type { ScreenCase } from "./screenCase";

export const walletScreens: ScreenCase[] = [
  { route: "WalletScreen", as: "regular", shows: "Welcome credit", loads: ["wallet_transaction_history"] },
  { route: "Referral", as: "regular", shows: "Earn Rs. 200 by inviting friends", loads: ["user/referral"] },
];
