/*
 * Keeps the chosen way of paying and whether the balance is used, and prices the cart for both
 * ways at once. The wallet switch feeds into the totals: when it is off, the online bill is worked
 * out with a balance of 0.
 */
import { useState } from "react";

import { type PaymentType, isCashless } from "@/model/lab";
import { useFreshBalances } from "@/services/account/useFreshBalances";
import { PAYMENT_CASH, PAYMENT_ONLINE } from "@/services/constants";
import { useUser } from "@/state/hooks";

import type { LabCart } from "../cart/useLabCart";
import { balanceAt, buildPaymentSummary } from "../ordering/bill";

/** Only an online payment draws on the balance. */
const getPaymentTotals = (cart: LabCart, balance: number) => ({
  CASH: buildPaymentSummary(cart, 0, PAYMENT_CASH),
  ONLINE: buildPaymentSummary(cart, balance, PAYMENT_ONLINE),
});

/** The choice between cash at the lab and paying online, with what each would cost. */
export function useClassicPayment(cart: LabCart) {
  useFreshBalances();
  const balance = balanceAt(cart.lab, useUser());
  const [selectedPayment, setSelectedPayment] = useState<PaymentType>(
    cart.lab?.prepayment_allowed ? PAYMENT_ONLINE : PAYMENT_CASH,
  );
  const [walletOn, setWalletOn] = useState(true);

  return {
    selectedPayment,
    balance,
    walletOn,
    setWalletOn,
    totals: getPaymentTotals(cart, walletOn ? balance : 0),
    handlePaymentSelection: (method: PaymentType) => {
      // Pressing the method already chosen must not reset a wallet switch that was turned by hand.
      if (method === selectedPayment) return;
      setSelectedPayment(method);
      // Changing to cash turns the balance off, except at a cashless lab, while changing to online
      // turns it on again.
      setWalletOn(method === PAYMENT_ONLINE || isCashless(cart.lab));
    },
  };
}

export type ClassicPayment = ReturnType<typeof useClassicPayment>;
