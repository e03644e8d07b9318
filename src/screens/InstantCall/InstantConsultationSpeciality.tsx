import type { ScreenProps } from "@/navigation/routeParams";
import { ScreenViewCategories } from "@/services/analytics/eventTypes";
import { useUser } from "@/state/hooks";
import { useOnMount } from "@foundation/hooks/useOnMount";
import { closeRoutes } from "@foundation/stacks/closeRoutes";

import { connectingEvents } from "./instantEvents";
import { InsuredWaitingRoom } from "./insured/InsuredWaitingRoom";
import { PaidWaitingRoom } from "./paid/PaidWaitingRoom";

/** Home loads it from here, but only while a call is awaited. */
export { UnheardDoctor } from "./waitingRoom/UnheardDoctor";

/** Left beneath, the checkout would still say that the call is paid after it has been refunded or given up. */
const closeCheckout = ({ navigation }: ScreenProps<"InstantConsultationSpeciality">) =>
  closeRoutes(navigation, ({ name }) => name === "ConsultationConfirmation");

/** The waiting room of an instant call. A user who has paid can get a refund; an insured one starts the call from here. */
export function InstantConsultationSpeciality(screen: ScreenProps<"InstantConsultationSpeciality">) {
  const { is_insured } = useUser();
  const { connecting, paymentQueueId } = screen.route.params;
  const Room = Number(is_insured) === 0 ? PaidWaitingRoom : InsuredWaitingRoom;

  useOnMount(() => {
    closeCheckout(screen);
    connectingEvents.view(
      ScreenViewCategories.INSTANT_DOCTOR.INSTANT_CALL_CONNECTING_SCREEN,
      "Consultation Confirmation Instant Call",
    );
  });

  return <Room key={`${connecting} ${paymentQueueId}`} {...screen} />;
}
