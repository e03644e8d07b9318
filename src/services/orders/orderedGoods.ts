import { isSameId, type ServerId } from "@/model/flags";
import { itemKeyOf } from "@/model/lab";
import type { OrderedGoods, OrderKind, PlacedOrder, SentOrder } from "@/model/sentOrder";
import type { UserRecord } from "@/model/user";
import { orderMedicinesFor, removeOrderedMedicines } from "@/state/slices/cart";
import { orderLabsFor, removeOrdered } from "@/state/slices/labTest";
import { currentUser, store } from "@/state/store";

import { tellOfActivity } from "./activityChanges";
import { findOrder } from "./orderLookup";
import { changeNotes, noteAbout, notesOf } from "./sentOrders";

// The goods of an order leave the cart once nothing is left to pay ahead, wherever the app hears of that. Left there, they
// would be sold again with the next order.

type CartNote = SentOrder & { inCart: OrderedGoods };
const isInCart = (note: SentOrder): note is CartNote => note.inCart !== undefined;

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

/** Takes out what this order holds. It happens once: what is put into the cart later is meant for another order. */
export const takeFromCart = (kind: OrderKind, orderId: ServerId | undefined) =>
  changeNotes(currentUser(), (notes) => {
    const ofKind = notes.filter(isInCart).filter((note) => note.kind === kind);
    // The reply to a medicine order may have named no id.
    const order = ofKind.find(({ placed }) => placed && isSameId(placed.orderId, orderId));
    if (!order) return notes;
    const { inCart: goods, sentAt } = order;
    const { labTestReducer, cart } = store.getState();
    const { orderedFor } = kind === "lab" ? labTestReducer : cart;
    // The cart may have been filled anew since, or ordered for somebody else.
    if (!isSameId(orderedFor, order.orderedFor))
      return notes.map((note) => (note === order ? { ...note, inCart: undefined } : note));

    // Home has heard of the order, but not of its payment.
    if (order.placed && awaitsPayment(order.placed, goods)) tellOfActivity();
    store.dispatch("medicines" in goods ? removeOrderedMedicines(goods.medicines) : removeOrdered(goods));
    // What was put into the cart since the last order may be for somebody else.
    if (!ofKind.some((note) => note.sentAt > sentAt)) setOrderedFor(kind, undefined);
    // An order holds the whole cart, so nothing that was sent before it is left there either.
    return notes.map(({ inCart, ...note }) =>
      note.kind === kind && note.sentAt <= sentAt ? note : { ...note, inCart },
    );
  });

/** The patient may come back from the payment page. */
export const awaitsPayment = ({ isPaid, paymentLink }: PlacedOrder, goods: OrderedGoods) =>
  !isPaid && Boolean(paymentLink) && ("medicines" in goods || goods.lab?.prepayment_required === 1);

/** Notes how an order stands by now. Gives whether its goods have left the cart. */
export async function settle(user: UserRecord, kind: OrderKind, note: SentOrder, placed: PlacedOrder) {
  if (!note.placed) await noteAbout(user, kind, note.goods).write({ ...note, placed });
  if (!isInCart(note) || awaitsPayment(placed, note.inCart)) return false;
  await takeFromCart(kind, placed.orderId);
  return true;
}

/** Looks up orders whose goods are in the cart: one may have been paid since, or placed though its reply was lost. */
export async function settleCart(user: UserRecord, kind: OrderKind, isMeant: (note: CartNote) => boolean) {
  const notes = (await notesOf(user)).filter(isInCart).filter((note) => note.kind === kind && isMeant(note));
  const outcomes = await Promise.all(
    notes.map(async (note) => {
      const found = await findOrder(user, kind, note);
      return typeof found === "object" ? settle(user, kind, note, found) : found;
    }),
  );
  return { hasChanged: outcomes.includes(true), isInDoubt: outcomes.includes("unknown") };
}
