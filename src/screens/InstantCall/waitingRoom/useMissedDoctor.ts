import { HVBaseComponent } from "@/components/HVBaseComponent";
import { joinVideoConsultation, navigate } from "@/navigation/NavigationService";
import { noteAnswer, noteRing } from "@/services/consultations/currentCall";
import { isCallRunning } from "@/services/consultations/videoCalls";
import { useUser } from "@/state/hooks";
import { findTakenCall, type TakenCall } from "@/widgets/instantCall/awaitedCall";
import { useAction } from "@foundation/loading/useAction";
import { useScreenFocused } from "@foundation/screen/useScreenFocused";

/** Leads to a doctor who waits, whether or not they have rung, or to the booking of one who waits no more. */
export function leadToDoctor({ id: appointmentId, isOver }: TakenCall) {
  if (isOver) {
    // The patient hears of it once.
    void noteAnswer(appointmentId, "opened");
    HVBaseComponent.renderErrorToast("A doctor accepted your call, but the consultation is over.");
    return navigate("AppointmentDetailRedesigned", { appointmentId });
  }
  void noteRing({ appointment_id: appointmentId });
  HVBaseComponent.renderSuccessToast("A doctor has accepted your call.");
  joinVideoConsultation(appointmentId);
}

/**
 * A doctor may have accepted although the push that tells of it was lost. The call has then left the queue: asked again, the
 * server calls it unpaid, or sends an insured patient a second doctor. So this looks for the first one, ends the wait and leads
 * to the consultation or, once that is over, to its booking. Only if there is none, `otherwise` runs. When nothing can be
 * learnt, the wait goes on, and its next request leads here again.
 */
export function useMissedDoctor(endWait: () => void, onError?: (failure: unknown) => void) {
  const user = useUser();
  const isInView = useScreenFocused();

  return useAction(async (otherwise: () => void) => ({ otherwise, taken: await findTakenCall(user) }), {
    onError,
    onSuccess({ otherwise, taken }) {
      // Another doctor's call comes first, and a booking can wait until the patient is back. The wait asks again.
      if (isCallRunning() || (taken?.isOver && !isInView)) return;
      if (!taken) return otherwise();
      endWait();
      leadToDoctor(taken);
    },
  });
}
