import type { Api } from "../core/api";
import { fail } from "../core/refusals";
import { hasVoucher } from "./order";

export function orderRoutes(api: Api) {
  api.post("api/v5/appointment/update_lab_discount_claim_status", (call) => {
    const order = call.world.orders.filter(hasVoucher).find(({ id }) => id === call.number("booking_id"));
    call.owned(order ?? fail(404, "Voucher not found.")).voucher.claimed = call.flag("is_claimed");
    return { status: true, message: "Thank you for letting us know." };
  });
}
