/*
 * Serves the pages on which an order is paid in a browser, all found by the key in their address.
 * Each route goes through paymentIn, which finds the order and its account and trims the prepaid
 * share before anything is shown. The first page leads to the checkout or, once paid, to a notice;
 * posting the form calls payOrder and redirects to the outcome page. What passes between the
 * requests is the stored order's paidOnline flag.
 */
import { type Api, redirect } from "../core/api";
import { Call } from "../core/call";
import { fail } from "../core/refusals";
import { checkoutPage, noticePage } from "../payments/gateway/pages";
import { methodIconUrl } from "../payments/methods";
import { testInstrument } from "../payments/savedMethods";
import { type Order, onlineShareOf } from "./order";
import { limitPrepaid, payOrder } from "./placeOrder";

// The app reads the outcome from "booking-success" in an address, with "transaction=pending" when nothing was paid.

const pagesOf = (origin: string, { key }: Order) => `${origin}/order-gateway/${key}`;

/** Like a bank's, it names the address to return to. */
export function orderPaymentUrl(origin: string, order: Order) {
  const pages = pagesOf(origin, order);
  return `${pages}?return_url=${encodeURIComponent(`${pages}/booking-success`)}`;
}

/** A web view sends the token with its first request only, so the key in the address guards the rest. */
function paymentIn(call: Call) {
  const order = call.world.orders.find(({ key }) => key === call.text("key"));
  const account = call.world.accounts.find(({ id }) => id === order?.accountId);
  if (!order || !account) fail(404, "This payment link is not valid.");
  if (call.token) call.owned(order);
  // This changes the stored order, so the checkout shows what can really be taken. With a total of
  // 1000, 400 prepaid and a wallet now at 250, the prepaid share becomes 250 and 750 is due.
  limitPrepaid(order, account);
  return { order, account, base: pagesOf(call.origin, order) };
}

function checkout(call: Call, order: Order, base: string) {
  const { lines, deliveryCharge = 0, prepaid } = order;
  const instrument = testInstrument("CREDIT_CARD");
  // The rows add up to the amount due. Rows of zero are dropped below, so an order without
  // delivery or a prepaid share shows neither.
  const amounts: [string, number][] = [
    ...lines.map(({ name, quantity, price }): [string, number] => [`${quantity} × ${name}`, price * quantity]),
    ["Delivery", deliveryCharge],
    [prepaid?.from === "plan" ? "Health plan" : "Wallet", -(prepaid?.amount ?? 0)],
  ];
  return checkoutPage({
    title: order.provider,
    subtitle: `${order.title} #${order.id}`,
    lines: amounts.filter(([, amount]) => amount !== 0),
    due: onlineShareOf(order),
    instrument: { ...instrument, iconUrl: methodIconUrl(call.origin, instrument.method) },
    payAction: `${base}/pay`,
    links: [{ label: "Leave the payment pending", href: `${base}/booking-success?transaction=pending` }],
  });
}

export function orderGatewayRoutes(api: Api) {
  api.get("order-gateway/:key", (call) => {
    const { order, base } = paymentIn(call);
    const onward = { label: "Continue", href: `${base}/booking-success` };
    return order.paidOnline
      ? noticePage("Already paid", "Nothing more is due for this order.", onward)
      : checkout(call, order, base);
  });

  api.post("order-gateway/:key/pay", (call) => {
    const { order, account, base } = paymentIn(call);
    payOrder(order, account);
    return redirect(`${base}/booking-success`);
  });

  // The heading follows the stored order, not the query, so opening this address without paying
  // reports no payment.
  api.get("order-gateway/:key/booking-success", (call) =>
    noticePage(
      paymentIn(call).order.paidOnline ? "Payment received" : "No payment was made",
      "You can return to the app.",
    ),
  );
}
