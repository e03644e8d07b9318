/*
 * Registers the routes that list orders by kind, show one order, and record whether a lab voucher
 * was used. The first two answer through orderRecord; the last changes the stored voucher, which
 * later records then reflect.
 */
import type { Api } from "../core/api";
import { pageOf } from "../core/paging";
import { fail } from "../core/refusals";
import { hasVoucher } from "./order";
import { orderRecord } from "./orderRecord";

const PAGE_SIZE = 10;

export function orderRoutes(api: Api) {
  api.get("api/lr/v6/orders", (call) => {
    const kind = call.text("type") === "lab" ? "LAB_ORDER" : "MEDICINE_ORDER";
    const orders = call
      .own(call.world.orders)
      .filter((order) => order.kind === kind)
      .sort((a, b) => b.placedAt - a.placedAt);
    const data = pageOf(orders, call.number("page") ?? 1, PAGE_SIZE).map((order) => orderRecord(call, order));
    // An empty list still has one page; 21 orders make three.
    return { status: true, data: { data, last_page: Math.max(Math.ceil(orders.length / PAGE_SIZE), 1) } };
  });

  api.get("api/lr/v6/orders/:id", (call) => {
    // Surgeries are left out because orderRecord has no form for them.
    const order = call.world.orders.find(({ id, kind }) => id === call.number("id") && kind !== "SURGERY");
    return { status: true, data: orderRecord(call, call.owned(order ?? fail(404, "Order not found."))) };
  });

  api.post("api/v5/appointment/update_lab_discount_claim_status", (call) => {
    const order = call.world.orders.filter(hasVoucher).find(({ id }) => id === call.number("booking_id"));
    const claimed = call.flag("is_claimed");
    // The two flags are set as opposites, so either answer ends the unanswered state.
    Object.assign(call.owned(order ?? fail(404, "Voucher not found.")).voucher, { claimed, denied: !claimed });
    return { status: true, message: "Thank you for letting us know." };
  });
}
