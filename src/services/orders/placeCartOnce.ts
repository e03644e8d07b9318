import { Refusal, mayHaveArrived } from "@/api/core/failures";
import type { ServerId } from "@/model/flags";
import type { Earlier, OrderedGoods, OrderKind, PlacedOrder, SentCart } from "@/model/sentOrder";
import type { UserRecord } from "@/model/user";
import { isSignedIn } from "@/state/store";

import { type BalanceField, confirmBalance } from "../account/freshBalance";
import { tellOfActivity } from "./activityChanges";
import { awaitsPayment, checkOrdersInCart, noteFound, overlap, setOrderedFor } from "./orderedGoods";
import { contentOf, findOrder } from "./orderLookup";
import { isRecent, keepNote, noteOf, sendNoted } from "./sentOrders";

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
  /** Tells the patient of an earlier order, if only that there may be one, and asks whether to order again. */
  wantsAnother: (kind: OrderKind, earlier?: PlacedOrder) => Promise<boolean>;
}

type Outcome = PlacedOrder & { /** The patient has been led on with this order before. */ isRepeat?: boolean };

/**
 * Books a cart, unless it has been booked already. An order whose reply was lost, or whose payment was left, goes on
 * where it stopped; any other repeat is the patient's decision. Gives nothing when they decide against it.
 */
export async function placeCartOnce(user: UserRecord, cart: CartOrder): Promise<Outcome | undefined> {
  const goods = contentOf(`${cart.providerId} ${cart.patientId}`, cart.lines);
  if (!(await confirmDespiteOthers(user, cart, goods))) return undefined;

  const earlier = await findEarlier(user, cart, goods);
  if (earlier.is === "unpaid" || earlier.is === "unheard") {
    notePatient(user, cart);
    // Dated anew, since `takeFromCart` has to know which order the cart was sent with last.
    await keepNote(user, { ...earlier.sent, sentAt: Date.now(), placed: earlier.order, inCart: cart.inCart });
    return { ...earlier.order, isRepeat: earlier.is === "unpaid" };
  }
  if (earlier.is !== "nothing" && !(await cart.wantsAnother(cart.kind, earlier.order))) {
    if (earlier.is === "booked") await noteFound(user, earlier.sent, earlier.order);
    return undefined;
  }
  await confirmAmounts(user, cart);

  // A checkout that was left while it waited may have sent the same goods meanwhile.
  const last = await noteOf(user, cart.kind, goods);
  if (last?.sentAt !== earlier.sent?.sentAt) return placeCartOnce(user, cart);
  return isSignedIn(user) ? send(user, cart, goods, earlier) : undefined;
}

/** Looks at orders of other goods, too: told of a failure, the patient may have turned to another lab or other medicines. */
async function confirmDespiteOthers(user: UserRecord, { kind, inCart, wantsAnother }: CartOrder, goods: string) {
  const others = await checkOrdersInCart(
    user,
    kind,
    (other) => other.goods !== goods && (!other.placed || overlap(other.inCart, inCart)),
  );
  if (others.hasChanged)
    throw new Refusal({
      message: "An earlier order has gone through, and is under Bookings. Please check your cart and confirm again.",
    });
  return !others.isInDoubt || wantsAnother(kind);
}

async function findEarlier(user: UserRecord, cart: CartOrder, goods: string): Promise<Earlier<SentCart>> {
  const sent = await noteOf(user, cart.kind, goods);
  const found = sent && (await findOrder(user, sent));
  if (!found) return { is: "nothing", sent };
  // It may have been paid meanwhile, so the patient is not told that it awaits its payment.
  if (found === "unknown")
    return { is: "inDoubt", sent, order: sent.placed && { ...sent.placed, paymentLink: undefined } };

  const { placed } = sent;
  const isSame = sent.terms === JSON.stringify(cart.terms);
  if (isSame && placed?.paymentLink && cart.paysOnline && !found.isPaid) return { is: "unpaid", sent, order: placed };
  // Later on, the patient may have seen the lost order under Bookings, and want another.
  if (isSame && !placed && isRecent(sent) && canGoOn(cart, found)) return { is: "unheard", sent, order: found };
  return { is: "booked", sent, order: found };
}

/** Without the gateway's address, an order that is to be paid there cannot go on. */
const canGoOn = ({ paysOnline }: CartOrder, { isPaid, paymentLink }: PlacedOrder) =>
  !paysOnline || isPaid || Boolean(paymentLink);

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

/**
 * Keeps the earlier order's note beside that of the new one, which would otherwise take its place. What is in the cart stays
 * noted there only while the earlier order may yet be paid.
 */
async function setAside(user: UserRecord, { is, sent, order = sent?.placed }: Earlier<SentCart>, inCart: OrderedGoods) {
  if (!sent || !order?.orderId) return;
  const mayBePaid = is === "inDoubt" || (is === "booked" && awaitsPayment(order, inCart));
  const held = mayBePaid ? sent.inCart : undefined;
  await keepNote(user, { ...sent, goods: `order ${order.orderId}`, placed: order, inCart: held });
}

async function send(user: UserRecord, cart: CartOrder, goods: string, earlier: Earlier<SentCart>) {
  const { kind, inCart } = cart;
  await setAside(user, earlier, inCart);
  const sent: SentCart = {
    kind,
    goods,
    sentAt: Date.now(),
    terms: JSON.stringify(cart.terms),
    content: contentOf(cart.patientName, cart.lines),
    inCart,
    orderedFor: patientInCart(cart),
    hasTwin: earlier.is === "inDoubt" && !earlier.order?.orderId,
  };
  function book() {
    notePatient(user, cart);
    return cart.book();
  }
  const placed = await sendNoted(user, sent, book).catch(async (failure: unknown) => {
    const lost = mayHaveArrived(failure) && (await findOrder(user, sent));
    if (typeof lost === "object" && canGoOn(cart, lost)) return lost;
    throw failure;
  });
  await keepNote(user, { ...sent, placed });
  tellOfActivity();
  return placed;
}
