/*
 * Opens the payment address from the route in a gateway view and waits for the success marker.
 * When it is met on a loaded page, the opener's callback is told and the screen goes back. Without
 * an address a failure message takes the place of the gateway.
 */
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
  // The method name defaults to "Online" only when the param is undefined. It serves the analytics
  // alone.
  const { paymentUrl, getPaymentConfirmation, eventEnityType: method = "Online", fee } = screen.route.params;

  useOnMount(() => {
    paymentEvents.view(method, method);
    FbEvents.initiateCheckout({ fee, contentId: CONTENT_ID });
  });

  function confirm(_address: string, hasLoaded: boolean) {
    // Before the page has loaded nothing is logged or confirmed, and "loads" is returned. The
    // payment is confirmed only on a call where hasLoaded is true.
    if (!hasLoaded) return "loads";
    paymentEvents.click(`${method} Pay Success`, "Payment Screen");
    // The callback runs before the screen goes back, so the opener has the result by the time it
    // returns. It may be missing, and the screen still closes.
    getPaymentConfirmation?.(true);
    GoBack(screen);
    return "left";
  }

  return (
    <PanelScreen title="Payment" onBack={() => GoBack(screen)}>
      {paymentUrl ? (
        <View style={styles.page}>
          <GatewayView
            url={paymentUrl}
            anonymous
            loadingText="Please wait..."
            markers={[{ word: SUCCESS_MARKER, act: confirm }]}
          />
        </View>
      ) : (
        <LoadFailure message="The payment page did not load." />
      )}
    </PanelScreen>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, padding: 16 } });
