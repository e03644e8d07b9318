/*
 * Gives the hooks that cancel an appointment and ask for a prescription, each run by useAction and
 * answered with a toast. Both take their callbacks from `announced`. Cancelling also checks
 * doubtful failures against the appointment itself and then renews the stored wallet balance.
 */
import { cancelAppointment, fetchAppointmentDetail, requestPrescription } from "@/api/appointments";
import { failureText, Refusal, mayHaveArrived } from "@/api/core/failures";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { Reply } from "@/model/envelope";
import type { ServerId } from "@/model/flags";
import { storeWalletBalance } from "@/services/account/storeWalletBalance";
import { tellOfActivity } from "@/services/orders/activityChanges";
import { TRY_AGAIN_LATER } from "@/services/texts/messages";
import { useToken } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";
import { log } from "@platform/log";

import { isCancelled } from "./olderAppointment";

const PRESCRIPTION_FAILED = "Could not send prescription request";

type Texts = { done: string; refused: string; failed: string };

/** The server's own words come first. */
const announced = ({ done, refused, failed }: Texts, onDone: () => void) => ({
  onSuccess(reply: Reply) {
    onDone();
    HVBaseComponent.renderSuccessToast(reply.message || done);
  },
  // Only a Refusal with a body gets `refused` as its fallback text. Any other failure shows
  // `failed`.
  onError: (failure: unknown) =>
    HVBaseComponent.renderErrorToast(
      failure instanceof Refusal && failure.body ? failureText(failure, refused) : failed,
    ),
});

export function useCancelAppointment(onCancelled: () => void, failed = TRY_AGAIN_LATER) {
  const token = useToken();

  async function cancel(appointmentId: ServerId, doctorId: ServerId | undefined) {
    const lookUp = () => fetchAppointmentDetail(appointmentId, token);

    // A request that failed may still have cancelled the appointment. If that is possible, the
    // appointment is looked up, and finding it cancelled counts as success. Otherwise, or when the
    // lookup fails too, the first failure is thrown on.
    const reply = await cancelAppointment({ appointmentId, doctorId, token }).catch(async (failure: unknown) => {
      const isDone = mayHaveArrived(failure) && (await lookUp().then(isCancelled, () => false));
      if (!isDone) throw failure;
      return { status: true };
    });
    // Reached only when the cancellation is settled, as any other outcome has thrown above.
    tellOfActivity();
    // What was paid has gone to the wallet, and the reply does not say how much that holds now.
    lookUp().then(
      ({ wallet_balance }) => storeWalletBalance(wallet_balance, token),
      (failure: unknown) => log.warn("Could not renew the wallet's balance:", failure),
    );
    // The balance lookup is not awaited, so it neither delays this reply nor turns it into a
    // failure.
    return reply;
  }

  return useAction(
    cancel,
    announced({ done: "Your appointment has been cancelled", refused: TRY_AGAIN_LATER, failed }, onCancelled),
  );
}

/**
 * There is no lookup after a failure here, so a request whose reply was lost is reported as
 * failed.
 */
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
