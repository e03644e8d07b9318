/*
 * Shows an account's wallet and handles its referral links. The wallet is only read here; the
 * balance and the history come straight from the account. An invitation makes a round trip: the
 * short-link route moves the code from the link's invitedBy parameter into a /go/ path, and
 * opening that path redirects to the home page with invitedBy restored.
 */
import type { ReferralInfo } from "@/model/referral";
import type { WalletTransaction } from "@/model/wallet";

import type { WalletEntry } from "../accounts/account";
import { type Api, redirect } from "../core/api";
import { pageOf } from "../core/paging";
import { serverTime } from "../core/time";
import { rupees } from "../payments/money";

const REWARD = 200;

/**
 * The sign becomes the type and the amount loses it: an entry of -500 is sent as USE with 500.
 */
const transactionOf = ({ amount, label, at }: WalletEntry): WalletTransaction => ({
  transaction_type: amount < 0 ? "USE" : "ADD",
  wallet_type: label,
  date: serverTime(at),
  transaction_ammount: Math.abs(amount),
});

export function walletRoutes(api: Api) {
  api.post("api/v5/user/wallet_transaction_history", (call) => {
    const { wallet, walletHistory } = call.account();
    return {
      status: true,
      response: {
        current_balance: wallet,
        transaction_history: pageOf(walletHistory, call.number("page") ?? 1, 15).map(transactionOf),
      },
    };
  });

  api.get("api/v5/user/referral", (call) => {
    const data: ReferralInfo = {
      referral_code: `HV-${call.account().id}`,
      referral_amount: REWARD,
      referred_user_description: `Book a doctor on Heliva, and we each get ${rupees(REWARD)}.`,
    };
    return { status: true, data };
  });

  // The short-link service.
  api.post("_sandbox/short-links", (call) => ({
    shortLink: `${call.origin}/go/${new URL(call.required("link")).searchParams.get("invitedBy")}`,
  }));
  // Encoding keeps a code with characters such as & inside the one parameter.
  api.get("go/:code", (call) => redirect(`${call.origin}/?invitedBy=${encodeURIComponent(call.required("code"))}`));
}
