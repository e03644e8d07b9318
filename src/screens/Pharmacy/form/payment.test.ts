/*
 * Feeds billOf one set of inputs per row and compares just the fields that the row names.
 */
import { billOf } from "./payment";

/**
 * Amounts lose their fraction: 150.75 counts as 150 and 400.9 as 400, so a cart of 1000 costs
 * 1150, or 750 after the wallet.
 */
const BOTH = { delivery_charges: "150.75", prepayment_allowed: 1 };
const WALLET = { wallet_amount: "400.9" };

// Rows without a fourth input test the default choice, which is online payment with the wallet
// where both are offered.
test.each<[string, Parameters<typeof billOf>, object]>([
  ["the wallet pays a part", [1000, BOTH, WALLET], { method: "ONLINE", due: { CASH: 1150, ONLINE: 750 } }],
  [
    "the plan pays all",
    [1000, BOTH, { ...WALLET, is_medicine_covered: "1", opd_balance: 5000 }],
    { due: { ONLINE: 0 } },
  ],
  [
    "cash leaves the wallet alone",
    [1000, BOTH, WALLET, { method: "CASH", usesWallet: true }],
    { usesWallet: false, due: { ONLINE: 1150 } },
  ],
  ["an unseen wallet is not spent", [1000, BOTH, {}], { offersWallet: false, usesWallet: false }],
  [
    "prepayment overrules cash",
    [1000, { prepayment_required: 1 }, {}, { method: "CASH", usesWallet: false }],
    { offered: ["ONLINE"], method: "ONLINE" },
  ],
  [
    "flags in text do not count",
    [1000, { prepayment_allowed: "1" }, WALLET],
    { offered: ["CASH"], offersWallet: false },
  ],
])("%s", (_, inputs, bill) => {
  expect(billOf(...inputs)).toMatchObject(bill);
});
