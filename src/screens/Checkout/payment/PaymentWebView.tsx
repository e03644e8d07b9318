import { useState } from "react";

import { BlockingLoader } from "@/components/feedback/BlockingLoader";
import { useHeaderBack } from "@/components/hooks/useHeaderBack";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Screen } from "@/components/layout/Screen";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { isSet } from "@/model/flags";
import type { ScreenProps } from "@/navigation/routeParams";
import { WEB_ADDRESS } from "@/services/addresses/siteAddresses";
import { FbEvents } from "@/services/analytics/FbEvents";
import { getRegion } from "@/services/dates/zones";
import { payableFee } from "@/services/doctors/fees";
import { PLEASE_WAIT } from "@/services/texts/labels";
import { withParam } from "@/widgets/gateway/gatewayAddress";
import { GatewayView } from "@/widgets/gateway/GatewayView";
import { useOnMount } from "@foundation/hooks/useOnMount";
import { useAction } from "@foundation/loading/useAction";

import type { PaymentRouteParams } from "../params";
import { practiceOf, showPaidBooking } from "./paidBooking";
import { findPayment } from "./paymentLookup";
import { leaveUnpaid, paymentMarkers } from "./paymentOutcomes";

function logCheckout(booking: PaymentRouteParams["bookingObj"]) {
  const practice = practiceOf(booking);
  FbEvents.initiateCheckout({
    fee: payableFee(practice),
    contentId: `appointment ${isSet(practice.video_consultation) ? "VC" : "OPD"}`,
  });
}

export function PaymentWebView({ navigation, route }: ScreenProps<"Payment">) {
  const [params] = useState(route.params);

  useOnMount(() => logCheckout(params.bookingObj));
  useHeaderBack(navigation, () => leaveUnpaid({ navigation }, params));

  // The gateway says that it is paid. Where the server can be asked, it has the last word.
  const confirmation = useAction(() => findPayment(params), {
    onSuccess(payment) {
      if (payment !== "missing") return showPaidBooking({ navigation }, params);
      HVBaseComponent.renderErrorToast("Your payment has not arrived. Please see Bookings before you pay again.");
      leaveUnpaid({ navigation }, params);
    },
  });

  return (
    <Screen edges={["bottom"]} backgroundColor={ClassicColors.background_color}>
      <GatewayView
        url={params.paymentUrl ? withParam(params.paymentUrl, "tz", getRegion()) : WEB_ADDRESS}
        markers={paymentMarkers({ navigation }, params, confirmation.run)}
      />
      {confirmation.busy && <BlockingLoader text={PLEASE_WAIT} />}
    </Screen>
  );
}
