import { useState, useRef } from "react";

import { failureText, Refusal, failureBody } from "@/api/core/failures";
import type { Token } from "@/api/core/headers";
import { instantBookingPayment, type InstantCallBookingRequest } from "@/api/instantCall";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { ServerId } from "@/model/flags";
import type { InstantCallPayment, InstantSpeciality } from "@/model/instantCall";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import type { AppNavigation } from "@/navigation/routeParams";
import { refreshBalances } from "@/services/account/freshBalance";
import { useUser } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";

import type { PatientChoiceState } from "../checkout/patient/usePatientChoice";
import { findQueuedCalls } from "./findQueuedCalls";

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

interface Attempt {
  request: InstantCallBookingRequest;
  choices: Choices;
  /** Leads to the gateway. */
  reply?: InstantCallPayment;
}

/** The user's paid call in a speciality, as the reply to its payment would have told it. */
async function findPaidCall(token: Token, { specialization_id }: InstantSpeciality) {
  const calls = await findQueuedCalls(token);
  const call = calls.find((queued) => String(queued.specialization_id) === String(specialization_id));
  return call && { is_paid: true, online_patient_queue_id: call.queue_id, payment_link: undefined };
}

/** The latest unsettled attempt of any checkout: one that was closed may have been paid as well. */
let leftBehind: Attempt | undefined;

const leaveBehind = (attempt?: Attempt) => void (leftBehind = attempt);

/** Its page is not opened again, since the call may be over. */
function findLeftBehind(userId: ServerId | undefined, { specialization_id }: InstantSpeciality): Attempt | undefined {
  const { request, choices } = leftBehind ?? {};
  const isSameCall = request?.userId === userId && String(request?.specializationId) === String(specialization_id);
  return request && choices && isSameCall ? { request, choices } : undefined;
}

/** Pays for an instant call, once: coming back to the payment step and choosing again only leads on. */
export function useInstantCallPayment({ navigation, patients, onPaid, onPaidAtGateway }: Options) {
  const user = useUser();
  const [paid, setPaid] = useState<{ queueId?: ServerId }>();

  // A payment from the wallet that got no answer, or whose gateway page was left, may have gone through all the same.
  const unsettled = useRef<Attempt>(undefined);

  function keep(attempt: Attempt) {
    unsettled.current = attempt;
    leaveBehind(attempt);
  }

  async function book(speciality: InstantSpeciality, choices: Choices) {
    const earlier = unsettled.current ?? findLeftBehind(user.ID, speciality);
    const paidCall = earlier && (await findPaidCall(user.token, speciality));
    if (paidCall) return { ...paidCall, ...choices, ...earlier.choices, fee: speciality.price };

    const request = {
      userId: user.ID,
      patientId: (await patients.resolve())?.patient_id ?? "",
      specializationId: speciality.specialization_id,
      selectedPayment: choices.paymentMethod,
      useWallet: choices.walletUsage,
    };
    // A page takes one payment, and a second page would take another. A declined payment may have closed it for good,
    // so it opens again only once.
    if (earlier?.reply && JSON.stringify(earlier.request) === JSON.stringify(request)) {
      keep({ ...earlier, reply: undefined });
      return { ...earlier.reply, ...choices, fee: speciality.price };
    }

    const { data } = await instantBookingPayment(user.token, request).catch((failure: unknown) => {
      if (choices.walletUsage && !failureBody(failure)) keep({ request, choices });
      throw failure;
    });
    if (!data?.is_paid && !data?.payment_link) throw new Refusal(undefined);
    if (!data.is_paid) keep({ request, choices, reply: data });
    return { ...data, ...choices, fee: speciality.price };
  }

  const payment = useAction(book, {
    onSuccess({ is_paid, payment_link, online_patient_queue_id, walletUsage, methodName, fee }) {
      function settle() {
        // No reply reports the new balance, and the next payment step reads it from the user's record.
        if (walletUsage) void refreshBalances();
        leaveBehind();
        setPaid({ queueId: online_patient_queue_id });
        onPaid();
      }

      if (is_paid) return settle();
      // The patient has followed a link meanwhile. Back here, choosing the method again opens this same page.
      if (!navigation.isFocused()) return;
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
