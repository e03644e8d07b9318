import { fetchUserAppointments } from "@/api/appointments";
import { isInstantConsultation, type LegacyAppointmentRecord } from "@/model/appointment";
import { isSameId, type ServerId } from "@/model/flags";
import { isInsured, type UserRecord } from "@/model/user";
import { findAnswer } from "@/services/consultations/currentCall";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { getDataOrNull, removeKeyFromStorage, setData } from "@/state/KeyValueStorage";
import { isSignedIn } from "@/state/store";
import { log } from "@platform/log";

import { isQueued } from "./findQueuedCalls";

// The server doesn't say which consultation a queued call has become. It is the one that wasn't there when a doctor was asked.

const { AWAITED_CALL } = AppStorageKeys;

async function findConsultations({ ID, token }: UserRecord) {
  const { "recent-appointments": open = [], "old-appointments": over = [] } = await fetchUserAppointments(ID, token);
  return { open, over };
}

export const forgetAwaitedCall = () => removeKeyFromStorage(AWAITED_CALL);

/** Notes once for each call which consultations there were before it. Never rejects: a doctor is asked all the same. */
export async function noteEarlierCalls(user: UserRecord, queueId?: ServerId) {
  const known = await getDataOrNull(AWAITED_CALL);
  // A call that a plan pays has no number. It is the user's only one, so a missing number matches any.
  if (known?.earlier && isSameId(known.queueId ?? queueId, queueId ?? known.queueId)) return;
  try {
    const { open, over } = await findConsultations(user);
    // Once the call has left the queue, one of them may be what it has become.
    if (!(await isQueued(user.token, queueId)) || !isSignedIn(user)) return;
    await setData(AWAITED_CALL, { queueId, earlier: [...open, ...over].map(({ AppoId }) => AppoId) });
  } catch {
    log.warn("The earlier calls could not be noted");
  }
}

/** Whether the consultation is older than the awaited call. */
export const isEarlierCall = async (appointmentId: string) =>
  (await getDataOrNull(AWAITED_CALL))?.earlier?.includes(appointmentId) ?? false;

/** The consultation of a doctor who has accepted a call. It may have passed without the patient. */
export interface TakenCall {
  id: string;
  isOver: boolean;
}

/** The consultation that the awaited call has become: none while it is queued. A call that was given up or held is forgotten. */
export async function findTakenCall(user: UserRecord): Promise<TakenCall | undefined> {
  const { queueId, earlier } = (await getDataOrNull(AWAITED_CALL)) ?? {};
  if (!earlier || (await isQueued(user.token, queueId))) return undefined;

  const isNew = (one: LegacyAppointmentRecord) => isInstantConsultation(one) && !earlier.includes(one.AppoId);
  const { open, over } = await findConsultations(user);
  const taken = open.find(isNew);
  if (taken) return { id: taken.AppoId, isOver: false };
  const missed = over.find(isNew);
  // Insured patients are not told of a doctor whom they have missed, as their plan pays for another.
  const isMissed = missed && !isInsured(user) && (await findAnswer(missed.AppoId)) !== "opened";
  if (isMissed) return { id: missed.AppoId, isOver: true };
  await forgetAwaitedCall();
  return undefined;
}
