import { useState } from "react";

import { failureText } from "@/api/core/failures";
import { getUserPaymentMethods } from "@/api/paymentMethods";
import { readAmount } from "@/model/amount";
import { isInsured } from "@/model/user";
import { useFreshBalances } from "@/services/account/useFreshBalances";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { useUser } from "@/state/hooks";
import { getDataOrNull } from "@/state/KeyValueStorage";
import { withParam, withWallet } from "@/widgets/gateway/gatewayAddress";
import { useLoad } from "@foundation/loading/useLoad";
import { log } from "@platform/log";

import { defaultPaymentOption, takesWallet, type Booking, type PaymentOption } from "./paymentRules";

interface Options {
  /** What the screen was opened with, from which the wallet's switch starts. */
  opening: Booking | undefined;
  booking: Booking | undefined;
  /** False when an appointment is only moved, which asks nothing about payment. */
  isAsked: boolean;
}

export function usePaymentChoice({ opening = {}, booking = opening, isAsked }: Options) {
  const user = useUser();
  const insured = isInsured(user);
  const [chosen, setChosen] = useState<PaymentOption>();
  const [wantsWallet, setWantsWallet] = useState(takesWallet(opening, insured));

  useFreshBalances();
  const wallet = useLoad(() => getDataOrNull(AppStorageKeys.WALLET_AMOUNT), []);
  const recent = useLoad(() => getUserPaymentMethods(user.token, { getRecent: true }), [], {
    onError: (failure) => log.warn("Could not load the recent payment method:", failureText(failure)),
  });
  const recentPaymentMethod = Array.isArray(recent.data?.data) ? undefined : recent.data?.data;

  // The stored balance comes second: a home load does not renew it, and the insured home puts the plan's in its place.
  const walletAmount = readAmount(user.wallet_amount ?? (insured ? 0 : wallet.data)) ?? 0;
  const showsWallet = isAsked && takesWallet(booking, insured) && walletAmount > 0;
  // A switch that is not shown must not spend the wallet, whose real balance may be more than is known here.
  const walletSwitch = wantsWallet && showsWallet;

  return {
    insured,
    option: chosen ?? defaultPaymentOption(booking),
    walletSwitch,
    showsWallet,
    walletAmount,
    recentPaymentMethod,
    loadingPaymentMethod: recent.loading,
    toggleWallet: () => setWantsWallet(!walletSwitch),

    choose(option: PaymentOption) {
      setChosen(option);
      setWantsWallet(option === "online");
    },

    getPaymentUrl(url = "") {
      const id = recentPaymentMethod?.id;
      return withWallet(id ? withParam(url, "payment_method_id", id) : url, walletSwitch);
    },
  };
}

export type PaymentChoice = ReturnType<typeof usePaymentChoice>;
