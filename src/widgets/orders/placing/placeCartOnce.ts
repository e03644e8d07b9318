import type { PlacedOrder, SentOrder } from "@/model/sentOrder";
import type { UserRecord } from "@/model/user";
import { type BalanceField, confirmBalance } from "@/services/account/freshBalance";
import { type Cart, findLostOrder, standingOf } from "@/services/orders/orderLookup";
import { mayHaveArrived, noteAbout } from "@/services/orders/sentOrders";

import { wantsAnotherOrder } from "./wantsAnotherOrder";

interface CartOrder extends Cart {
  /** The lab or the pharmacy. */
  providerId: unknown;
  /** The request, and the amounts that the patient was shown. */
  terms: unknown;
  paysOnline: boolean;
  /** The balance that the order is to be paid from. */
  drawsOn?: BalanceField;
  book: () => Promise<PlacedOrder>;
}

type Outcome = PlacedOrder & { /** The patient has been led on with this order before. */ isRepeat?: boolean };

const goodsOf = ({ providerId, lines }: CartOrder) =>
  JSON.stringify([String(providerId), ...lines.map(({ name, quantity }) => `${quantity} ${name}`).sort()]);

/**
 * Books a cart, unless it has been booked already. An order whose reply was lost, or whose payment was left, goes on
 * where it stopped; any other repeat is the patient's decision. Gives nothing when they decide against it.
 */
export async function placeCartOnce(user: UserRecord, cart: CartOrder): Promise<Outcome | undefined> {
  const { token } = user;
  const note = noteAbout(user, cart.kind, goodsOf(cart));
  const terms = JSON.stringify(cart.terms);

  async function lookFor({ sentAt, placed }: Pick<SentOrder, "sentAt" | "placed">) {
    if (!placed) return findLostOrder(token, cart, sentAt, await note.knownIds());
    return placed.orderId ? standingOf(token, cart.kind, placed.orderId) : "unknown";
  }

  /** Without the gateway's address, an order that is to be paid there cannot go on. */
  const canGoOn = ({ isPaid, paymentLink }: PlacedOrder) => !cart.paysOnline || isPaid || Boolean(paymentLink);

  const earlier = await note.read();
  const found = earlier ? await lookFor(earlier) : "absent";
  const standing = typeof found === "object" ? found : undefined;

  if (standing && earlier?.terms === terms) {
    if (!standing.isPaid && earlier.placed?.paymentLink) return { ...earlier.placed, isRepeat: true };
    if (!earlier.placed && canGoOn(standing)) {
      await note.write({ ...earlier, placed: standing });
      return standing;
    }
  }
  if (standing || found === "unknown") {
    const known = standing ?? (earlier?.placed && { ...earlier.placed, paymentLink: undefined });
    if (!(await wantsAnotherOrder(cart.kind, known))) return undefined;
  }
  if (cart.drawsOn) await confirmBalance(user, cart.drawsOn);

  const earlierId = (standing ?? earlier?.placed)?.orderId;
  const predecessors = [...(earlier?.predecessors ?? []), ...(earlierId ? [String(earlierId)] : [])];
  const sent = { sentAt: Date.now(), terms, predecessors };
  // Noted first, since the app may not live to see the reply.
  await note.write(sent);
  const placed = await cart.book().catch(async (failure: unknown) => {
    if (mayHaveArrived(failure)) {
      const lost = await lookFor(sent);
      if (typeof lost === "object" && canGoOn(lost)) return lost;
    } else await note.write(earlier);
    throw failure;
  });
  await note.write({ ...sent, placed });
  return placed;
}
