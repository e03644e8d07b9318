/*
 * Holds the state of a checkout that books an appointment or an instant call. The chosen
 * speciality decides which: with one in the route params the price and the payment come from the
 * instant call, without one from the clinic and the appointment booking. Both share one patient
 * choice and one busy flag. The footer button and the list of payment methods are two ways into
 * the same payment function, and which of them books depends on cash, the wallet and the current
 * step.
 */
import { useEffect, useState } from "react";

import { HVBaseComponent } from "@/components/HVBaseComponent";
import { readAmount } from "@/model/amount";
import type { PaymentMethodKey } from "@/model/payment";
import { GoBack } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { PAYMENT_CASH } from "@/services/constants";
import { clinicFee, payableFee } from "@/services/doctors/fees";
import { PRICE_UNKNOWN } from "@/services/texts/messages";
import { pkrCommaSeparatedCurrency } from "@/services/texts/price";
import { useUser } from "@/state/hooks";
import type { BookingInfo } from "@/state/slices/booking";
import { unpaidAt } from "@/widgets/booking/unpaidAppointments";
import { usePatientChoice } from "@/widgets/checkout/patient/usePatientChoice";
import { useInstantCallPayment } from "@/widgets/instantCall/useInstantCallPayment";
import { useLatest } from "@foundation/hooks/useLatest";
import { useBlockBackWhile } from "@foundation/screen/useBlockBackWhile";

import { logClick, logScreen, methodLabel } from "./checkoutEvents";
import { useConsultationBooking } from "./useConsultationBooking";

/**
 * Steps run in this order. "permission" is reached through the instant call's onPaid alone, so an
 * ordinary appointment ends at "payment".
 */
type Step = "appointment" | "payment" | "permission";
export type Purpose = "normal" | "surgery";

const SCREEN_NAME = "Consultation Confirmation Screen";

/** The state of the checkout's steps, and which press books. */
export function useConsultationCheckout(
  { navigation, route }: ScreenProps<"ConsultationDetails">,
  booking: BookingInfo,
) {
  const { isReschedule, appointmentId, patientId, selectedSpeciality } = route.params;
  const user = useUser();
  const { doctor, hospital, slot } = booking;

  const [currentStep, setCurrentStep] = useState<Step>("appointment");
  const [purpose, setPurpose] = useState<Purpose>("normal");
  const [walletUsage, setWalletUsage] = useState(false);
  const [selectedMethod, setSelectedMethod] = useState<PaymentMethodKey>();

  // A newly picked slot starts over at the first step, as the payment step doesn't name the patient.
  const [openedSlot, setOpenedSlot] = useState(slot);
  // Setting state during render makes React render again at once, before the old step is painted
  // with the new slot. The comparison is by identity, and storing the slot first is what ends the
  // loop.
  if (openedSlot !== slot) {
    setOpenedSlot(slot);
    setCurrentStep("appointment");
    setSelectedMethod(undefined);
  }

  // The fee can be undefined when no price is readable. It is kept apart from zero, because
  // payWith refuses online methods for an unknown price.
  const fee = readAmount(selectedSpeciality ? selectedSpeciality.price : payableFee(hospital ?? {}));
  const wallet = readAmount(user.wallet_amount) ?? 0;
  // True when the wallet alone covers the fee: with a fee of 1200, a wallet of 1500 turns the
  // button into "Pay … from Wallet", while 1000 leaves it at "Proceed" and hides it until cash is
  // picked.
  const isPaymentWalletExceed = currentStep === "payment" && walletUsage && fee !== undefined && wallet >= fee;
  const paysCash = selectedMethod === PAYMENT_CASH;
  const buttonText = isPaymentWalletExceed ? `Pay ${pkrCommaSeparatedCurrency(fee)} from Wallet` : "Proceed";

  const unpaid = unpaidAt({ doctorId: doctor?.worker, hospitalId: hospital?.hospital_id });
  // A reschedule keeps the patient of its appointment. Otherwise an unpaid appointment with the
  // same doctor and hospital suggests its own patient.
  const patients = usePatientChoice(isReschedule ? patientId : unpaid?.patientId);
  const appointment = useConsultationBooking({ navigation, booking, patients });
  const instantCall = useInstantCallPayment({ navigation, patients, onPaid: () => setCurrentStep("permission") });
  const busy = appointment.busy || instantCall.busy;
  useBlockBackWhile(busy);

  // Read through a ref so that a changed category doesn't log the same step again.
  const category = useLatest(route.params.category);
  useEffect(() => {
    if (currentStep === "appointment") logScreen(SCREEN_NAME, "Appointment", category.current);
    if (currentStep === "payment") logScreen(SCREEN_NAME, "Payment", "Appointment");
  }, [currentStep, category]);

  // Takes the method as an argument because selectedMethod still has its old value in the press
  // that sets it. An unknown fee stops every method but cash.
  function payWith(paymentMethod: PaymentMethodKey) {
    const choices = { paymentMethod, walletUsage, forSurgery: purpose === "surgery" };
    if (paymentMethod !== PAYMENT_CASH) logClick("card", methodLabel(paymentMethod), "Payment");
    if (fee === undefined && paymentMethod !== PAYMENT_CASH) HVBaseComponent.renderErrorToast(PRICE_UNKNOWN);
    else if (selectedSpeciality) instantCall.pay(selectedSpeciality, choices);
    else appointment.book(choices);
  }

  return {
    booking,
    currentStep,
    patients,
    purpose,
    setPurpose,
    walletUsage,
    selectedMethod,
    isPaymentWalletExceed,
    buttonText,
    cashPrice: selectedSpeciality ? undefined : clinicFee(hospital ?? {}),
    showsButton: currentStep === "appointment" || isPaymentWalletExceed || (currentStep === "payment" && paysCash),
    busy,
    queueId: instantCall.queueId,

    /** Cash waits for the footer button; every other method books at once. */
    handlePaymentMethodSelection(method: PaymentMethodKey) {
      setSelectedMethod(method);
      // Cash and the wallet exclude each other: picking cash turns the wallet off here, and
      // toggleWallet drops a cash choice.
      if (method === PAYMENT_CASH) setWalletUsage(false);
      else payWith(method);
    },

    toggleWallet() {
      if (paysCash) setSelectedMethod(undefined);
      if (!walletUsage) logClick("button", "Wallet", "Payment");
      setWalletUsage(!walletUsage);
    },

    handleConfirmPress() {
      // A reschedule is done in one press, without confirming a patient or visiting the payment
      // step.
      if (isReschedule) return appointment.reschedule(appointmentId);
      if (!paysCash) patients.confirm();

      if (paysCash) payWith(PAYMENT_CASH);
      else if (isPaymentWalletExceed) payWith("CREDIT_CARD");
      else setCurrentStep("payment");
      logClick("button", buttonText, paysCash ? "Payment" : "Appointment");
    },

    handleBackNavigation() {
      if (currentStep === "appointment") GoBack({ navigation });
      else setCurrentStep(currentStep === "payment" ? "appointment" : "payment");
    },
  };
}

export type ConsultationCheckout = ReturnType<typeof useConsultationCheckout>;
