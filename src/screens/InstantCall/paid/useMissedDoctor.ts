import { DeviceEventEmitter } from "react-native";

import { fetchUserAppointments } from "@/api/appointments";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { isInstantConsultation } from "@/model/appointment";
import type { ServerId } from "@/model/flags";
import type { UserRecord } from "@/model/user";
import { joinVideoConsultation } from "@/navigation/NavigationService";
import { noteRing } from "@/services/consultations/currentCall";
import { CALL_ACCEPTED } from "@/services/consultations/videoCalls";
import { useUser } from "@/state/hooks";
import { isQueued } from "@/widgets/instantCall/findQueuedCalls";
import { useAction } from "@foundation/loading/useAction";

/** The consultation that a call has become. While the call is queued, those that can be joined are earlier ones. */
async function findTakenCall({ ID, token }: UserRecord, queueId: ServerId | undefined) {
  if (await isQueued(token, queueId).catch(() => false)) return undefined;
  const { "recent-appointments": open = [] } = await fetchUserAppointments(ID, token);
  return open.filter(isInstantConsultation).sort((one, other) => other.start.localeCompare(one.start))[0];
}

/**
 * The push that tells of a doctor can be lost. The call has left the queue by then, and the server speaks of it as of one that
 * was never paid. This looks for the doctor and leads to the consultation, or else does what it is given.
 */
export function useMissedDoctor(queueId: ServerId | undefined) {
  const user = useUser();

  return useAction(
    async (otherwise: () => void) => ({ otherwise, taken: await findTakenCall(user, queueId).catch(() => undefined) }),
    {
      async onSuccess({ otherwise, taken }) {
        if (!taken) return otherwise();
        HVBaseComponent.renderSuccessToast("A doctor has accepted your call.");
        DeviceEventEmitter.emit(CALL_ACCEPTED);
        await noteRing({ appointment_id: taken.AppoId });
        joinVideoConsultation(taken);
      },
    },
  );
}
