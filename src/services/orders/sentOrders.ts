import { mayHaveArrived, wasAnswered } from "@/api/core/failures";
import type { SentDetails, SentKind, SentOrder } from "@/model/sentOrder";
import type { UserRecord } from "@/model/user";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { getDataOrNull, setData } from "@/state/KeyValueStorage";
import { isSignedIn } from "@/state/store";
import { createTurns } from "@platform/createTurns";
import { log } from "@platform/log";

// The back end cannot tell a repeated order from a new one, so the phone keeps note of what it has sent.

const KEPT_MS = 30 * 24 * 60 * 60 * 1000;
/** How long the server may still be at work on a request whose reply was lost. */
const AT_WORK_MS = 10 * 60 * 1000;

export const isRecent = ({ sentAt }: Pick<SentOrder, "sentAt">) => Date.now() - sentAt < AT_WORK_MS;

/** While this holds, it proves nothing that the order is not listed. */
export const mayStillAppear = (sent: Pick<SentOrder, "sentAt" | "wasAnswered">) => !sent.wasAnswered && isRecent(sent);

// All notes share one list, which two orders may be changing at once.
const inTurn = createTurns();

export async function notesOf({ ID }: UserRecord) {
  const notes = (await getDataOrNull(AppStorageKeys.SENT_ORDERS)) ?? [];
  return notes.filter(({ accountId, sentAt }) => accountId === String(ID) && Date.now() - sentAt < KEPT_MS);
}

export const changeNotes = (user: UserRecord, update: (notes: SentOrder[]) => SentOrder[]) =>
  inTurn(async () => {
    const notes = update(await notesOf(user));
    if (!user.ID || !isSignedIn(user)) return;
    await setData(AppStorageKeys.SENT_ORDERS, notes).catch(() => log.warn("Could not keep note of an order."));
  });

/** The account's note about these goods. It outlasts a restart, and goes at sign-out. */
export function noteAbout(user: UserRecord, kind: SentKind, goods: string) {
  const subject = { accountId: String(user.ID), kind, goods };
  const isThis = (note: SentOrder) => note.kind === kind && note.goods === goods;

  const read = async () => (await notesOf(user)).find(isThis);

  /** Without details, the note is removed. */
  const write = (details: SentDetails | undefined) =>
    changeNotes(user, (notes) => {
      const others = notes.filter((note) => !isThis(note));
      return details ? [...others, { ...details, ...subject }] : others;
    });

  /** Notes a request before it is sent, as the app may not live to see the reply. One that surely failed leaves the earlier note. */
  async function send<Reply>(details: SentDetails, request: () => Promise<Reply>) {
    const earlier = await read();
    await write(details);
    return request().catch(async (failure: unknown) => {
      if (!mayHaveArrived(failure)) await write(earlier);
      else if (wasAnswered(failure)) await write({ ...details, wasAnswered: true });
      throw failure;
    });
  }

  return { read, write, send };
}

/** Drops the notes of a kind whose replies have come. */
export const forgetAnswered = (user: UserRecord, kind: SentKind) =>
  changeNotes(user, (notes) => notes.filter((note) => note.kind !== kind || !note.placed));
