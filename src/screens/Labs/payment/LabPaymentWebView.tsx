/*
 * Shows the gateway's page for a placed order and decides when and where to leave it. A payment is
 * recognised in two ways: the outcome address loads, or a lookup made on the way out finds the
 * order paid. Both end in `finish`, which leads to a confirmation; otherwise the patient goes back
 * or to an unpaid confirmation. The ref `mayLeave` ties the paths together: once true, it lets
 * navigation past the guard and keeps a later event from ending the page again.
 */
import { useEffect, useRef, useState } from "react";

import { CustomAlert } from "@/components/dialogs/CustomAlert";
import { BlockingLoader } from "@/components/feedback/BlockingLoader";
import { Screen } from "@/components/layout/Screen";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { NavigateTo, ReplaceScreen } from "@/navigation/NavigationHelpers";
import type { AppNavigation, ParamsArgument, ScreenProps } from "@/navigation/routeParams";
import { FbEvents } from "@/services/analytics/FbEvents";
import { PAYMENT_CASH } from "@/services/constants";
import { tellOfActivity } from "@/services/orders/activityChanges";
import { takeFromCart } from "@/services/orders/orderedGoods";
import { standingOf } from "@/services/orders/orderLookup";
import { PLEASE_WAIT } from "@/services/texts/labels";
import { useToken } from "@/state/hooks";
import { GatewayView } from "@/widgets/gateway/GatewayView";
import { useOnMount } from "@foundation/hooks/useOnMount";
import { useAction } from "@foundation/loading/useAction";
import { useBackKey } from "@foundation/screen/useBackKey";
import { pause } from "@foundation/timing/pause";
import { isConnected } from "@platform/reachability";

import type { LabPaymentWebViewParams } from "../params";

const UNGUARDED = new Set(["REPLACE", "RESET"]);

/** The gateway's last address holds this word, whether or not anything was paid. */
const OUTCOME = "booking-success";
const isUnpaid = (url: string) => url.includes("transaction=pending");

const LONGEST_LOOKUP_MS = 5000;

