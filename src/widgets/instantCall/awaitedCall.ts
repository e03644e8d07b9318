import { fetchUserAppointments } from "@/api/appointments";
import { isCancelled, isInstantConsultation, type LegacyAppointmentRecord } from "@/model/appointment";
import { isSameId, type ServerId } from "@/model/flags";
import { isInsured, type UserRecord } from "@/model/user";
import { findUnanswered, findUnopened } from "@/services/consultations/currentCall";
import { readServerTime } from "@/services/dates/zones";
import { AppStorageKeys, type StoredValues } from "@/state/AppStorageKeys";
import { getDataOrNull, removeKeyFromStorage, setData } from "@/state/KeyValueStorage";
import { isSignedIn } from "@/state/store";
import { log } from "@platform/log";

import { findQueuedCalls, isQueued } from "./findQueuedCalls";

const { AWAITED_CALL } = AppStorageKeys;
const DAY_MS = 86_400_000;

const idsOf = (appointments: LegacyAppointmentRecord[] = []) =>
  appointments.filter(isInstantConsultation).map(({ AppoId }) => AppoId);

const wasHeldLately = (appointment: LegacyAppointmentRecord) =>
  !isCancelled(appointment) && Date.now() - readServerTime(appointment.start).valueOf() < DAY_MS;

/** The consultations that can still be joined, and those that are over without the patient having opened them. */
async function findCalls(user: UserRecord) {
  const { "recent-appointments": open, "old-appointments": past } = await fetchUserAppointments(user.ID, user.token);
  // A plan pays for another doctor instead.
  const missed = isInsured(user) ? [] : await findUnopened(idsOf(past?.filter(wasHeldLately)));
  return { open: idsOf(open), missed };
}

export const forgetAwaitedCall = () => removeKeyFromStorage(AWAITED_CALL);

type AwaitedCall = StoredValues[typeof AWAITED_CALL];

/** Nothing is noted for a user who has left meanwhile. */
async function note(user: UserRecord, call: AwaitedCall) {
  if (isSignedIn(user)) await setData(AWAITED_CALL, call).catch(() => log.warn("The awaited call could not be noted"));
}

/** The consultations so far, without the open ones whose doctors accepted unheard while the patient awaited the last call. */
async function findEarlierCalls(user: UserRecord, last: AwaitedCall | null) {
  const { open, missed } = await findCalls(user);
  if (!last?.earlier || last.isOver) return [...open, ...missed];
  const known = last.earlier;
  const unheard = await findUnanswered(open.filter((id) => !known.includes(id)));
  return [...open, ...missed].filter((id) => !unheard.includes(id));
}

/**
 * Notes which consultations there are before a doctor is asked, so that none of them passes for the awaited one. The wait for
 * a call that is queued already may go on after a restart. Never rejects: a doctor is asked all the same.
 */
export async function noteEarlierCalls(user: UserRecord, queueId?: ServerId) {
  const known = await getDataOrNull(AWAITED_CALL);
  // A call that a plan pays was noted without its number, and is the user's only one.
  const isNoted = known && isSameId(known.queueId ?? queueId, queueId ?? known.queueId);
  if (isNoted && known.earlier && !known.isOver) return;
  // A doctor may accept while the server can't be asked.
  if (!isNoted) await note(user, { queueId });
  try {
    const earlier = await findEarlierCalls(user, known);
    // Once the call has left the queue, one of them may be what it has become.
    if (await isQueued(user.token, queueId)) await note(user, { queueId, earlier });
  } catch {
    log.warn("The earlier calls could not be looked up");
  }
}

/** Whether the consultation is older than the awaited call. */
export const isEarlierCall = async (appointmentId: string) =>
  (await getDataOrNull(AWAITED_CALL))?.earlier?.includes(appointmentId) ?? false;

/** The open ones first. While the earlier consultations are unknown, those that the patient has not opened. */
async function findNewCalls(user: UserRecord, earlier: readonly string[] | undefined) {
  const { open, missed } = await findCalls(user);
  const all = [...open, ...missed];
  const found = earlier ? all.filter((id) => !earlier.includes(id)) : await findUnopened(all);
  return found.map((id) => ({ id, isOver: missed.includes(id) }));
}

/**
 * The open consultations since the awaited call: another paid one's doctor can accept before or after its own. Once no call is
 * queued, `end` notes that the wait is over. While the earlier ones are unknown, nobody is led away from Home on a guess.
 */
export async function findNewDoctors(user: UserRecord) {
  const known = await getDataOrNull(AWAITED_CALL);
  if (!known?.earlier) return undefined;
  const isWaiting = (await findQueuedCalls(user.token)).length > 0;
  const end = () => note(user, { ...known, isOver: true });
  const open = (await findNewCalls(user, known.earlier)).filter(({ isOver }) => !isOver);
  return { taken: open.map(({ id }) => id), end: isWaiting ? undefined : end };
}

/** The consultation that the awaited call has become: none while it is queued, or if it was given up. */
export async function findTakenCall(user: UserRecord) {
  const known = await getDataOrNull(AWAITED_CALL);
  if (!known || (await isQueued(user.token, known.queueId))) return undefined;
  return (await findNewCalls(user, known.earlier))[0];
}

/**
 * What has become of the awaited call, now that the patient answers a consultation: that one is it, or it is still queued, or a
 * doctor has accepted it and the push was lost. A consultation that isn't the awaited one is noted, and never passes for it.
 */
export async function findOutcome(user: UserRecord, queueId: ServerId | undefined, answered: string) {
  const known = await getDataOrNull(AWAITED_CALL);
  const isWaiting = await isQueued(user.token, known ? known.queueId : queueId);
  const hasMissedOne = async () =>
    known !== null && (await findNewCalls(user, known.earlier)).some(({ id }) => id !== answered);
  if (!isWaiting && !(await hasMissedOne())) return "answered";
  if (known?.earlier) await note(user, { ...known, earlier: [...known.earlier, answered] });
  return isWaiting ? "queued" : "missed";
}
