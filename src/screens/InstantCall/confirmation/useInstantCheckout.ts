/*
 * Runs the checkout of an instant call: the step on show, the patient choice, the wallet switch
 * and the payment. Confirming the patient leads to payment, and a successful payment leads to
 * permission. Going back undoes one step, except after payment, where it leads Home. While a
 * payment is busy, going back, switching the wallet and leaving the screen are held off.
 */
import { useEffect, useState } from "react";

import { readAmount } from "@/model/amount";
import type { InstantSpeciality } from "@/model/instantCall";
import { GoBack, ResetTo } from "@/navigation/NavigationHelpers";
import type { AppNavigation } from "@/navigation/routeParams";
import { ScreenViewCategories } from "@/services/analytics/eventTypes";
import { FbEvents } from "@/services/analytics/FbEvents";
import { useUser } from "@/state/hooks";
import { usePatientChoice } from "@/widgets/checkout/patient/usePatientChoice";
import { useInstantCallPayment } from "@/widgets/instantCall/useInstantCallPayment";
import { useOnMount } from "@foundation/hooks/useOnMount";
import { useBackKey } from "@foundation/screen/useBackKey";
import { useBlockBackWhile } from "@foundation/screen/useBlockBackWhile";

import { confirmationEvents, CONTENT_ID } from "../instantEvents";
import { logStepView, type Step } from "./steps";

const { INSTANT_APPOINTMENT, PAYMENT_INSTANT } = ScreenViewCategories.INSTANT_DOCTOR;
/**
 * Names for the log and the payment. CREDIT_CARD gives "Card"; a key that is not listed gives an
 * empty name.
 */
const METHOD_NAMES: Record<string, string> = { CREDIT_CARD: "Card", JAZZ_CASH: "Jazzcash", EASY_PAISA: "Easypaisa" };

/** The steps of an instant call up to the waiting room. A call that is rejoined has only the last one left. */
export function useInstantCheckout(navigation: AppNavigation, speciality: InstantSpeciality, isRejoining: boolean) {
  const { price } = speciality;
  const user = useUser();
  const [step, setStep] = useState<Step>(isRejoining ? "permission" : "appointment");
  const [walletUsage, setWalletUsage] = useState(false);
  const [method, setMethod] = useState<string>();
  const patients = usePatientChoice();
  const payment = useInstantCallPayment({
    navigation,
    patients,
    onPaid: () => setStep("permission"),
    onPaidAtGateway: () => FbEvents.purchase(price, CONTENT_ID),
  });
  const fee = readAmount(price);
  const wallet = readAmount(user.wallet_amount) ?? 0;
  // The wallet has to cover the whole fee: with a fee of 400, a balance of 400 is enough and 399
  // is not. A price that cannot be read gives undefined and does not count as covered. It holds
  // only in the payment step, so the button in the first step keeps its plain wording.
  const walletCovers = step === "payment" && walletUsage && fee !== undefined && wallet >= fee;

  useOnMount(() => {
    FbEvents.addToCart(price, CONTENT_ID, 1);
    // A rejoined call starts at permission, so its appointment view is logged here instead of by
    // the effect.
    if (isRejoining) logStepView("appointment");
  });
  // Logs every change of step, including the way back from payment to appointment.
  useEffect(() => logStepView(step, price), [step, price]);

  function handlePaymentMethodSelection(paymentMethod: string, methodName = METHOD_NAMES[paymentMethod] ?? "") {
    confirmationEvents.click(methodName, PAYMENT_INSTANT, "CTA");
    // Kept so that payingWith can name the method once the payment turns busy.
    setMethod(paymentMethod);
    payment.pay(speciality, { paymentMethod, walletUsage, methodName });
  }

  function handleBackNavigation() {
    if (payment.busy) return;
    // A paid call is not paid again: it waits on Home's card.
    if (step === "permission") ResetTo({ navigation }, "BottomTabs", { screen: "Home" });
    else if (step === "payment") setStep("appointment");
    else GoBack({ navigation });
  }
  useBackKey(handleBackNavigation, step === "permission");
  useBlockBackWhile(payment.busy);

  return {
    step,
    patients,
    walletUsage,
    walletCovers,
    queueId: payment.queueId,
    /** The method whose booking is under way. */
    payingWith: payment.busy ? method : undefined,
    // The switch is locked during a payment, since that was started with the value it had then.
    toggleWallet: () => !payment.busy && setWalletUsage(!walletUsage),
    handlePaymentMethodSelection,
    handleBackNavigation,
    handleConfirmPress() {
      confirmationEvents.click("Confirm Instant", walletCovers ? PAYMENT_INSTANT : INSTANT_APPOINTMENT);
      // The wallet goes through the same call as a method, with the name "Wallet". As walletCovers
      // requires walletUsage, the payment is told to use the wallet. The return keeps it from
      // running on into the patient step.
      if (walletCovers) return handlePaymentMethodSelection("CREDIT_CARD", "Wallet");
      // The patient choice is confirmed before the payment step opens, as the payment takes its
      // patient from the same state.
      patients.confirm();
      setStep("payment");
    },
  };
}

export type InstantCheckout = ReturnType<typeof useInstantCheckout>;
