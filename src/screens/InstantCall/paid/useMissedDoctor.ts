import { useRef } from "react";
import { DeviceEventEmitter } from "react-native";

import { fetchUserAppointments } from "@/api/appointments";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { isInstantConsultation } from "@/model/appointment";
import { isSameId, type ServerId } from "@/model/flags";
import type { UserRecord } from "@/model/user";
import { joinVideoConsultation } from "@/navigation/NavigationService";
import { noteRing } from "@/services/consultations/currentCall";
import { CALL_ACCEPTED } from "@/services/consultations/videoCalls";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { useUser } from "@/state/hooks";
import { getDataOrNull, setData } from "@/state/KeyValueStorage";
import { isQueued } from "@/widgets/instantCall/findQueuedCalls";
import { useOnMount } from "@foundation/hooks/useOnMount";
import { useAction } from "@foundation/loading/useAction";
import { log } from "@platform/log";

const { AWAITED_CALL } = AppStorageKeys;

async function findOpenCalls({ ID, token }: UserRecord) {
  const { "recent-appointments": open = [] } = await fetchUserAppointments(ID, token);
  return open.filter(isInstantConsultation);
}

/** The consultations that were open before a doctor was first asked for a call. The wait may go on after a restart. */
async function findEarlierCalls(user: UserRecord, queueId: ServerId) {
  const known = await getDataOrNull(AWAITED_CALL);
  if (known && isSameId(known.queueId, queueId)) return known.earlier;
  const earlier = (await findOpenCalls(user)).map(({ AppoId }) => AppoId);
  await setData(AWAITED_CALL, { queueId, earlier }).catch(() => log.warn("The wait could not be stored"));
  return earlier;
}

/** The consultation that a call has become. It becomes none while it is queued. */
async function findTakenCall(user: UserRecord, queueId: ServerId | undefined, earlier: string[]) {
  if (await isQueued(user.token, queueId).catch(() => false)) return undefined;
  const later = (await findOpenCalls(user)).filter(({ AppoId }) => !earlier.includes(AppoId));
  return later.sort((one, other) => other.start.localeCompare(one.start))[0];
}

/**
 * The push that tells of a doctor can be lost. The call has left the queue by then, and the server speaks of it as of one that
 * was never paid. This looks for the doctor and leads to the consultation, or else does what it is given.
 */
export function useMissedDoctor(queueId: ServerId | undefined) {
  const user = useUser();
  const earlier = useRef<Promise<string[]>>(undefined);
  useOnMount(() => {
    if (queueId) earlier.current = findEarlierCalls(user, queueId).catch(() => []);
  });

  return useAction(
    async (otherwise: () => void) => {
      const taken = await findTakenCall(user, queueId, (await earlier.current) ?? []).catch(() => undefined);
      return { otherwise, taken };
    },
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
