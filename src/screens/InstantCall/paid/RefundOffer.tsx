/*
 * Offers a refund outside the waiting room, through a Leave Call button and the confirmation
 * sheet. Confirming runs the refund, which is also given the search for a missed doctor. Either
 * outcome closes the sheet, and a refund that reports a type replaces the screen with the success
 * page.
 */
import { useState } from "react";

import { Button } from "@/components/buttons/Button";
import { toastFailure } from "@/components/feedback/toastFailure";
import { colorScheme } from "@/components/tokens/colorScheme";
import type { ServerId } from "@/model/flags";
import type { InstantSpeciality } from "@/model/instantCall";
import { ReplaceScreen } from "@/navigation/NavigationHelpers";
import type { AppNavigation } from "@/navigation/routeParams";

import { useMissedDoctor } from "../waitingRoom/useMissedDoctor";
import { LeaveOrBookSheet } from "./LeaveOrBookSheet";
import { useRefund } from "./useRefund";

type Props = { navigation: AppNavigation; speciality: InstantSpeciality; queueId: ServerId | undefined };

/** For a patient who has paid for a call, and can't get as far as its waiting room. */
export function RefundOffer({ navigation, speciality, queueId }: Props) {
  const [isAsked, setAsked] = useState(false);
  const close = () => setAsked(false);
  const missedDoctor = useMissedDoctor(close, toastFailure);
  // The callback may come without a type; then the sheet just closes and the user stays here, able
  // to ask again. With one, the success page replaces this screen, so back doesn't return to a
  // refunded call.
  const refund = useRefund({ selectedCategory: speciality, paymentQueueId: queueId }, missedDoctor.run, (type) => {
    close();
    if (type) ReplaceScreen({ navigation }, "RefundSuccess", { type, selectedCategory: speciality });
  });

  return (
    <>
      <Button look="danger" color={colorScheme.instant_danger_color} size="medium" onPress={() => setAsked(true)}>
        Leave Call
      </Button>
      <LeaveOrBookSheet
        mode="leave"
        visible={isAsked}
        loading={refund.busy}
        onConfirm={() => refund.run("leave")}
        onKeepWaiting={close}
        onClose={close}
      />
    </>
  );
}
