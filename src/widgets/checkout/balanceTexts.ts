import type { BalanceField } from "@/services/account/freshBalance";

/** An order draws on the wallet or, where a health plan covers it, on the plan. The patient is told which. */
export const balanceTexts: Record<BalanceField, { title: string; use: string; deduction: string }> = {
  wallet_amount: { title: "Wallet Available Balance", use: "Use wallet balance", deduction: "Heliva Wallet" },
  opd_balance: { title: "Available OPD Balance", use: "Use OPD balance", deduction: "OPD Balance" },
};
