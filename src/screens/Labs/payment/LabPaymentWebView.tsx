import { useEffect, useRef, useState } from "react";

import { CustomAlert } from "@/components/dialogs/CustomAlert";
import { Screen } from "@/components/layout/Screen";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { AppNavigation, ScreenProps } from "@/navigation/routeParams";
import { FbEvents } from "@/services/analytics/FbEvents";
import { PAYMENT_CASH } from "@/services/constants";
import { GatewayView } from "@/widgets/gateway/GatewayView";
import { useOnMount } from "@foundation/hooks/useOnMount";
import { useBackKey } from "@foundation/screen/useBackKey";

import type { LabPaymentWebViewParams } from "../params";

/** The gateway's page of a lab or medicine order that has been placed already. */
export function LabPaymentWebView({ navigation, route: { params } }: ScreenProps<"LabPaymentWebView">) {
  const isMedicine = params.screen === "PharmacyOrder";
  const canPayAtLab = !isMedicine && !params.isPrePayRequired;
  const [asking, setAsking] = useState(false);
  const mayLeave = useRef(false);

  useOnMount(() =>
    FbEvents.initiateCheckout({ fee: params.totalAmount, contentId: isMedicine ? "medicine" : "lab_test" }),
  );

  useEffect(
    () =>
      navigation.addListener("beforeRemove", (event) => {
        // A reset is a confirmation's way out, or a sign-out.
        if (mayLeave.current || !navigation.isFocused() || event.data.action.type === "RESET") return;
        event.preventDefault();
        setAsking(true);
      }),
    [navigation],
  );

  function backButtonPressed() {
    if (!canPayAtLab && navigation.canGoBack()) navigation.goBack();
    else if (!isMedicine) confirmUnpaid(navigation, params);
  }
  useBackKey(backButtonPressed);

  function leave() {
    setAsking(false);
    mayLeave.current = true;
    backButtonPressed();
  }

  function handleOutcome(url: string) {
    const isPaid = !url.includes("transaction=pending");
    mayLeave.current = isPaid || canPayAtLab;
    if (isPaid) confirmPaid(navigation, params);
    else backButtonPressed();
    return mayLeave.current ? "left" : "stayed";
  }

  return (
    <Screen edges={["bottom"]}>
      <GatewayView url={params.paymentUrl} markers={[{ word: "booking-success", act: handleOutcome }]} />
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
    </Screen>
  );
}

function confirmPaid(navigation: AppNavigation, params: LabPaymentWebViewParams) {
  if (params.screen === "PharmacyOrder") navigation.navigate("MedicineBookingSuccess", params.successParams ?? {});
  else if (params.successParamsRedesigned)
    navigation.navigate("LabTestBookSuccessFullyRedesigned", params.successParamsRedesigned);
  else navigation.navigate("LabTestBookSuccessFully", params);
}

function confirmUnpaid(
  navigation: AppNavigation,
  { cashSuccessParams, cashTotalAmount, ...params }: LabPaymentWebViewParams,
) {
  if (cashSuccessParams) navigation.navigate("LabTestBookSuccessFullyRedesigned", cashSuccessParams);
  else
    navigation.navigate("LabTestBookSuccessFully", {
      ...params,
      selectedPayment: PAYMENT_CASH,
      totalAmount: cashTotalAmount,
      isFailed: true,
    });
}
