import { isSameId } from "@/model/flags";
import type { OrderedGoods, PlacedOrder, SentDetails, SentOrder } from "@/model/sentOrder";
import type { UserRecord } from "@/model/user";
import { type BalanceField, confirmBalance } from "@/services/account/freshBalance";
import { type Cart, findLostOrder, standingOf } from "@/services/orders/orderLookup";
import {
  idsIn,
  isRecent,
  mayHaveArrived,
  mayStillAppear,
  noteAbout,
  takeFromCart,
  wasAnswered,
} from "@/services/orders/sentOrders";
import { currentUser } from "@/state/store";

import { confirmCart } from "./confirmCart";
import { wantsAnotherOrder } from "./wantsAnotherOrder";

interface CartOrder extends Cart {
  /** The lab or the pharmacy. */
  providerId: unknown;
  /** The same goods for another patient are another order. */
  patientId: unknown;
  /** The request, and the amounts that the patient was shown. */
  terms: unknown;
  /** Its goods stay in the cart until `takeFromCart`, as the patient may come back from the payment page. */
  inCart: OrderedGoods;
  paysOnline: boolean;
  /** The balance that the order is to be paid from. */
  drawsOn?: BalanceField;
  book: () => Promise<PlacedOrder>;
}

type Outcome = PlacedOrder & { /** The patient has been led on with this order before. */ isRepeat?: boolean };

const goodsOf = ({ providerId, patientId, lines }: CartOrder) =>
  JSON.stringify([
    String(providerId),
    String(patientId),
    ...lines.map(({ name, quantity }) => `${quantity} ${name}`).sort(),
  ]);

/**
 * Books a cart, unless it has been booked already. An order whose reply was lost, or whose payment was left, goes on
 * where it stopped; any other repeat is the patient's decision. Gives nothing when they decide against it.
 */
export async function placeCartOnce(user: UserRecord, cart: CartOrder): Promise<Outcome | undefined> {
  const { token } = user;
  const note = noteAbout(user, cart.kind, goodsOf(cart));
  const terms = JSON.stringify(cart.terms);

  async function lookFor({ placed, ...sent }: Pick<SentOrder, "sentAt" | "placed" | "hasTwin" | "wasAnswered">) {
    if (placed) return placed.orderId ? standingOf(token, cart.kind, placed.orderId) : "unknown";
    const lost = await findLostOrder(token, cart, sent.sentAt, await note.knownIds());
    const isInDoubt = lost === "absent" ? mayStillAppear(sent) : sent.hasTwin;
    return isInDoubt ? "unknown" : lost;
  }

  /** Without the gateway's address, an order that is to be paid there cannot go on. */
  const canGoOn = ({ isPaid, paymentLink }: PlacedOrder) => !cart.paysOnline || isPaid || Boolean(paymentLink);

  async function conclude(sent: SentDetails, placed: PlacedOrder) {
    await note.write({ ...sent, placed, inCart: cart.inCart });
    return placed;
  }

  await confirmCart(token, cart.kind, await note.othersInCart());
  const earlier = await note.read();
  const found = earlier ? await lookFor(earlier) : "absent";
  const standing = typeof found === "object" ? found : undefined;

  if (standing && earlier?.terms === terms) {
    if (cart.paysOnline && !standing.isPaid && earlier.placed?.paymentLink)
      return { ...(await conclude(earlier, earlier.placed)), isRepeat: true };
    // Later on, the patient may have seen the lost order under Bookings, and want another.
    if (!earlier.placed && isRecent(earlier) && canGoOn(standing)) return conclude(earlier, standing);
  }
  if (standing || found === "unknown") {
    const known = standing ?? (earlier?.placed && { ...earlier.placed, paymentLink: undefined });
    if (!(await wantsAnotherOrder(cart.kind, known))) {
      if (earlier && standing && (standing.isPaid || !standing.paymentLink)) {
        // While its reply was lost, the order took nothing from the cart.
        if (!earlier.placed) await conclude(earlier, standing);
        await takeFromCart(cart.kind, standing.orderId);
      }
      return undefined;
    }
  }
  if (cart.drawsOn) await confirmBalance(user, cart.drawsOn);
  // A checkout that was left while it waited may have sent the same goods meanwhile.
  if ((await note.read())?.sentAt !== earlier?.sentAt) return placeCartOnce(user, cart);
  if (!isSameId(currentUser().ID, user.ID)) return undefined;

  const last = standing ?? earlier?.placed;
  const predecessors = idsIn({ ...earlier, placed: last });
  const sent = { sentAt: Date.now(), terms, predecessors, hasTwin: found === "unknown" && !last?.orderId };
  // Noted first, since the app may not live to see the reply.
  await note.write(sent);
  const placed = await cart.book().catch(async (failure: unknown) => {
    if (mayHaveArrived(failure)) {
      if (wasAnswered(failure)) await note.write({ ...sent, wasAnswered: true });
      const lost = await lookFor(sent);
      if (typeof lost === "object" && canGoOn(lost)) return lost;
    } else await note.write(earlier);
    throw failure;
  });
  return conclude(sent, placed);
}
