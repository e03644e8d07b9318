import { useRef } from "react";
import { StyleSheet, View } from "react-native";

import { LoadFailure } from "@/components/feedback/LoadFailure";
import { PanelScreen } from "@/components/layout/PanelScreen";
import { GoBack } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { FbEvents } from "@/services/analytics/FbEvents";
import { GatewayView } from "@/widgets/gateway/GatewayView";
import { useOnMount } from "@foundation/hooks/useOnMount";

import { CONTENT_ID, paymentEvents } from "./instantEvents";

const SUCCESS_MARKER = "payment/instant-vc-payment-success";

/** The gateway's page for an instant call. It tells its opener of a success, and of nothing else. */
export function InstantCallPaymentWebView(screen: ScreenProps<"InstantCallPaymentWebView">) {
  const { paymentUrl, getPaymentConfirmation, eventEnityType: method = "Online", fee } = screen.route.params;
  const isConfirmed = useRef(false);

  useOnMount(() => {
    paymentEvents.view(method, method);
    FbEvents.initiateCheckout({ fee, contentId: CONTENT_ID });
  });

  function handleNavigationChange(address: string) {
    if (isConfirmed.current || !address.includes(SUCCESS_MARKER)) return;
    isConfirmed.current = true;
    paymentEvents.click(`${method} Pay Success`, "Payment Screen");
    getPaymentConfirmation?.(true);
    GoBack(screen);
  }

  return (
    <PanelScreen title="Payment" onBack={() => GoBack(screen)}>
      {paymentUrl ? (
        <View style={styles.page}>
          <GatewayView
            url={paymentUrl}
            anonymous
            loadingText="Please wait..."
            onAddressChange={handleNavigationChange}
          />
        </View>
      ) : (
        <LoadFailure message="The payment page did not load." />
      )}
    </PanelScreen>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, padding: 16 } });
