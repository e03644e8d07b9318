import { performRequestToFetchWalletTransactionHistory } from "@/api/account";
import { fetchUserAppointments } from "@/api/appointments";
import { type Amount, readAmount } from "@/model/amount";
import { isInstantConsultation, type LegacyAppointmentRecord } from "@/model/appointment";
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

/** The wait can begin long after the call was accepted, by an outdated card, and a phone's clock can be fast. */
const LATE_MS = 24 * 60 * 60_000;

const idsOf = (appointments: LegacyAppointmentRecord[] = []) =>
  appointments.filter(isInstantConsultation).map(({ AppoId }) => AppoId);

export const forgetAwaitedCall = () => removeKeyFromStorage(AWAITED_CALL);

type AwaitedCall = StoredValues[typeof AWAITED_CALL];

/** Nothing is noted for a user who has left meanwhile. */
async function note(user: UserRecord, call: AwaitedCall) {
  if (isSignedIn(user)) await setData(AWAITED_CALL, call).catch(() => log.warn("The awaited call could not be noted"));
}

/** The consultations, without those whose doctors have accepted unheard since the last wait began. */
async function findEarlierCalls(user: UserRecord, earlierThanLast: string[] | undefined) {
  const { "recent-appointments": recent, "old-appointments": past } = await fetchUserAppointments(user.ID, user.token);
  const calls = [...idsOf(recent), ...idsOf(past)];
  if (!earlierThanLast) return calls;
  const unheard = await findUnanswered(calls.filter((id) => !earlierThanLast.includes(id)));
  return calls.filter((id) => !unheard.includes(id));
}

/**
 * Notes which consultations there are before a doctor is asked, so that none of them passes for the awaited one. The wait for a
 * call that is queued already may go on after a restart. Never rejects: a doctor is asked all the same.
 */
export async function noteEarlierCalls(user: UserRecord, queueId?: ServerId, price?: Amount) {
  const known = await getDataOrNull(AWAITED_CALL);
  // A call that a plan pays was noted without its number, and is the user's only one.
  const isNoted = known && isSameId(known.queueId ?? queueId, queueId ?? known.queueId);
  if (isNoted && known.earlier && !known.isOver) return;
  const earlierThanLast = known?.isOver ? undefined : (known?.earlier ?? known?.earlierThanLast);
  const call = { queueId, price: readAmount(price), since: isNoted ? known.since : Date.now() };
  // A doctor may accept while the server can't be asked.
  if (!isNoted) await note(user, { ...call, earlierThanLast });
  try {
    const earlier = await findEarlierCalls(user, earlierThanLast);
    // Once the call has left the queue, one of them may be what it has become.
    if (await isQueued(user.token, queueId)) await note(user, { ...call, earlier });
  } catch {
    log.warn("The earlier calls could not be looked up");
  }
}

/** Whether there was the consultation before the awaited call. */
export const isEarlierCall = async (appointmentId: string) =>
  (await getDataOrNull(AWAITED_CALL))?.earlier?.includes(appointmentId) ?? false;

const startOf = ({ start }: LegacyAppointmentRecord) => readServerTime(start).valueOf();

/** The last consultation, unless the price has come back to the wallet since: then the call was given up on another phone. */
async function findLastCall(user: UserRecord, calls: LegacyAppointmentRecord[], price: number | undefined) {
  const [last] = [...calls].sort((one, other) => startOf(other) - startOf(one));
  if (!last) return [];
  const { response } = await performRequestToFetchWalletTransactionHistory(user, 1);
  const isRefunded = response.transaction_history?.some(
    ({ transaction_type, transaction_ammount, date }) =>
      transaction_type !== "USE" &&
      (!price || readAmount(transaction_ammount) === price) &&
      readServerTime(date).valueOf() >= startOf(last),
  );
  return isRefunded ? [] : [last];
}

/**
 * The consultations since the awaited call: first those that can be joined, then those that are over without the patient having
 * opened them. While the earlier ones are unknown, any open one that the patient has not opened may be new, or else the last.
 */
async function findNewCalls(user: UserRecord, { since, earlier, price }: AwaitedCall) {
  const { "recent-appointments": recent, "old-appointments": past } = await fetchUserAppointments(user.ID, user.token);
  const isNew = (id: string) => !earlier?.includes(id);
  const open = idsOf(recent).filter(isNew);
  const taken = earlier ? open : await findUnopened(open);
  const isLate = (call: LegacyAppointmentRecord) => isInstantConsultation(call) && startOf(call) > since - LATE_MS;
  // A plan pays for another doctor instead.
  const late = isInsured(user) ? [] : (past ?? []).filter(isLate);
  const over = earlier || taken.length > 0 ? late : await findLastCall(user, late, price);
  const missed = await findUnopened(idsOf(over).filter(isNew));
  return [...taken.map((id) => ({ id, isOver: false })), ...missed.map((id) => ({ id, isOver: true }))];
}

/**
 * The consultations since the awaited call: another paid one's doctor can accept before or after its own. Once no call is queued,
 * `end` notes that the wait is over. While the earlier ones are unknown, nobody is led away from Home on a guess.
 */
export async function findNewDoctors(user: UserRecord) {
  const known = await getDataOrNull(AWAITED_CALL);
  const earlier = known?.earlier ?? known?.earlierThanLast;
  if (!known || !earlier) return undefined;
  const isWaiting = (await findQueuedCalls(user.token)).length > 0;
  const end = () => note(user, { ...known, isOver: true });
  return { taken: await findNewCalls(user, { ...known, earlier }), end: isWaiting ? undefined : end };
}

/** The consultation that the awaited call has become: none while it is queued, or if it was given up. */
export async function findTakenCall(user: UserRecord) {
  const known = await getDataOrNull(AWAITED_CALL);
  if (!known || (await isQueued(user.token, known.queueId))) return undefined;
  return (await findNewCalls(user, known))[0];
}

/**
 * What has become of the awaited call, now that the patient answers a consultation: that one is it, or it is still queued, or a
 * doctor has accepted it and the push was lost. A consultation that isn't the awaited one is noted, and never passes for it.
 */
export async function findOutcome(user: UserRecord, queueId: ServerId | undefined, answered: string) {
  const known = await getDataOrNull(AWAITED_CALL);
  const isWaiting = await isQueued(user.token, known ? known.queueId : queueId);
  const hasMissedOne = async () =>
    known !== null && (await findNewCalls(user, known)).some(({ id }) => id !== answered);
  if (!isWaiting && !(await hasMissedOne())) return "answered";
  if (known?.earlier) await note(user, { ...known, earlier: [...known.earlier, answered] });
  return isWaiting ? "queued" : "missed";
}
