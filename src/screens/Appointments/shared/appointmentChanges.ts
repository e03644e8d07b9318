import { cancelAppointment, requestPrescription } from "@/api/appointments";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { Reply } from "@/model/envelope";
import type { ServerId } from "@/model/flags";
import { TRY_AGAIN_LATER } from "@/services/texts/messages";
import { useToken } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";

const PRESCRIPTION_FAILED = "Could not send prescription request";

type Texts = { done: string; refused: string; failed: string };

/** Only a reply that says so counts as done. The server's own words come first. */
const announced = ({ done, refused, failed }: Texts, onDone: () => void) => ({
  onSuccess(reply: Reply | undefined) {
    if (!reply?.status) return HVBaseComponent.renderErrorToast(reply?.message || refused);
    onDone();
    HVBaseComponent.renderSuccessToast(reply.message || done);
  },
  onError: () => HVBaseComponent.renderErrorToast(failed),
});

export function useCancelAppointment(onCancelled: () => void, failed = TRY_AGAIN_LATER) {
  const token = useToken();
  return useAction(
    (appointmentId: ServerId, doctorId: ServerId | undefined) => cancelAppointment({ appointmentId, doctorId, token }),
    announced({ done: "Your appointment has been cancelled", refused: TRY_AGAIN_LATER, failed }, onCancelled),
  );
}

export function usePrescriptionRequest(onRequested: () => void) {
  const token = useToken();
  return useAction(
    (appointmentId: ServerId) => requestPrescription(appointmentId, token),
    announced(
      { done: "Prescription requested", refused: PRESCRIPTION_FAILED, failed: PRESCRIPTION_FAILED },
      onRequested,
    ),
  );
}
