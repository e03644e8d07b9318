/*
 * Takes a chosen speciality through payment and on to the next step. A run looks for earlier calls
 * first, then asks for a payment, and either goes on at once or opens the gateway's page, whose
 * confirmation goes on later. Between runs, `paid` ends all further paying, and `openedPage` holds
 * the last unpaid reply for one reuse. The notes from `callNotes` let a later run find a payment
 * whose outcome the patient never heard.
 */
import { useState, useRef } from "react";

import { failureText, Refusal } from "@/api/core/failures";
import { getInstantDoctorsList, instantBookingPayment, type InstantCallBookingRequest } from "@/api/instantCall";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { readAmount } from "@/model/amount";
import { isSameId, type ServerId } from "@/model/flags";
import type { InstantCallPayment, InstantSpeciality } from "@/model/instantCall";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import type { AppNavigation } from "@/navigation/routeParams";
import { confirmBalance, refreshBalances } from "@/services/account/freshBalance";
import { tellOfActivity } from "@/services/orders/activityChanges";
import { confirmFee } from "@/services/orders/confirmFee";
import { PRICE_UNKNOWN } from "@/services/texts/messages";
import { useUser } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";

import type { PatientChoiceState } from "../checkout/patient/usePatientChoice";
import { callNotes } from "./callNotes";
import { wantsAnotherCall } from "./wantsAnotherCall";

type Options = {
  navigation: AppNavigation;
  patients: PatientChoiceState;
  /**
   * Runs once the call is known to be paid, and again at each later `pay`.
   */
  onPaid: () => void;
  /**
   * Runs only on the gateway's confirmation, just before `onPaid`.
   */
  onPaidAtGateway?: () => void;
};

interface Choices {
  paymentMethod: string;
  walletUsage: boolean;
  /** What analytics call the method. */
  methodName?: string;
}

/** A gateway page that may have been left. */
interface OpenedPage {
  request: InstantCallBookingRequest;
  reply: InstantCallPayment;
}

/** Pays for an instant call, once: coming back to the payment step and choosing again only leads on. */
export function useInstantCallPayment({ navigation, patients, onPaid, onPaidAtGateway }: Options) {
  const user = useUser();
  // The object itself marks the call as paid, since its `queueId` may be missing.
  const [paid, setPaid] = useState<{ queueId?: ServerId }>();
  const openedPage = useRef<OpenedPage>(undefined);

  async function pay(speciality: InstantSpeciality, choices: Choices, { send }: ReturnType<typeof callNotes>) {
    const request = {
      userId: user.ID,
      patientId: (await patients.resolve())?.patient_id ?? "",
      specializationId: speciality.specialization_id,
      selectedPayment: choices.paymentMethod,
      useWallet: choices.walletUsage,
    };
    // The same choice opens the gateway's page again that was left, as a second page would take a second payment. It does so
    // only once, since a declined payment may have closed the page for good.
    const opened = openedPage.current;
    // Comparing as text takes in every field: the same patient and method with the wallet now
    // switched on make another request, which goes on to a new payment.
    if (opened && JSON.stringify(opened.request) === JSON.stringify(request)) {
      openedPage.current = undefined;
      return opened.reply;
    }

    if (readAmount(speciality.price) === undefined) throw new Refusal({ message: PRICE_UNKNOWN });
    if (choices.walletUsage) {
      // Not awaited here, so that fee and balance are checked side by side. If either check
      // rejects, nothing is sent.
      const isFeeConfirmed = confirmFee({
        shown: speciality.price,
        async lookUp() {
          const offered = (await getInstantDoctorsList(user.token)).data?.list;
          return offered?.find(({ specialization_id }) => isSameId(specialization_id, speciality.specialization_id));
        },
        feeOf: ({ price }) => price,
        show: (selectedSpeciality) => navigation.setParams({ selectedSpeciality }),
      });
      await Promise.all([isFeeConfirmed, confirmBalance(user, "wallet_amount")]);
    }
    // `send` notes the reply's queue number and whether it is paid, which `findEarlier` reads on
    // the next run.
    const reply = await send(async () => {
      const { data } = await instantBookingPayment(user.token, request);
      // Neither paid nor given a link, the patient would have nowhere to go. Thrown in here, this
      // counts as a failed request for `send` too.
      if (!data?.is_paid && !data?.payment_link) throw new Refusal(undefined);
      return data;
    });
    if (!reply.is_paid) openedPage.current = { request, reply };
    return reply;
  }

  async function book(speciality: InstantSpeciality, choices: Choices) {
    const notes = callNotes(user, speciality);
    const earlier = await notes.findEarlier();
    const isUnheard = earlier.is === "unheard";
    // Undefined means that the patient wants no further call, and `onSuccess` then does nothing.
    if (!isUnheard && earlier.is !== "nothing" && !(await wantsAnotherCall(earlier.is))) return undefined;
    // An unheard call is paid already, so a paid reply is put together from its queue number and
    // no second payment is asked for.
    const reply = isUnheard
      ? { is_paid: true, online_patient_queue_id: earlier.queueId, payment_link: undefined }
      : await pay(speciality, choices, notes);
    // `choices` belong to this run and don't tell how an unheard call was paid, so the wallet may
    // have been drawn on.
    const drawsOnWallet = choices.walletUsage || isUnheard;
    if (reply.is_paid) tellOfActivity();
    // No reply reports the new balance, and the next payment step reads it from the user's record.
    if (reply.is_paid && drawsOnWallet) void refreshBalances();
    return { ...reply, ...choices, notes, fee: speciality.price };
  }

  const payment = useAction(book, {
    onSuccess(booked) {
      if (!booked) return;
      const { is_paid, payment_link, online_patient_queue_id, walletUsage, methodName, notes, fee } = booked;
      function goOn() {
        setPaid({ queueId: online_patient_queue_id });
        onPaid();
      }

      if (is_paid) return goOn();
      NavigateTo({ navigation }, "InstantCallPaymentWebView", {
        paymentUrl: payment_link,
        getPaymentConfirmation(confirmed) {
          if (!confirmed) return;
          // Until now the note says unpaid. Left so, the next run would take this call for an
          // unheard one while it is still queued.
          void notes.notePaid(online_patient_queue_id);
          tellOfActivity();
          if (walletUsage) void refreshBalances();
          onPaidAtGateway?.();
          goOn();
        },
        eventEnityType: methodName,
        fee,
      });
    },
    // Only a paid booking is told. One that still needs the gateway, or was called off, gives no
    // toast.
    whenClosed: (booked) =>
      booked?.is_paid && HVBaseComponent.renderSuccessToast("Your instant call is paid. Join it from Home."),
    onError: (failure) => HVBaseComponent.renderErrorToast(failureText(failure)),
  });

  return {
    busy: payment.busy,
    /** The paid call's place in the queue, by which it is refunded. */
    queueId: paid?.queueId,
    pay(speciality: InstantSpeciality, choices: Choices) {
      // A paid call skips `book` altogether. Otherwise the screen must have the focus, so a press
      // while the gateway's page is in front starts no second run.
      if (paid) onPaid();
      else if (navigation.isFocused()) payment.run(speciality, choices);
    },
  };
}