/** The gateway's page of a lab or medicine order that has been placed already. */
export function LabPaymentWebView({ navigation, route: { params } }: ScreenProps<"LabPaymentWebView">) {
  const isMedicine = params.screen === "PharmacyOrder";
  const kind = isMedicine ? "medicine" : "lab";
  // Settles how an unpaid order may end: with a confirmation to pay at the lab, or back where the
  // patient came from. The back key, the dialog's second button and the unpaid outcome all follow
  // it.
  const canPayAtLab = !isMedicine && !params.isPrePayRequired;
  const token = useToken();
  const [asking, setAsking] = useState(false);
  // A ref and not state, because the removal listener is added once per navigation object and must
  // read the newest value, without waiting for a render.
  const mayLeave = useRef(false);

  useOnMount(() =>
    FbEvents.initiateCheckout({ fee: params.totalAmount, contentId: isMedicine ? "medicine" : "lab_test" }),
  );

  useEffect(
    () =>
      navigation.addListener("beforeRemove", (event) => {
        // A confirmation replaces the page, and a reset is a sign-out.
        if (mayLeave.current || !navigation.isFocused() || UNGUARDED.has(event.data.action.type)) return;
        // The removal is dropped, not put on hold. If the patient confirms, `leave` starts a new
        // departure.
        event.preventDefault();
        setAsking(true);
      }),
    [navigation],
  );

  // While `mayLeave` is false, the `goBack` here runs into the guard and raises the question; once
  // it is true, it goes through. With no screen to go back to, a lab order still gets its unpaid
  // confirmation, while a medicine order stays on the page.
  function backButtonPressed() {
    if (!canPayAtLab && navigation.canGoBack()) navigation.goBack();
    else if (!isMedicine) confirmUnpaid(navigation, params);
  }

  function finish() {
    // Set before anything else, so that a second outcome event or a lookup still running finds the
    // page already finished.
    mayLeave.current = true;
    // Not awaited, so the confirmation does not wait for the cart.
    void takeFromCart(kind, params.orderId);
    tellOfActivity();
    if (params.successParams?.from === "medicine") FbEvents.purchase(params.successParams.revenue, "medicine");
    confirmPaid(navigation, params);
  }

  // False means "not known to be paid": it is also the answer without an order id, without a
  // connection, or when the lookup takes longer than 5000 ms. The object check tells a real
  // standing from the pause having run out first.
  async function isPaidByNow() {
    if (!params.orderId || !(await isConnected())) return false;
    const standing = await Promise.race([standingOf(token, kind, params.orderId), pause(LONGEST_LOOKUP_MS)]);
    return typeof standing === "object" && standing.isPaid;
  }

  // The last address may never load although the payment has gone through.
  const departure = useAction(isPaidByNow, {
    onSuccess(isPaid) {
      // The outcome address may have loaded while the lookup ran, and then the page has already
      // been left.
      if (mayLeave.current) return;
      if (isPaid) return finish();
      mayLeave.current = true;
      backButtonPressed();
    },
  });
  // Where paying at the lab is possible, the back key skips the question and goes straight to the
  // lookup. Otherwise it runs into the guard, which asks first.
  useBackKey(canPayAtLab ? departure.run : backButtonPressed);

  function leave() {
    setAsking(false);
    departure.run();
  }

  function handleUnpaid() {
    // Without the choice to pay at the lab this stays false, so the step back below ends in the
    // question and the page remains, which is reported as "stayed".
    mayLeave.current = canPayAtLab;
    backButtonPressed();
    return canPayAtLab ? "left" : "stayed";
  }

  /** Loading the last address may be what completes a payment. */
  function handleOutcome(url: string, hasLoaded: boolean) {
    // An unpaid outcome is acted on before it loads. Any other is let through first: with
    // `hasLoaded` false it returns "loads", and only the later call with true reaches `finish`.
    if (mayLeave.current || !(hasLoaded || isUnpaid(url))) return "loads";
    if (isUnpaid(url)) return handleUnpaid();
    finish();
    return "left";
  }

  return (
    <Screen edges={["bottom"]}>
      <GatewayView url={params.paymentUrl} markers={[{ word: OUTCOME, act: handleOutcome }]} />
      <CustomAlert
        visible={asking}
        data={{
          heading: "Cancel Payment?",
          description: "Your payment is in progress. Going back now will cancel this transaction.",
          buttons: ["Continue Payment", canPayAtLab ? "Yes, Pay at Lab" : "Go Back"],
        }}
        delteButtonBGColor={ClassicColors.app_blue}
        deleteButtonPress={() => setAsking(false)}
        cancelButtonPress={leave}
      />
      {departure.busy && <BlockingLoader text={PLEASE_WAIT} />}
    </Screen>
  );
}

type Confirmation = "LabTestBookSuccessFullyRedesigned" | "LabTestBookSuccessFully";

/**
 * Goes back to the confirmation whose pay button led here. Any other takes the page's place, so that its own pay button
 * opens a new page.
 */
function confirm<Name extends Confirmation>(navigation: AppNavigation, name: Name, ...params: ParamsArgument<Name>) {
  const isBeneath = navigation.getState().routes.some((route) => route.name === name);
  (isBeneath ? NavigateTo : ReplaceScreen)({ navigation }, name, ...params);
}

/**
 * `paidOnGateway` is added after the spread, so it holds even if the params say otherwise. Without
 * params for the redesigned confirmation, the other one receives the page's own params whole.
 */
function confirmPaid(navigation: AppNavigation, params: LabPaymentWebViewParams) {
  if (params.screen === "PharmacyOrder") navigation.navigate("MedicineBookingSuccess", params.successParams ?? {});
  else if (params.successParamsRedesigned)
    confirm(navigation, "LabTestBookSuccessFullyRedesigned", {
      ...params.successParamsRedesigned,
      paidOnGateway: true,
    });
  else confirm(navigation, "LabTestBookSuccessFully", params);
}

/**
 * The two cash fields are taken out of `params` so that they are not passed on. The fields after
 * the spread then turn the rest into a failed cash booking, with `cashTotalAmount` in place of the
 * online total.
 */
function confirmUnpaid(
  navigation: AppNavigation,
  { cashSuccessParams, cashTotalAmount, ...params }: LabPaymentWebViewParams,
) {
  if (cashSuccessParams) confirm(navigation, "LabTestBookSuccessFullyRedesigned", cashSuccessParams);
  else
    confirm(navigation, "LabTestBookSuccessFully", {
      ...params,
      selectedPayment: PAYMENT_CASH,
      totalAmount: cashTotalAmount,
      isFailed: true,
    });
}
