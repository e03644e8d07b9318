import { toastFailure } from "@/components/feedback/toastFailure";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { ServerId } from "@/model/flags";
import { joinVideoConsultation } from "@/navigation/NavigationService";
import { noteRing } from "@/services/consultations/currentCall";
import { useUser } from "@/state/hooks";
import { findTakenCall } from "@/widgets/instantCall/awaitedCall";
import { useAction } from "@foundation/loading/useAction";

/**
 * The push that tells of a doctor can be lost. The call has left the queue by then, and the server speaks of it as of one that
 * was never paid. This looks for the doctor, ends the wait and leads to the consultation, or else does what it is given. When
 * nothing can be learnt, the wait goes on, and its next request brings the user here again.
 */
export function useMissedDoctor(queueId: ServerId | undefined, endWait: () => void) {
  const user = useUser();

  return useAction(async (otherwise: () => void) => ({ otherwise, taken: await findTakenCall(user, queueId) }), {
    onError: toastFailure,
    async onSuccess({ otherwise, taken }) {
      if (!taken) return otherwise();
      HVBaseComponent.renderSuccessToast("A doctor has accepted your call.");
      endWait();
      await noteRing({ appointment_id: taken.AppoId });
      joinVideoConsultation(taken);
    },
  });
}
