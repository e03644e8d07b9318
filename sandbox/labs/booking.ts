/*
 * Turns a request into a lab order, in one step for tests chosen from the catalogue, while
 * newLabOrder is shared with the finalizing of prescription drafts. Booking checks the way of
 * paying, prices the lines, builds the order and decides what the plan or wallet pays. Last of all
 * it stores the order, so a refusal on the way leaves none behind.
 */
import type { PaymentType } from "@/model/lab";

import { ownPatient } from "../accounts/patientRoutes";
import { Call } from "../core/call";
import { fail, refuse } from "../core/refusals";
import { DAY } from "../core/time";
import { orderPaymentUrl } from "../orders/gateway";
import { type Order, type OrderLine, onlineShareOf, totalOf } from "../orders/order";
import { balanceOf, newOrder, nextOrderId, payOrder } from "../orders/placeOrder";
import { BUNDLES, LABS, type Lab, labWithId, labsIn, logoOf, testPrice, testsOf } from "./catalogue";
import { CAP_MESSAGE, isCapped } from "./orderCap";
import { isCoveredAt } from "./views";

const VALID_DAYS = 14;

/** An unpaid order at the lab, for the patient that the request names. */
export function newLabOrder(call: Call, lab: Lab, phone: string, details: Partial<Order>) {
  const patient = ownPatient(call.account(), call.number("patient_id"));
  if (!labsIn(call.number("city_id")).includes(lab)) refuse("This lab does not serve your city.");
  if (lab === LABS.partner && isCapped(phone)) refuse(CAP_MESSAGE);

  // Settled before the order is built because the voucher repeats it: order 57 gets the code
  // HLV-57. A draft brings its own id in the details, and then no new one is drawn.
  const id = details.id ?? nextOrderId(call.world);
  return newOrder(call, {
    id,
    kind: "LAB_ORDER",
    title: "Lab Tests",
    provider: lab.name,
    picture: logoOf(lab),
    patientId: patient.id,
    patientName: call.required("name"),
    dueAt: Date.now() + VALID_DAYS * DAY,
    homeSample: ["HOME", "1"].includes(call.required("visit_preference")),
    voucher: { visitId: id, code: `HLV-${id}`, percent: lab.discount.CASH, claimed: false },
    ...details,
  });
}

/**
 * One id that the lab does not offer rejects the whole request. A test's price depends on the way
 * of paying, a bundle's does not.
 */
function linesIn(call: Call, lab: Lab, type: PaymentType): OrderLine[] {
  const chosen = <Item extends { id: number }>(field: string, offered: Item[]) =>
    call
      .list(field)
      .map((id) => offered.find((item) => String(item.id) === id) ?? fail(422, "The lab does not offer this test."));
  const bundles = BUNDLES.filter((bundle) => bundle.lab === lab);

  return [
    ...chosen("tests", testsOf(lab)).map((test) => ({
      name: test.name,
      quantity: 1,
      listPrice: test.price,
      price: testPrice(lab, test, type),
    })),
    ...chosen("testBundles", bundles).map(({ name, listPrice, price }) => ({ name, quantity: 1, listPrice, price })),
  ];
}

export function bookLabTests(call: Call) {
  const account = call.account();
  const lab = labWithId(call.number("lab_id"));
  const paysOnline = call.required("payment_type") === "ONLINE";
  // "none" clashes with paying online and "required" with paying cash; "optional" equals neither,
  // so both ways pass.
  if (lab.prepayment === (paysOnline ? "none" : "required")) refuse("The lab does not take this way of paying.");
  const lines = linesIn(call, lab, paysOnline ? "ONLINE" : "CASH");
  if (lines.length === 0) fail(422, "Please select at least one test.");

  const order = newLabOrder(call, lab, call.required("number"), { lines, paysOnline });
  // A single source pays in advance. At a covered lab that is the plan, even when the request sets
  // use_wallet.
  const from = isCoveredAt(lab, account) ? "plan" : "wallet";
  const balance = balanceOf(account, from);
  // Where nothing is paid online, a plan pays for the whole order or not at all.
  const isCashless =
    from === "plan" && !paysOnline && balance > lines.reduce((sum, { listPrice = 0 }) => sum + listPrice, 0);
  // Paying online, the balance may cover just a part: 500 against a total of 2000 puts 500 in
  // prepaid.
  if (isCashless || (paysOnline && call.flag("use_wallet")))
    order.prepaid = { from, amount: Math.min(balance, totalOf(order)) };
  // Must come before the payment link is worked out, which reads paidOnline.
  if (onlineShareOf(order) === 0) payOrder(order, account);
  call.world.orders.push(order);

  const payment_link = paysOnline && !order.paidOnline ? orderPaymentUrl(call.origin, order) : null;
  return {
    status: true,
    message: "Your order has been placed.",
    data: { orderId: order.id, is_paid: order.paidOnline, payment_link },
  };
}
