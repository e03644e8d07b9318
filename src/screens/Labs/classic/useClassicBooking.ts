/*
 * Holds the state of the classic booking page and turns it into an order. Pressing confirm logs
 * the action, marks the attempt and asks useCappedOrder to proceed, which is given book as its way
 * to place the order. That function sends either a prescription or a cart order and returns an
 * outcome whose leadOn opens the next screen, or undefined when no order was placed. The returned
 * object is cut into slices that match the props of the page's blocks.
 */
import { useState } from "react";

import { failureBody, failureText } from "@/api/core/failures";
import { isSet, isSameId } from "@/model/flags";
import { type LabRecord, itemNameOf } from "@/model/lab";
import type { AppNavigation } from "@/navigation/routeParams";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { UserActionTypes } from "@/services/analytics/eventTypes";
import { FbEvents } from "@/services/analytics/FbEvents";
import { PAYMENT_CASH, PAYMENT_ONLINE } from "@/services/constants";
import { useSelectedLocation, useUser } from "@/state/hooks";
import { cityIdOf } from "@/widgets/cities/servedCities";
import type { OrderOutcome } from "@/widgets/orders/placing/followOrder";
import { useLeaveOnceEmpty } from "@/widgets/orders/placing/useLeaveOnceEmpty";
import type { PickedFile } from "@platform/pickers/types";

import { useLabCart } from "../cart/useLabCart";
import { gatewayLinkOf, placeCartOrder, placePrescriptionOrder } from "../ordering/placeOrder";
import { useCappedOrder } from "../ordering/useCappedOrder";
import type { ServiceMode } from "../params";
import { useClassicPatient } from "./useClassicPatient";
import { useClassicPayment } from "./useClassicPayment";

/**
 * The lab's own reportSync setting decides when it is present, even if it is off. Only when it is
 * undefined does the answer rest on the lab having the id 1.
 */
const keepsReports = (lab: LabRecord | null) =>
  lab?.reportSync === undefined ? isSameId(lab?.id, 1) : isSet(lab.reportSync);

/**
 * A first_error in the failure's body is preferred, but only if it is a string; any other shape
 * goes to the general failure text with the fallback.
 */
function describe(failure: unknown, fallback?: string) {
  const firstError = failureBody(failure)?.first_error;
  return typeof firstError === "string" ? firstError : failureText(failure, fallback);
}

