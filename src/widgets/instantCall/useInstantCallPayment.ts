import { useState } from "react";

import { failureText, Refusal } from "@/api/core/failures";
import { instantBookingPayment } from "@/api/instantCall";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { ServerId } from "@/model/flags";
import type { InstantSpeciality } from "@/model/instantCall";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import type { AppNavigation } from "@/navigation/routeParams";
import { storeWalletBalance } from "@/services/account/storeWalletBalance";
import { readAmount } from "@/services/texts/price";
import { useUser } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";

import type { PatientChoiceState } from "../checkout/patient/usePatientChoice";

type Options = {
  navigation: AppNavigation;
  patients: PatientChoiceState;
  onPaid: () => void;
  onPaidAtGateway?: () => void;
};

interface Choices {
  paymentMethod: string;
  walletUsage: boolean;
  /** What analytics call the method. */
  methodName?: string;
}

/** Pays for an instant call, once: coming back to the payment step and choosing again only leads on. */
export function useInstantCallPayment({ navigation, patients, onPaid, onPaidAtGateway }: Options) {
  const user = useUser();
  const [paid, setPaid] = useState<{ queueId?: ServerId }>();

  async function book(speciality: InstantSpeciality, choices: Choices) {
    const { data } = await instantBookingPayment(user.token, {
      userId: user.ID,
      patientId: (await patients.resolve())?.patient_id ?? "",
      specializationId: speciality.specialization_id,
      selectedPayment: choices.paymentMethod,
      useWallet: choices.walletUsage,
    });
    if (!data?.is_paid && !data?.payment_link) throw new Refusal(undefined);
    return { ...data, ...choices, fee: speciality.price };
  }

  const payment = useAction(book, {
    onSuccess({ is_paid, payment_link, online_patient_queue_id, walletUsage, methodName, fee }) {
      function settle() {
        // No reply reports the new balance, and the next payment step reads it from the user's record.
        if (walletUsage) storeWalletBalance(Math.max(readAmount(user.wallet_amount) - fee, 0), user.token);
        setPaid({ queueId: online_patient_queue_id });
        onPaid();
      }

      if (is_paid) return settle();
      NavigateTo({ navigation }, "InstantCallPaymentWebView", {
        paymentUrl: payment_link,
        getPaymentConfirmation(confirmed) {
          if (!confirmed) return;
          onPaidAtGateway?.();
          settle();
        },
        eventEnityType: methodName,
        fee,
      });
    },
    onError: (failure) => HVBaseComponent.renderErrorToast(failureText(failure)),
  });

  return {
    busy: payment.busy,
    /** The paid call's place in the queue, by which it is refunded. */
    queueId: paid?.queueId,
    pay(speciality: InstantSpeciality, choices: Choices) {
      if (paid) onPaid();
      else if (navigation.isFocused()) payment.run(speciality, choices);
    },
  };
}
