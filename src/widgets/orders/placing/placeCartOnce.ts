import { Refusal, mayHaveArrived } from "@/api/core/failures";
import type { ServerId } from "@/model/flags";
import type { OrderedGoods, OrderKind, PlacedOrder, SentDetails } from "@/model/sentOrder";
import type { UserRecord } from "@/model/user";
import { type BalanceField, confirmBalance } from "@/services/account/freshBalance";
import { overlap, settle, settleCart } from "@/services/orders/orderedGoods";
import { contentOf, findOrder } from "@/services/orders/orderLookup";
import { isRecent, noteAbout } from "@/services/orders/sentOrders";
import { isSignedIn } from "@/state/store";

import { wantsAnotherOrder } from "./wantsAnotherOrder";

interface CartOrder {
  kind: OrderKind;
  /** The lab or the pharmacy. */
  providerId: ServerId | undefined;
  /** The same goods for another patient are another order. */
  patientId: ServerId | undefined;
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

/**
 * Books a cart, unless it has been booked already. An order whose reply was lost, or whose payment was left, goes on
 * where it stopped; any other repeat is the patient's decision. Gives nothing when they decide against it.
 */
export async function placeCartOnce(user: UserRecord, cart: CartOrder): Promise<Outcome | undefined> {
  const { kind, inCart } = cart;
  const goods = contentOf(`${cart.providerId} ${cart.patientId}`, cart.lines);
  const note = noteAbout(user, kind, goods);
  const terms = JSON.stringify(cart.terms);

  /** Without the gateway's address, an order that is to be paid there cannot go on. */
  const canGoOn = ({ isPaid, paymentLink }: PlacedOrder) => !cart.paysOnline || isPaid || Boolean(paymentLink);

  async function conclude(sent: SentDetails, placed: PlacedOrder) {
    await note.write({ ...sent, placed, inCart });
    return placed;
  }

  // A patient who was told of a failure may have turned to another lab or other medicines.
  const others = await settleCart(
    user,
    kind,
    (other) => other.goods !== goods && (!other.placed || overlap(other.inCart, inCart)),
  );
  if (others.hasChanged)
    throw new Refusal({
      message: "An earlier order has gone through, and is under Bookings. Please check your cart and confirm again.",
    });
  if (others.isInDoubt && !(await wantsAnotherOrder(kind))) return undefined;

  const earlier = await note.read();
  const found = earlier ? await findOrder(user, kind, earlier) : "absent";
  const standing = typeof found === "object" ? found : undefined;

  if (standing && earlier?.terms === terms) {
    // It is now the last that the cart was sent with.
    if (cart.paysOnline && !standing.isPaid && earlier.placed?.paymentLink)
      return { ...(await conclude({ ...earlier, sentAt: Date.now() }, earlier.placed)), isRepeat: true };
    // Later on, the patient may have seen the lost order under Bookings, and want another.
    if (!earlier.placed && isRecent(earlier) && canGoOn(standing)) return conclude(earlier, standing);
  }
  if (standing || found === "unknown") {
    const known = standing ?? (earlier?.placed && { ...earlier.placed, paymentLink: undefined });
    if (!(await wantsAnotherOrder(kind, known))) {
      if (earlier && standing) await settle(user, kind, earlier, standing);
      return undefined;
    }
  }
  if (await cart.renewPrices())
    throw new Refusal({ message: "The price of your cart has changed. Please check the amount and confirm again." });
  if (cart.drawsOn) await confirmBalance(user, cart.drawsOn);
  // A checkout that was left while it waited may have sent the same goods meanwhile.
  if ((await note.read())?.sentAt !== earlier?.sentAt) return placeCartOnce(user, cart);
  if (!isSignedIn(user)) return undefined;

  // The earlier order may yet be paid in place of the new one.
  const last = standing ?? earlier?.placed;
  if (earlier && last?.orderId)
    await noteAbout(user, kind, `order ${last.orderId}`).write({ ...earlier, placed: last });
  const sent = {
    sentAt: Date.now(),
    terms,
    content: contentOf(cart.patientName, cart.lines),
    inCart,
    hasTwin: found === "unknown" && !last?.orderId,
  };
  const placed = await note.send(sent, cart.book).catch(async (failure: unknown) => {
    const lost = mayHaveArrived(failure) && (await findOrder(user, kind, sent));
    if (typeof lost === "object" && canGoOn(lost)) return lost;
    throw failure;
  });
  return conclude(sent, placed);
}
