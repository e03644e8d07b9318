/*
 * Keeps the choices of the payment step and turns them into an order. The method, the wallet use
 * and the bill are derived anew on each render from the cart, the user, the tapped key and the
 * switch, so they cannot drift apart. `proceed` goes through useCappedOrder, which is given
 * placeLabOrder to place the booking. The outcome carries a `leadOn` function that opens either
 * the confirmation or the gateway's page.
 */
import { useState } from "react";

import { Refusal } from "@/api/core/failures";
import { appendQueryParam } from "@/api/core/wire";
import { fetchPaymentMethods } from "@/api/paymentMethods";
import type { AppNavigation, ParamsOf } from "@/navigation/routeParams";
import { useFreshBalances } from "@/services/account/useFreshBalances";
import { PAYMENT_CASH, PAYMENT_ONLINE } from "@/services/constants";
import { useAppSelector, useSelectedLocation, useUser } from "@/state/hooks";
import { cityIdOf } from "@/widgets/cities/servedCities";
import type { OrderOutcome } from "@/widgets/orders/placing/followOrder";
import { useLeaveOnceEmpty } from "@/widgets/orders/placing/useLeaveOnceEmpty";
import { useLoad } from "@foundation/loading/useLoad";

import { useLabCart } from "../cart/useLabCart";
import { balanceAt, balanceFieldAt, buildPaymentSummary, idsOf, isPaidByPlan } from "../ordering/bill";
import { shouldBlockCap } from "../ordering/orderCap";
import { visitOf } from "../ordering/patientFacts";
import { gatewayLinkOf, placeCartOrder } from "../ordering/placeOrder";
import { useCappedOrder } from "../ordering/useCappedOrder";
import type { LabBookingSuccessParams } from "../params";

type Params = ParamsOf<"LabPaymentRedesigned">;

export function useLabPayment(navigation: AppNavigation, { serviceMode, prescriptions, ...params }: Params) {
  const user = useUser();
  const { token } = user;
  const location = useSelectedLocation();
  const cart = useLabCart();
  const { lab } = cart;
  // The patient in the store goes first; the one from the route's params is used only when the
  // store has none.
  const patient = useAppSelector((state) => state.labTestReducer.selectedPatient) ?? params.patient;
  const [chosenKey, setChosenKey] = useState<string>();
  const [walletOn, setWalletOn] = useState(false);
  useFreshBalances();

  async function loadPaymentMethods() {
    const query = { token, booking_type: "LAB", lab_id: lab?.id, city_id: await cityIdOf(location) };
    const { data } = await fetchPaymentMethods(query);
    // Cash is dropped only when the lab's `prepayment_required` is exactly 1. A reply without data
    // becomes an empty list, which the screen tells apart from a failed load.
    return (data ?? []).filter(({ key }) => key !== PAYMENT_CASH || lab?.prepayment_required !== 1);
  }
  const methods = useLoad(loadPaymentMethods, [lab?.id, location], { enabled: Boolean(lab) });

  // Before the first tap, or when a reload no longer offers the tapped key, the first method
  // counts as chosen. It stays undefined only while there is no list or an empty one.
  const method = methods.data?.find(({ key }) => key === chosenKey) ?? methods.data?.[0];
  const isCash = method?.key === PAYMENT_CASH;
  const paymentType = isCash ? PAYMENT_CASH : PAYMENT_ONLINE;
  // Cash can be the method without a tap, so the switch is masked here as well as cleared in
  // `choose`. Otherwise a wallet amount could be taken off a cash bill.
  const useWallet = walletOn && !isCash;
  const balance = balanceAt(lab, user);
  const summary = buildPaymentSummary(cart, useWallet ? balance : 0, paymentType);

  /** The way on keeps to the choices as they were sent. */
  async function placeLabOrder(number?: string): Promise<OrderOutcome | undefined> {
    // These three checks come before the first request, so a refusal leaves nothing half placed.
    // They also narrow the types for the code below.
    if (!patient?.patient_id) throw new Refusal(undefined, "No patient selected.");
    if (!lab?.id) throw new Refusal(undefined, "No lab selected.");
    if (!method) throw new Refusal(undefined, "Select a payment method first.");

    const ids = idsOf(cart);
    const visit = await visitOf(patient, serviceMode, location, number);
    const order = await placeCartOrder(user, {
      cart,
      visit,
      paymentType,
      useWallet,
      method: method.key,
      payable: summary.total,
      files: prescriptions,
    });
    // Without an order there is nothing to lead on to.
    if (!order) return undefined;

    const success: LabBookingSuccessParams = {
      ...summary,
      orderId: order.orderId,
      labTestIds: [...ids.tests, ...ids.testBundles],
      lab: { name: lab.name ?? "Lab" },
    };
    const link = gatewayLinkOf(order, paymentType);
    // No gateway link means that there is nothing to pay online, so the confirmation follows
    // directly.
    if (!link) return { leadOn: () => navigation.navigate("LabTestBookSuccessFullyRedesigned", success) };

    // Both flags must be 1. With required 1 and allowed 0, the gateway page still receives
    // `cashSuccessParams` and offers to pay at the lab.
    const isPrePayRequired = lab.prepayment_required === 1 && lab.prepayment_allowed === 1;
    // The wallet's share is added back for the gateway page: a total of 600 after a deduction of
    // 300 is passed as 900. Either `isPrePayRequired` or `cashSuccessParams` goes along, never
    // both, as the latter is the confirmation for an order left unpaid.
    const leadOn = () =>
      navigation.navigate("LabPaymentWebView", {
        paymentUrl: appendQueryParam(link, "payment_method", method.key),
        totalAmount: summary.total + summary.walletDeduction,
        orderId: order.orderId,
        successParamsRedesigned: success,
        ...(isPrePayRequired ? { isPrePayRequired } : { cashSuccessParams: success }),
      });
    return { awaitsPayment: true, leadOn };
  }

  const order = useCappedOrder({
    patient,
    place: placeLabOrder,
    fallbackMessage: "Could not place the booking.",
  });
  // Covers a cart that is emptied from elsewhere while this step is open, for instance when the
  // same goods are paid for from the bookings.
  useLeaveOnceEmpty(cart.items.length === 0, order.busy);

  return {
    cart,
    patient,
    methods,
    method,
    summary,
    planPays: isCash && isPaidByPlan(lab, user, summary.subtotal),
    order,
    wallet: {
      drawsOn: balanceFieldAt(lab),
      balance,
      enabled: useWallet,
      disabled: isCash || order.busy,
      onToggle: setWalletOn,
    },
    choose: (key: string) => {
      setChosenKey(key);
      // Clears the switch itself, so that going from cash back to an online method does not
      // quietly turn the wallet on again.
      if (key === PAYMENT_CASH) setWalletOn(false);
    },
    // The cap is weighed at the moment of the press, and only for cash; for other methods the
    // argument is false.
    proceed: () => order.proceed(isCash && shouldBlockCap(patient, lab)),
  };
}
