import { useRef, useState } from "react";

import { createAppointment, tentativeAppointment, updateAppointment, type VisitRequest } from "@/api/checkout";
import { failureText, Refusal } from "@/api/core/failures";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { CreateAppointmentResponse } from "@/model/booking";
import { isSameId, type ServerId } from "@/model/flags";
import type { PatientRecord } from "@/model/patient";
import { navigateToAppointmentSuccessScreen, ReplaceScreen } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { storeWalletBalance } from "@/services/account/storeWalletBalance";
import { accountPhoneOf } from "@/services/people/phone";
import { PRICE_UNKNOWN, TRY_AGAIN_LATER } from "@/services/texts/messages";
import { useUser } from "@/state/hooks";
import { bookVisitOnce } from "@/widgets/booking/bookVisitOnce";
import { moveVisit } from "@/widgets/booking/moveVisit";
import { useAction } from "@foundation/loading/useAction";
import { useBlockBackWhile } from "@foundation/screen/useBlockBackWhile";
import { deviceInfo } from "@platform/deviceInfo";

import { slotStartOf } from "../bookingFacts";
import { confirmTerms } from "../currentTerms";
import { tellBooked, tellRescheduled } from "../tellBooked";
import { logEventsForTentativeAppointment } from "./bookingEvents";
import { costOf, isUnpriced, nextStepAfter, prepaymentCase, type Booking } from "./paymentRules";
import type { PatientFormState } from "./usePatientForm";
import type { PaymentChoice } from "./usePaymentChoice";

interface Options {
  form: PatientFormState;
  payment: PaymentChoice;
  isPatientFixed: boolean;
  showTerms: (renewed: Booking) => void;
}

/** Only a refusal has words of the server's that are meant for the patient. */
const orSay = (text: string) => (failure: unknown) => {
  throw new Refusal(undefined, failure instanceof Refusal ? failureText(failure, text) : text);
};

/** Saves the patient, then creates, completes or moves the appointment. It does so once for as long as the screen lives. */
export function useConfirmBooking(
  screen: ScreenProps<"BookingDetail">,
  { form, payment, isPatientFixed, showTerms }: Options,
) {
  const { appointmentId, apptId, isReschedule, source_from } = screen.route.params;
  const user = useUser();
  const { insured } = payment;
  // A ref as well, since a press can land between the reply and the next render.
  const hasBooked = useRef(false);
  const [isDone, setIsDone] = useState(false);

  /** Each request gives what is to follow it while the screen is open, and what to say once it has closed. */
  async function move(booking: Booking, visit: VisitRequest, id: ServerId) {
    const { appo, message, payment_url } = await moveVisit(user, { ...visit, appointmentId: id }, updateAppointment);
    if (!appo && !message) throw new Refusal(undefined);
    if (!appo) HVBaseComponent.renderSuccessToast(message);
    const leadOn = () =>
      void navigateToAppointmentSuccessScreen(screen, {
        bookingObj: booking,
        appointment: appo ?? id,
        discountInfo: null,
        isReschedule,
        paymentUrl: payment.getPaymentUrl(payment_url),
        ...(!appo && { previousRoute: "Booking", name: visit.name }),
      });
    return { leadOn, tell: tellRescheduled };
  }

  const isTentative = (unpaidId: ServerId | undefined): unpaidId is ServerId =>
    Boolean(screen.route.params.isTentative) && unpaidId !== undefined && isSameId(unpaidId, apptId);

  function requestAppointment(booking: Booking, visit: VisitRequest, unpaidId: ServerId | undefined) {
    const request = { ...visit, walletUsage: payment.walletSwitch, paymentMethod: payment.option };
    if (isTentative(unpaidId)) return tentativeAppointment({ ...request, appointmentId: unpaidId });
    return createAppointment({
      ...request,
      appointmentId: unpaidId,
      platform: "android",
      appVersion: deviceInfo.appVersion,
      isDiscountedAppointment: prepaymentCase(booking, insured) === "discount",
      showProcedureDetail: booking.show_surgery_related_info,
      potentialProcedure: form.forSurgery ? "1" : "0",
      sourceFrom: source_from,
    });
  }

  async function create(booking: Booking, visit: VisitRequest) {
    const stepAfter = (reply: CreateAppointmentResponse) => nextStepAfter(reply, booking, insured);
    const isComplete = (reply: CreateAppointmentResponse) => stepAfter(reply).startsWith("success");
    const reply = await bookVisitOnce(user, {
      visit,
      send: (unpaidId) => requestAppointment(booking, visit, unpaidId),
      isComplete,
      ...(payment.walletSwitch && { drawsOn: "wallet_amount" }),
      confirmTerms: (unpaidId) =>
        confirmTerms(user, { booking, unpaidId, feeOf: (terms) => costOf(terms, payment), show: showTerms }),
    }).catch(orSay(isTentative(apptId) ? "Something went wrong. Please try again laters" : TRY_AGAIN_LATER));
    if (!reply) return undefined;

    const { appo, move_to_payment, error_message, discountInfo, discount_info } = reply;
    logEventsForTentativeAppointment({ booking, appointment: appo, option: payment.option, insured }, user.ID);
    storeWalletBalance(reply.wallet_balance, user.token);

    const step = stepAfter(reply);
    const tell = () => tellBooked(isComplete(reply));
    const handOver = { bookingObj: booking, paymentUrl: payment.getPaymentUrl(reply.payment_url) };
    if (isComplete(reply)) {
      const leadOn = () =>
        void navigateToAppointmentSuccessScreen(screen, {
          ...handOver,
          appointment: appo,
          discountInfo: booking.app_payable_fee === "0" ? discountInfo : null,
          source_from: step === "successWithSource" ? source_from : null,
        });
      return { leadOn, tell };
    }
    function leadOn() {
      if (move_to_payment && error_message) HVBaseComponent.renderErrorToast(error_message);
      ReplaceScreen(screen, "Payment", {
        ...handOver,
        apptObj: appo,
        previousScreen: "Booking",
        source_from,
        ...(step === "discountedPayment" && { discountInfo: discount_info }),
      });
    }
    return { leadOn, tell };
  }

  async function startAppointmentFlow(booking: Booking, patient: PatientRecord) {
    const visit: VisitRequest = {
      token: user.token,
      userId: user.ID,
      patientId: patient.patient_id,
      name: isPatientFixed ? (patient.name ?? "") : await form.save(patient),
      mobile: isPatientFixed ? (patient.patient_phone ?? "") : accountPhoneOf(user),
      email: user.user_email,
      doctorId: booking.doc_id,
      hospitalId: booking.hospital_id,
      startTime: slotStartOf(booking),
      duration: booking.duration ?? "",
      testTypes: form.testTypes,
    };
    return appointmentId ? move(booking, visit, appointmentId) : create(booking, visit);
  }

  const confirmation = useAction(startAppointmentFlow, {
    onSuccess(booked) {
      if (!booked) return;
      hasBooked.current = true;
      setIsDone(true);
      booked.leadOn();
    },
    whenClosed: (booked) => booked?.tell(),
    onError: (failure) => HVBaseComponent.renderErrorToast(failureText(failure, TRY_AGAIN_LATER)),
  });
  useBlockBackWhile(confirmation.busy);

  return {
    busy: confirmation.busy || isDone,
    confirm(booking: Booking, patient: PatientRecord) {
      if (hasBooked.current || (!isPatientFixed && form.checkForBooking())) return;
      if (!appointmentId && isUnpriced(payment, booking)) return HVBaseComponent.renderErrorToast(PRICE_UNKNOWN);
      confirmation.run(booking, patient);
    },
  };
}
