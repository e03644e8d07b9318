import { Refusal, mayHaveArrived } from "@/api/core/failures";
import type { ServerId } from "@/model/flags";
import type { OrderedGoods, OrderKind, PlacedOrder } from "@/model/sentOrder";
import type { UserRecord } from "@/model/user";
import { type BalanceField, confirmBalance } from "@/services/account/freshBalance";
import { tellOfActivity } from "@/services/orders/activityChanges";
import { awaitsPayment, overlap, setOrderedFor, settle, settleCart } from "@/services/orders/orderedGoods";
import { contentOf, findOrder } from "@/services/orders/orderLookup";
import { isRecent, noteAbout } from "@/services/orders/sentOrders";
import { isSignedIn } from "@/state/store";

import { wantsAnotherOrder } from "./wantsAnotherOrder";

interface CartOrder {
  kind: OrderKind;
  /** The lab or the pharmacy. */
  providerId: ServerId | undefined;
  /** The same goods for another patient are another order. */
  patientId: ServerId;
  patientName: string;
  lines: readonly { name: string; quantity: number }[];
  /** The request, and the amounts that the patient was shown. */
  terms: unknown;
  /** Its goods stay in the cart until `takeFromCart`, as the patient may come back from the payment page. */
  inCart: OrderedGoods;
  paysOnline: boolean;
  /** The balance that the order is to be paid from. */
  drawsOn?: BalanceField;
  /** Brings old prices up to date, and tells whether the cart now costs anything but what was shown. */
  renewPrices: () => Promise<boolean>;
  book: () => Promise<PlacedOrder>;
}

type Outcome = PlacedOrder & { /** The patient has been led on with this order before. */ isRepeat?: boolean };
type Note = ReturnType<typeof noteAbout>;
type Earlier = NonNullable<Awaited<ReturnType<typeof recall>>>;

/**
 * Books a cart, unless it has been booked already. An order whose reply was lost, or whose payment was left, goes on
 * where it stopped; any other repeat is the patient's decision. Gives nothing when they decide against it.
 */
export async function placeCartOnce(user: UserRecord, cart: CartOrder): Promise<Outcome | undefined> {
  const goods = contentOf(`${cart.providerId} ${cart.patientId}`, cart.lines);
  const note = noteAbout(user, cart.kind, goods);
  if (!(await confirmDespiteOthers(user, cart, goods))) return undefined;

  const earlier = await recall(user, cart.kind, note);
  const unfinished = earlier && unfinishedOrder(cart, earlier);
  if (unfinished) {
    notePatient(user, cart);
    // It is now the last that the cart was sent with.
    await note.write({ ...earlier.sent, sentAt: Date.now(), placed: unfinished, inCart: cart.inCart });
    return { ...unfinished, isRepeat: earlier.sent.placed !== undefined };
  }
  if (earlier && !(await confirmRepeat(user, cart.kind, earlier))) return undefined;
  await confirmAmounts(user, cart);

  // A checkout that was left while it waited may have sent the same goods meanwhile.
  const last = await note.read();
  if (last?.sentAt !== earlier?.sent.sentAt) return placeCartOnce(user, cart);
  return isSignedIn(user) ? send(user, cart, note, earlier) : undefined;
}

/** A patient who was told of a failure may have turned to another lab or other medicines. */
async function confirmDespiteOthers(user: UserRecord, { kind, inCart }: CartOrder, goods: string) {
  const others = await settleCart(
    user,
    kind,
    (other) => other.goods !== goods && (!other.placed || overlap(other.inCart, inCart)),
  );
  if (others.hasChanged)
    throw new Refusal({
      message: "An earlier order has gone through, and is under Bookings. Please check your cart and confirm again.",
    });
  return !others.isInDoubt || wantsAnotherOrder(kind);
}

/** The last order of the same goods, and what has become of it. */
async function recall(user: UserRecord, kind: OrderKind, note: Note) {
  const sent = await note.read();
  if (!sent) return undefined;
  const found = await findOrder(user, kind, sent);
  const standing = typeof found === "object" ? found : undefined;
  // Only one that was found is sure to await its payment still.
  const known = standing ?? (sent.placed && { ...sent.placed, paymentLink: undefined });
  return { sent, standing, known, isInDoubt: found === "unknown" };
}

/** The earlier order, if the patient is not done with it: its payment was left, or its reply was lost just now. */
function unfinishedOrder(cart: CartOrder, { sent, standing }: Earlier) {
  if (!standing || sent.terms !== JSON.stringify(cart.terms)) return undefined;
  if (sent.placed) return cart.paysOnline && !standing.isPaid && sent.placed.paymentLink ? sent.placed : undefined;
  // Later on, the patient may have seen the lost order under Bookings, and want another.
  return isRecent(sent) && canGoOn(cart, standing) ? standing : undefined;
}

/** Without the gateway's address, an order that is to be paid there cannot go on. */
const canGoOn = ({ paysOnline }: CartOrder, { isPaid, paymentLink }: PlacedOrder) =>
  !paysOnline || isPaid || Boolean(paymentLink);

/** Asks, unless the earlier order is sure to be over. */
async function confirmRepeat(user: UserRecord, kind: OrderKind, { sent, standing, known, isInDoubt }: Earlier) {
  if (!standing && !isInDoubt) return true;
  const isWanted = await wantsAnotherOrder(kind, known);
  if (!isWanted && standing) await settle(user, kind, sent, standing);
  return isWanted;
}

/** Nobody pays an amount that they were not shown. */
async function confirmAmounts(user: UserRecord, { renewPrices, drawsOn }: CartOrder) {
  const [hasChanged] = await Promise.all([renewPrices(), drawsOn && confirmBalance(user, drawsOn)]);
  if (hasChanged)
    throw new Refusal({ message: "The price of your cart has changed. Please check the amount and confirm again." });
}

const patientInCart = ({ kind, patientId, patientName }: CartOrder) => (kind === "lab" ? patientId : patientName);

/** The payment may be left, and the cart then opens on this patient. */
function notePatient(user: UserRecord, cart: CartOrder) {
  if (isSignedIn(user)) setOrderedFor(cart.kind, patientInCart(cart));
}

async function send(user: UserRecord, cart: CartOrder, note: Note, earlier: Earlier | undefined) {
  const { kind, inCart } = cart;
  const earlierId = earlier?.known?.orderId;
  if (earlierId) {
    // It may yet be paid in place of the new one. Otherwise, what is in the cart is the new one's.
    const isSettled = earlier.standing && !awaitsPayment(earlier.standing, inCart);
    const held = isSettled ? undefined : earlier.sent.inCart;
    await noteAbout(user, kind, `order ${earlierId}`).write({ ...earlier.sent, placed: earlier.known, inCart: held });
  }

  const sent = {
    sentAt: Date.now(),
    terms: JSON.stringify(cart.terms),
    content: contentOf(cart.patientName, cart.lines),
    inCart,
    orderedFor: patientInCart(cart),
    hasTwin: earlier?.isInDoubt && !earlierId,
  };
  function book() {
    notePatient(user, cart);
    return cart.book();
  }
  const placed = await note.send(sent, book).catch(async (failure: unknown) => {
    const lost = mayHaveArrived(failure) && (await findOrder(user, kind, sent));
    if (typeof lost === "object" && canGoOn(cart, lost)) return lost;
    throw failure;
  });
  await note.write({ ...sent, placed });
  tellOfActivity();
  return placed;
}
