import { Refusal, failureBody, failureStatus, isOffline, wasCutOff } from "@/api/core/failures";
import { isSameId, type ServerId } from "@/model/flags";
import type { OrderKind, SentDetails, SentKind, SentOrder } from "@/model/sentOrder";
import type { UserRecord } from "@/model/user";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { getDataOrNull, setData } from "@/state/KeyValueStorage";
import { removeOrderedMedicines } from "@/state/slices/cart";
import { removeOrdered } from "@/state/slices/labTest";
import { currentUser, store } from "@/state/store";
import { createTurns } from "@platform/createTurns";
import { log } from "@platform/log";

// The back end cannot tell a repeated order from a new one, so the phone keeps note of what it has sent.

const KEPT_MS = 30 * 24 * 60 * 60 * 1000;
/** How long the server may still be at work on a request whose reply was lost. */
const AT_WORK_MS = 10 * 60 * 1000;
/** A proxy that gave up waiting, not the server behind it. */
const PROXY_STATUSES = [502, 503, 504];

/** Whether a request that failed may have been carried out all the same. */
export function mayHaveArrived(failure: unknown): boolean {
  if (failure instanceof Refusal)
    return failure.cause ? mayHaveArrived(failure.cause) : failureBody(failure) === undefined;
  return isOffline(failure) ? wasCutOff(failure) : (failureStatus(failure) ?? 500) >= 500;
}

export function wasAnswered(failure: unknown) {
  const status = failureStatus(failure);
  return status === undefined ? failure instanceof Refusal : !PROXY_STATUSES.includes(status);
}

export const isRecent = ({ sentAt }: Pick<SentOrder, "sentAt">) => Date.now() - sentAt < AT_WORK_MS;

/** While this holds, it proves nothing that the order is not listed. */
export const mayStillAppear = (sent: Pick<SentOrder, "sentAt" | "wasAnswered">) => !sent.wasAnswered && isRecent(sent);

// All notes share one list, which two orders may be changing at once.
const inTurn = createTurns();

async function notesOf({ ID }: UserRecord) {
  const notes = (await getDataOrNull(AppStorageKeys.SENT_ORDERS)) ?? [];
  return notes.filter(({ accountId, sentAt }) => accountId === String(ID) && Date.now() - sentAt < KEPT_MS);
}

const change = (user: UserRecord, update: (notes: SentOrder[]) => SentOrder[]) =>
  inTurn(async () => {
    const notes = update(await notesOf(user));
    if (!user.ID || !isSameId(currentUser().ID, user.ID)) return;
    await setData(AppStorageKeys.SENT_ORDERS, notes).catch(() => log.warn("Could not keep note of an order."));
  });

/** The ids of an order and of those before it. */
export const idsIn = ({ placed, predecessors = [] }: Pick<SentOrder, "placed" | "predecessors"> = {}) =>
  placed?.orderId ? [...predecessors, String(placed.orderId)] : predecessors;

/** The account's note about these goods. It outlasts a restart, and goes at sign-out. */
export function noteAbout(user: UserRecord, kind: SentKind, goods: string) {
  const subject = { accountId: String(user.ID), kind, goods };
  const isThis = (note: SentOrder) => note.kind === kind && note.goods === goods;

  return {
    read: async () => (await notesOf(user)).find(isThis),
    /** The ids of the account's orders of this kind that are accounted for. */
    knownIds: async () => (await notesOf(user)).filter((note) => note.kind === kind).flatMap(idsIn),
    /** The ids of the other orders of this kind whose goods are still in the cart. */
    othersInCart: async () =>
      (await notesOf(user)).filter((note) => note.kind === kind && note.inCart && !isThis(note)).flatMap(idsIn),
    /** Without details, the note is removed. */
    write: (details: SentDetails | undefined) =>
      change(user, (notes) => {
        const others = notes.filter((note) => !isThis(note));
        return details ? [...others, { ...details, ...subject }] : others;
      }),
  };
}

/**
 * The goods of an order leave the cart once nothing is left to pay ahead, wherever the app hears of that. Left there, they
 * would be sold again with the next order. It happens once: what is put into the cart later is meant for another order.
 */
export const takeFromCart = (kind: OrderKind, orderId: ServerId | undefined) =>
  change(currentUser(), (notes) =>
    notes.map(({ inCart, ...note }) => {
      // The reply to a medicine order may have named no id.
      const ids = [note.placed?.orderId, ...(note.predecessors ?? [])];
      if (!inCart || note.kind !== kind || !ids.some((id) => isSameId(id, orderId))) return { ...note, inCart };
      store.dispatch("medicines" in inCart ? removeOrderedMedicines(inCart.medicines) : removeOrdered(inCart));
      return note;
    }),
  );

/** Drops the notes of a kind whose replies have come. */
export const forgetAnswered = (user: UserRecord, kind: SentKind) =>
  change(user, (notes) => notes.filter((note) => note.kind !== kind || !note.placed));
