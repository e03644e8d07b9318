import { useState } from "react";

import { failureText } from "@/api/core/failures";
import { getUserPaymentMethods } from "@/api/paymentMethods";
import { withParam, withWallet } from "@/components/gateway/gatewayAddress";
import { isInsured } from "@/model/user";
import { log } from "@/platform/log";
import { useLoad } from "@/services/hooks/useLoad";
import { readAmount } from "@/services/price";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { useUser } from "@/state/hooks";
import { getDataOrNull } from "@/state/KeyValueStorage";

import {
  defaultPaymentOption,
  isCovered,
  isOnlinePaymentAllowed,
  type Booking,
  type PaymentOption,
} from "./paymentRules";

/** How the user is going to pay. It starts from the booking that the screen was opened with. */
export function usePaymentChoice(opening: Booking = {}) {
  const user = useUser();
  const insured = isInsured(user);
  const [option, setOption] = useState(defaultPaymentOption(opening));
  const [walletSwitch, setWalletSwitch] = useState(isOnlinePaymentAllowed(opening) && !isCovered(opening, insured));

  const signedIn = { enabled: Boolean(user.token) };
  const wallet = useLoad(() => getDataOrNull(AppStorageKeys.WALLET_AMOUNT), [], signedIn);
  const recent = useLoad(() => getUserPaymentMethods(user.token, { getRecent: true }), [], {
    ...signedIn,
    onError: (failure) => log.warn("Could not load the recent payment method:", failureText(failure)),
  });
  const recentPaymentMethod = Array.isArray(recent.data?.data) ? undefined : recent.data?.data;

  return {
    insured,
    option,
    walletSwitch,
    // The switch starts on, so a balance that was never stored must not go unseen.
    // The insured home stores the plan's balance under the same key, and that cannot pay for an uncovered visit.
    walletAmount: readAmount(insured ? user.wallet_amount : (wallet.data ?? user.wallet_amount)),
    recentPaymentMethod,
    loadingPaymentMethod: recent.loading,
    toggleWallet: () => setWalletSwitch(!walletSwitch),

    choose(chosen: PaymentOption) {
      setOption(chosen);
      setWalletSwitch(chosen === "online");
    },

    getPaymentUrl(url = "") {
      const id = recentPaymentMethod?.id;
      return withWallet(id ? withParam(url, "payment_method_id", id) : url, walletSwitch);
    },
  };
}

export type PaymentChoice = ReturnType<typeof usePaymentChoice>;
