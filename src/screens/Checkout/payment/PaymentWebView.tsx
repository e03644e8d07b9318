import { useState } from "react";

import { useHeaderBack } from "@/components/hooks/useHeaderBack";
import { Screen } from "@/components/layout/Screen";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { isSet } from "@/model/flags";
import type { ScreenProps } from "@/navigation/routeParams";
import { WEB_ADDRESS } from "@/services/addresses/siteAddresses";
import { FbEvents } from "@/services/analytics/FbEvents";
import { getRegion } from "@/services/dates/zones";
import { payableFee } from "@/services/doctors/fees";
import { withParam } from "@/widgets/gateway/gatewayAddress";
import { GatewayView } from "@/widgets/gateway/GatewayView";
import { useOnMount } from "@foundation/hooks/useOnMount";

import type { PaymentRouteParams } from "../params";
import { practiceOf } from "./paidBooking";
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

  return (
    <Screen edges={["bottom"]} backgroundColor={ClassicColors.background_color}>
      <GatewayView
        url={params.paymentUrl ? withParam(params.paymentUrl, "tz", getRegion()) : WEB_ADDRESS}
        markers={paymentMarkers({ navigation }, params)}
      />
    </Screen>
  );
}
