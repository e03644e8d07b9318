import { fetchUserAppointments } from "@/api/appointments";
import { isInstantConsultation } from "@/model/appointment";
import { isSameId, type ServerId } from "@/model/flags";
import type { UserRecord } from "@/model/user";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { getDataOrNull, setData } from "@/state/KeyValueStorage";

import { isQueued } from "./findQueuedCalls";

const { AWAITED_CALL } = AppStorageKeys;

async function findOpenCalls({ ID, token }: UserRecord) {
  const { "recent-appointments": open = [] } = await fetchUserAppointments(ID, token);
  return open.filter(isInstantConsultation);
}

/**
 * Notes which consultations are open before a doctor is asked for a paid call, so that none of them passes for its own. The wait
 * may go on after a restart.
 */
export async function noteEarlierCalls(user: UserRecord, queueId: ServerId) {
  if (isSameId((await getDataOrNull(AWAITED_CALL))?.queueId, queueId)) return;
  const earlier = (await findOpenCalls(user)).map(({ AppoId }) => AppoId);
  await setData(AWAITED_CALL, { queueId, earlier });
}

/** The consultation that a call has become: none while it is queued, or while the earlier ones are unknown. */
export async function findTakenCall(user: UserRecord, queueId: ServerId | undefined) {
  const known = await getDataOrNull(AWAITED_CALL);
  if (!known || !isSameId(known.queueId, queueId) || (await isQueued(user.token, queueId))) return undefined;
  return (await findOpenCalls(user)).find(({ AppoId }) => !known.earlier.includes(AppoId));
}
