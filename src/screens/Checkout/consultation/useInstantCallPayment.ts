/*
 * Starts the payment for an instant call and reports back once it is paid. The server's answer
 * either says it is paid already, as the response flag shows, or leads to a web page that is
 * handed the same confirmation function. Both ways end in that function, which remembers the
 * payment in a ref, so a later call to pay goes straight to onPaid.
 */
import { useRef } from "react";

import { instantBookingPayment } from "@/api/instantCall";
import type { InstantSpeciality } from "@/model/instantCall";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import type { AppNavigation } from "@/navigation/routeParams";
import { useUser } from "@/state/hooks";
import type { PatientChoiceState } from "@/widgets/checkout/patient/usePatientChoice";
import { useAction } from "@foundation/loading/useAction";

import { showFailure, type BookingChoices } from "./useConsultationBooking";

type Options = { navigation: AppNavigation; patients: PatientChoiceState; fee: number; onPaid: () => void };

/** Pays for an instant call, once: coming back to the payment step and choosing again only leads on. */
export function useInstantCallPayment({ navigation, patients, fee, onPaid }: Options) {
  const user = useUser();
  // A ref, so that pay sees the new value at once, without waiting for a render.
  const isPaid = useRef(false);

  // Also handed to the web page, which may report that nothing was paid. The flag then stays false
  // and a new attempt is possible.
  function getPaymentConfirmation(paid: boolean) {
    if (!paid) return;
    isPaid.current = true;
    onPaid();
  }

  const payment = useAction(
    async (speciality: InstantSpeciality, { paymentMethod, walletUsage }: BookingChoices) =>
      instantBookingPayment(user.token, {
        userId: user.ID,
        patientId: (await patients.resolve())?.patient_id ?? "",
        specializationId: speciality.specialization_id,
        selectedPayment: paymentMethod,
        useWallet: walletUsage,
      }),
    {
      onSuccess({ data }) {
        // A payment that is already settled skips the web page, as there is nothing left to pay
        // there.
        if (data?.is_paid) return getPaymentConfirmation(true);
        const paymentUrl = data?.payment_link;
        NavigateTo({ navigation }, "InstantCallPaymentWebView", { paymentUrl, getPaymentConfirmation, fee });
      },
      onError: showFailure,
    },
  );

  return {
    busy: payment.busy,
    pay(speciality: InstantSpeciality, choices: BookingChoices) {
      // The paid check comes first, so no second charge is requested. An unpaid press is ignored
      // while another screen, such as the payment page, has the focus.
      if (isPaid.current) onPaid();
      else if (navigation.isFocused()) payment.run(speciality, choices);
    },
  };
}
