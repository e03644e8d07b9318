import type { ServerId } from "@/model/flags";
import type { NotedCall } from "@/model/push";
import { AppStorageKeys, type StoredValues } from "@/state/AppStorageKeys";
import { getDataOrNull, setData } from "@/state/KeyValueStorage";
import { createTurns } from "@platform/createTurns";
import { createEmitter } from "@platform/emitter";
import { log } from "@platform/log";

import { plainWord } from "../addresses/plainWord";

const { CALL_NOTIFICATION_DATA, RUNG_CALLS } = AppStorageKeys;

/** Accepting a call starts the app, which takes no longer than this. A later start has another reason. */
const ACCEPTED_FOR_MS = 60_000;

/** Later, the doctor is no longer waiting. */
const RING_COUNTS_FOR_MS = 60 * 60_000;

/** What is read of a call push, or of a note. */
type CallData = Partial<
  Record<
    "appointment_id" | "appointmentId" | "appt_id" | "AppoId" | "video_consultation_link",
    string | number | object
  >
>;

type Ring = StoredValues[typeof RUNG_CALLS][number];

const inTurn = createTurns();
const notes = createEmitter<void>();
export const onCallNoted = notes.subscribe;

const readNote = () => getDataOrNull(CALL_NOTIFICATION_DATA);

async function write(call: NotedCall) {
  await setData(CALL_NOTIFICATION_DATA, call).catch(() => log.warn("The call could not be stored"));
  notes.emit();
}

/** Call pushes name the appointment in four ways. */
export const appointmentIdOfCall = (data: CallData) =>
  plainWord(data.appointment_id ?? data.appointmentId ?? data.appt_id ?? data.AppoId);

/** Keeps the call for the screens that open without params: those of a link, or in a window of their own. */
export async function rememberCall(data: CallData, news?: Pick<NotedCall, "acceptedAt">) {
  const appointment_id = appointmentIdOfCall(data);
  if (!appointment_id) return;
  const link = data.video_consultation_link;
  await write({
    appointment_id,
    video_consultation_link: typeof link === "string" ? link : undefined,
    ...news,
  });
}

const readRings = async () => (await getDataOrNull(RUNG_CALLS)) ?? [];

const noteAboutRing = (id: string | undefined, news: Pick<Ring, "until"> | Pick<Ring, "answer">) =>
  inTurn(async () => {
    if (!id) return;
    const rings = await readRings();
    const known = rings.find((ring) => ring.id === id);
    const others = rings.filter((ring) => ring !== known && (ring.answer || ring.until > Date.now()));
    await setData(RUNG_CALLS, [...others, { id, until: 0, ...known, ...news }]).catch(() =>
      log.warn("The ring could not be stored"),
    );
    notes.emit();
  });

/** Each ring is noted by itself: the doctors of several consultations may ring, even at once. */
export const noteRing = (data: CallData) =>
  noteAboutRing(appointmentIdOfCall(data), { until: Date.now() + RING_COUNTS_FOR_MS });

export const noteAnswer = (appointmentId: string | undefined, answer: Ring["answer"]) =>
  noteAboutRing(appointmentId, { answer });

/** The time until which a doctor's ring counts, or 0 if there was none. */
export const findEndOfRing = async (appointmentId: ServerId | undefined) =>
  (await readRings()).find(({ id }) => id === plainWord(appointmentId))?.until ?? 0;

export async function noteJoined() {
  const known = await readNote();
  if (known) await write({ ...known, isJoined: true });
}

/** The call that a link without an appointment leads to. Anyone can send that link, so it starts none by itself. */
export async function findJoinedCall() {
  const known = await readNote();
  return known?.isJoined && !known.isOver ? known : undefined;
}

/** A call that was declined or has ended is no longer returned to. The note of its ring stays. */
export async function closeCall() {
  const known = await readNote();
  if (known) await write({ ...known, acceptedAt: undefined, isOver: true });
}

/** The call that a route names, else the remembered one. */
export async function findCall(appointmentId: ServerId | undefined) {
  const known = await readNote();
  const id = plainWord(appointmentId) || (known?.isOver ? undefined : known?.appointment_id);
  if (!id) return undefined;
  return { ...(id === known?.appointment_id && known), appointment_id: id };
}

/** Whether the patient has come to the consultation, or declined its doctor's ring. */
export const findAnswer = async (appointmentId: string) =>
  (await readRings()).find(({ id }) => id === appointmentId)?.answer;

/** The appointment of a call that has just been accepted, and for which the app is starting. */
export async function findAcceptedCall() {
  const { appointment_id, acceptedAt = 0 } = (await readNote()) ?? {};
  return Math.abs(Date.now() - acceptedAt) < ACCEPTED_FOR_MS ? appointment_id : undefined;
}