export function useClassicBooking(navigation: AppNavigation, byPrescription: boolean) {
  const user = useUser();
  const location = useSelectedLocation();
  const cart = useLabCart();
  const { lab } = cart;
  const payment = useClassicPayment(cart);
  const patient = useClassicPatient();
  const [serviceMode, setServiceMode] = useState<ServiceMode>("LAB_VISIT");
  const [files, setFiles] = useState<PickedFile[]>([]);
  const [hasTried, setHasTried] = useState(false);
  const [agrees, setAgrees] = useState(true);
  // Consent is asked only of a user who has not given it yet, and only for a lab that keeps
  // reports. When it is not asked, the visit is sent with consent false, although agrees starts as
  // true.
  const asksConsent = !isSet(user.user_consent) && keepsReports(lab);
  const homeSample = serviceMode === "HOME_SAMPLE";

  // The phone defaults to the one in the patient's fields, and a caller may pass another, which
  // then replaces it for this order only.
  async function book(phone = patient.fields.phone): Promise<OrderOutcome | undefined> {
    const cityId = await cityIdOf(location);
    const visit = { ...patient.fields, phone, cityId, homeSample, consent: asksConsent && agrees };
    if (byPrescription) {
      if (!(await placePrescriptionOrder(user, lab, visit, files))) return undefined;
      const leadOn = () =>
        navigation.replace("LabTestBookSuccessFully", {
          patientname: visit.name,
          isUploadPrescriptionSuccess: true,
          ordered: { lab, items: [] },
        });
      return { leadOn };
    }

    const { selectedPayment: paymentType, totals } = payment;
    // The switch may still be on from an earlier online choice, so the method is checked too and a
    // cash order never asks for the wallet.
    const useWallet = paymentType === PAYMENT_ONLINE && payment.walletOn;
    const { total, walletDeduction } = totals[paymentType];
    const order = await placeCartOrder(user, { cart, visit, paymentType, useWallet, payable: total, files });
    if (!order) return undefined;
    // A repeated order is not reported as a purchase again, which would count the same sale twice.
    if (!order.isRepeat) FbEvents.purchase(total, "lab_test Select Lab Tests");

    // The amounts serve both outcomes: with a total of 800 after a wallet deduction of 200,
    // totalAmount is 800 and paidAmount is 1000.
    const success = {
      patientname: visit.name,
      isUploadPrescriptionSuccess: false,
      ordered: { lab, items: cart.items },
      // A health plan may have paid a cash order, which must not be paid again at the lab.
      selectedPayment: order.isPaid ? PAYMENT_ONLINE : paymentType,
      totalAmount: total,
      paidAmount: total + walletDeduction,
    };
    const { orderId } = order;
    const paymentUrl = gatewayLinkOf(order, paymentType);
    if (paymentUrl) {
      // The payment screen gets the cash total and whether prepayment is required in addition to
      // the success details, as the online total does not hold for paying at the lab.
      const fallBack = { cashTotalAmount: totals.CASH.total, isPrePayRequired: lab?.prepayment_required === 1 };
      const leadOn = () => navigation.navigate("LabPaymentWebView", { ...success, ...fallBack, paymentUrl, orderId });
      return { awaitsPayment: true, leadOn };
    }
    // An online order that has no gateway to go to is not paid either.
    const unpaid =
      paymentType === PAYMENT_ONLINE &&
      !order.isPaid &&
      ({ selectedPayment: PAYMENT_CASH, totalAmount: totals.CASH.total, isFailed: true } as const);
    // The unpaid values are spread last so that they override the success ones. If the online
    // total is 900 and the cash total 1000, an unpaid online order is shown as cash, 1000 and
    // failed. For any other order unpaid is false, and spreading false adds nothing.
    return { leadOn: () => navigation.navigate("LabTestBookSuccessFully", { ...success, ...unpaid }) };
  }

  const booking = useCappedOrder({
    patient: patient.patient,
    place: book,
    fallbackMessage: "Could not place the booking.",
    describe,
  });
  // An empty cart matters only to a cart booking; a prescription booking is valid without items.
  useLeaveOnceEmpty(!byPrescription && cart.items.length === 0, booking.busy);

  function handleConfirmBooking() {
    const items = [...cart.tests, ...cart.bundles];
    AnalyticsService.logUserAction(UserActionTypes.CLICK, "booking_lab_test", {
      entity_name: items.map(itemNameOf).join(","),
      entity_id: items.map(({ id, test_id }) => id ?? test_id).join(","),
      screen_name: "Confirm Lab Test",
      source_of_action: "Confirm Booking",
      booking_method: byPrescription ? "Upload Prescription" : "Select Lab Tests",
      preference: homeSample ? "HOME" : "LAB",
      lab_name: lab?.name,
    });
    // Set before the file check so that a prescription booking without files shows its alert while
    // the order is held back. A cart booking goes ahead without files.
    setHasTried(true);
    if (!byPrescription || files.length > 0) booking.proceed(false);
  }

  const { name, phone } = patient.fields;
  // Missing files do not clear canBook: the button has to stay enabled for the press that brings
  // up the alert. A name of spaces alone does not count.
  return {
    cart,
    payment,
    patient,
    preference: { selected: serviceMode, onChange: setServiceMode },
    attachments: { files, onChange: setFiles, required: byPrescription, isMissing: hasTried && files.length === 0 },
    consent: asksConsent ? { checked: agrees, onChange: setAgrees } : undefined,
    busy: booking.busy,
    capSheet: booking.sheet,
    canBook: Boolean(name.trim() && phone) && (byPrescription || cart.items.length > 0),
    handleConfirmBooking,
  };
}
