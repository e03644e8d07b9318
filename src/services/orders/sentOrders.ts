import { mayHaveArrived, wasAnswered } from "@/api/core/failures";
import type { SentByKind, SentOrder } from "@/model/sentOrder";
import type { UserRecord } from "@/model/user";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { getDataOrNull, setData } from "@/state/KeyValueStorage";
import { isSignedIn } from "@/state/store";
import { createTurns } from "@platform/createTurns";
import { log } from "@platform/log";

// The back end cannot tell a repeated order from a new one, so the phone keeps note of what it has sent.
// The notes outlast a restart, and go at sign-out.

const KEPT_MS = 30 * 24 * 60 * 60 * 1000;
/** How long the server may still be at work on a request whose reply was lost. */
const AT_WORK_MS = 10 * 60 * 1000;

export const isRecent = ({ sentAt }: SentOrder) => Date.now() - sentAt < AT_WORK_MS;

/** Whether an order that is not listed yet may still come. */
export const mayStillAppear = (sent: SentOrder) => !sent.wasAnswered && isRecent(sent);

// All notes share one list, which two orders may be changing at once.
const inTurn = createTurns();

export async function notesOf({ ID }: UserRecord): Promise<SentOrder[]> {
  const notes = (await getDataOrNull(AppStorageKeys.SENT_ORDERS)) ?? [];
  return notes.filter(({ accountId, sentAt }) => accountId === String(ID) && Date.now() - sentAt < KEPT_MS);
}

export const changeNotes = (user: UserRecord, update: (notes: SentOrder[]) => SentOrder[]) =>
  inTurn(async () => {
    const notes = update(await notesOf(user)).map((note) => ({ ...note, accountId: String(user.ID) }));
    if (!user.ID || !isSignedIn(user)) return;
    await setData(AppStorageKeys.SENT_ORDERS, notes).catch(() => log.warn("Could not keep note of an order."));
  });

type Subject = Pick<SentOrder, "kind" | "goods">;

const without = (notes: SentOrder[], { kind, goods }: Subject) =>
  notes.filter((note) => note.kind !== kind || note.goods !== goods);

export async function noteOf<Kind extends keyof SentByKind>(user: UserRecord, kind: Kind, goods: string) {
  const isIt = (note: SentOrder): note is SentByKind[Kind] => note.kind === kind && note.goods === goods;
  return (await notesOf(user)).find(isIt);
}

/** Takes the place of the earlier note for the same goods. */
export const keepNote = (user: UserRecord, sent: SentOrder) =>
  changeNotes(user, (notes) => [...without(notes, sent), sent]);

export const dropNote = (user: UserRecord, subject: Subject) => changeNotes(user, (notes) => without(notes, subject));

/** Notes a request before it is sent, as the app may not live to see the reply. If it surely failed, the earlier note returns. */
export async function sendNoted<Reply>(user: UserRecord, sent: SentOrder, request: () => Promise<Reply>) {
  const earlier = await noteOf(user, sent.kind, sent.goods);
  await keepNote(user, sent);
  return request().catch(async (failure: unknown) => {
    if (!mayHaveArrived(failure)) await (earlier ? keepNote(user, earlier) : dropNote(user, sent));
    else if (wasAnswered(failure)) await keepNote(user, { ...sent, wasAnswered: true });
    throw failure;
  });
}
