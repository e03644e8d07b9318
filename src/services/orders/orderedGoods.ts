import { isSameId, type ServerId } from "@/model/flags";
import { itemKeyOf } from "@/model/lab";
import type { OrderedGoods, OrderKind, PlacedOrder, SentCart, SentOrder } from "@/model/sentOrder";
import type { UserRecord } from "@/model/user";
import { orderMedicinesFor, removeOrderedMedicines } from "@/state/slices/cart";
import { orderLabsFor, removeOrdered } from "@/state/slices/labTest";
import { currentUser, store } from "@/state/store";

import { tellOfActivity } from "./activityChanges";
import { findOrder } from "./orderLookup";
import { changeNotes, keepNote, notesOf } from "./sentOrders";

// The goods of an order leave the cart once nothing is left to pay ahead, wherever the app hears of that. Left there, they
// would be sold again with the next order.

type HeldInCart = SentCart & { inCart: OrderedGoods };

/** The orders that the cart still holds goods of. */
const heldIn = (notes: SentOrder[], kind: OrderKind) =>
  notes.filter((note): note is HeldInCart => note.kind === kind && "inCart" in note && note.inCart !== undefined);

const keysOf = (goods: OrderedGoods) =>
  "medicines" in goods
    ? goods.medicines.map(({ id }) => String(id))
    : goods.items.map((item) => `${goods.lab?.id} ${itemKeyOf(item)}`);

export function overlap(one: OrderedGoods, other: OrderedGoods) {
  const keys = new Set(keysOf(one));
  return keysOf(other).some((key) => keys.has(key));
}

/** Whom the cart was last ordered for. A lab knows them by their id, and the pharmacy by their name. */
export function setOrderedFor(kind: OrderKind, patient: ServerId | undefined) {
  store.dispatch(kind === "lab" ? orderLabsFor(patient) : orderMedicinesFor(patient?.toString()));
}

/** Whether the goods stay in the cart for now, as the patient may come back from the payment page without having paid. */
export const awaitsPayment = ({ isPaid, paymentLink }: PlacedOrder, goods: OrderedGoods) =>
  !isPaid && Boolean(paymentLink) && ("medicines" in goods || goods.lab?.prepayment_required === 1);

/** Takes out what this order holds. It happens once: what is put into the cart later is meant for another order. */
export const takeFromCart = (kind: OrderKind, orderId: ServerId | undefined) =>
  changeNotes(currentUser(), (notes) => {
    const held = heldIn(notes, kind);
    // Both ids may be missing, as the reply to a medicine order need not name one.
    const order = held.find(({ placed }) => placed && isSameId(placed.orderId, orderId));
    if (!order) return notes;
    const { inCart: goods, placed, sentAt } = order;
    // Home has heard of the order, but not of its payment.
    if (placed && awaitsPayment(placed, goods)) tellOfActivity();

    const { labTestReducer, cart } = store.getState();
    const { orderedFor } = kind === "lab" ? labTestReducer : cart;
    // The cart may have been filled anew since, or ordered for somebody else.
    if (!isSameId(orderedFor, order.orderedFor))
      return notes.map((note) => (note === order ? { ...order, inCart: undefined } : note));

    store.dispatch("medicines" in goods ? removeOrderedMedicines(goods.medicines) : removeOrdered(goods));
    // What was put into the cart since the last order may be for somebody else.
    if (!held.some((other) => other.sentAt > sentAt)) setOrderedFor(kind, undefined);
    // An order holds the whole cart, so nothing that was sent before it is left there either.
    return notes.map((note) => (note.kind === kind && note.sentAt <= sentAt ? { ...note, inCart: undefined } : note));
  });

/** Notes an order that was found, and takes its goods from the cart unless they are still to be paid. Tells whether it did. */
export async function noteFound(user: UserRecord, sent: SentCart, found: PlacedOrder) {
  if (!sent.placed) await keepNote(user, { ...sent, placed: found });
  if (!sent.inCart || awaitsPayment(found, sent.inCart)) return false;
  await takeFromCart(sent.kind, found.orderId);
  return true;
}

/** Looks up orders whose goods are in the cart: one may have been paid since, or placed though its reply was lost. */
export async function checkOrdersInCart(user: UserRecord, kind: OrderKind, isMeant: (sent: HeldInCart) => boolean) {
  const outcomes = await Promise.all(
    heldIn(await notesOf(user), kind)
      .filter(isMeant)
      .map(async (sent) => {
        const found = await findOrder(user, sent);
        return typeof found === "object" ? noteFound(user, sent, found) : found;
      }),
  );
  return { hasChanged: outcomes.includes(true), isInDoubt: outcomes.includes("unknown") };
}
