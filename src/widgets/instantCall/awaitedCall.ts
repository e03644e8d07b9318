import { fetchUserAppointments } from "@/api/appointments";
import { isInstantConsultation } from "@/model/appointment";
import { isSameId, type ServerId } from "@/model/flags";
import type { UserRecord } from "@/model/user";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { getDataOrNull, removeKeyFromStorage, setData } from "@/state/KeyValueStorage";
import { log } from "@platform/log";

import { isQueued } from "./findQueuedCalls";

const { AWAITED_CALL } = AppStorageKeys;

async function findOpenCalls({ ID, token }: UserRecord) {
  const { "recent-appointments": open = [] } = await fetchUserAppointments(ID, token);
  return open.filter(isInstantConsultation);
}

/**
 * Notes which consultations are open before a doctor is asked, so that none of them passes for the awaited one. The wait for a
 * call that is queued already may go on after a restart. Never rejects: a doctor is asked all the same.
 */
export async function noteEarlierCalls(user: UserRecord, queueId?: ServerId) {
  if (queueId && isSameId((await getDataOrNull(AWAITED_CALL))?.queueId, queueId)) return;
  await removeKeyFromStorage(AWAITED_CALL);
  try {
    const earlier = (await findOpenCalls(user)).map(({ AppoId }) => AppoId);
    await setData(AWAITED_CALL, { queueId, earlier });
  } catch {
    log.warn("The earlier calls could not be noted");
  }
}

/** The consultation that the awaited call has become: none while it is queued, or while the earlier ones are unknown. */
export async function findTakenCall(user: UserRecord) {
  const known = await getDataOrNull(AWAITED_CALL);
  if (!known || (await isQueued(user.token, known.queueId))) return undefined;
  return (await findOpenCalls(user)).find(({ AppoId }) => !known.earlier.includes(AppoId));
}
