import type { Account, WalletEntry } from "../accounts/account";

function record(account: Account, entry: Omit<WalletEntry, "at">) {
  if (entry.amount === 0) return;
  account.wallet += entry.amount;
  account.walletHistory.unshift({ ...entry, at: Date.now() });
}

// Money enters and leaves a wallet only here, so its history always adds up to its balance.

export const debitWallet = (account: Account, amount: number, label: string) =>
  record(account, { amount: -amount, label });

export const creditWallet = (account: Account, amount: number, label: string) => record(account, { amount, label });
