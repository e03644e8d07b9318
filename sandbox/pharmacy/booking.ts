/*
 * Places a medicine order: reads the cart, prices it from the pharmacy's stock, checks the city's
 * payment rules and the minimum value, and applies plan or wallet money. The order is built first
 * because the minimum check and the prepaid amount are worked out from it, but it joins the
 * world's orders only at the end, so a refused request adds nothing there.
 */
import type { Api } from "../core/api";
import { Call } from "../core/call";
import { fail, refuse } from "../core/refusals";
import { orderPaymentUrl } from "../orders/gateway";
import { type OrderLine, onlineShareOf, subtotalOf, totalOf } from "../orders/order";
import { balanceOf, newOrder, payOrder } from "../orders/placeOrder";
import { rupees } from "../payments/money";
import { stockOf } from "./catalogue";
import { type Pharmacy, deliveryCityIn, medicineOrderAt, pharmacyWithId, settingsOf } from "./pharmacies";

function linesIn(call: Call, pharmacy: Pharmacy) {
  const lines: OrderLine[] = [];
  // Reading stops at the first index without an id: entries 0, 1 and 3 give two lines.
  for (let index = 0; call.text(`medicines[${index}][medicine_id]`); index++) {
    const id = call.number(`medicines[${index}][medicine_id]`);
    // Prices come from the stock, not the request.
    const { name, price, listPrice } =
      stockOf(pharmacy).find(({ medicine_id }) => medicine_id === id) ??
      refuse("A medicine in your cart is out of stock.");
    lines.push({ name, price, listPrice, quantity: Number(call.required(`medicines[${index}][quantity]`)) });
  }
  return lines.length > 0 ? lines : fail(422, "The medicines field is required.");
}

export function medicineBookingRoutes(api: Api) {
  api.post("api/lr/v6/orders/medicine-booking", (call) => {
    const account = call.account();
    const pharmacy = pharmacyWithId(call.number("pharmacy_id"));
    const settings = settingsOf(pharmacy, deliveryCityIn(call));
    const isOnline = call.required("payment_type") === "ONLINE";
    const order = newOrder(call, {
      ...medicineOrderAt(call, pharmacy),
      patientName: call.required("name"),
      lines: linesIn(call, pharmacy),
      deliveryCharge: settings.delivery_charges,
      paysOnline: isOnline,
    });

    // The settings are 0 or 1. Lahore (allowed 1, required 0) passes either way, Karachi (1, 1)
    // refuses cash, and other cities (0, 0) refuse online payment.
    if (isOnline ? !settings.prepayment_allowed : settings.prepayment_required) {
      refuse("This payment method is not available in your city.");
    }
    if (subtotalOf(order) < settings.min_order_value)
      refuse(`The minimum order is ${rupees(settings.min_order_value)}.`);
    if (isOnline && call.flag("use_wallet")) {
      // An account with a plan draws on the plan, never on the wallet, for this order.
      const from = account.plans.length > 0 ? "plan" : "wallet";
      // Capped at the total: a balance of 2000 against a total of 1245 takes 1245, and a balance
      // of 300 takes 300.
      order.prepaid = { from, amount: Math.min(balanceOf(account, from), totalOf(order)) };
    }
    // With nothing left to pay online, the order is settled here without a gateway visit, and
    // before is_paid is read.
    if (isOnline && onlineShareOf(order) === 0) payOrder(order, account);
    call.world.orders.push(order);

    const payment_link = isOnline ? orderPaymentUrl(call.origin, order) : "";
    return { status: true, data: { order_id: order.id, is_paid: Number(order.paidOnline), payment_link } };
  });
}
