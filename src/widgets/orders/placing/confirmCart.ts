import { Refusal } from "@/api/core/failures";
import type { Token } from "@/api/core/headers";
import { isSet, type ServerId } from "@/model/flags";
import type { OrderKind } from "@/model/sentOrder";
import { BOOKING_TYPES, loadBooking } from "@/services/orders/orderLookup";

/** An order that was left unpaid may have been paid since. A cart that still held its goods would sell them again. */
export async function confirmCart(token: Token, kind: OrderKind, leftUnpaid: readonly ServerId[]) {
  const type = BOOKING_TYPES[kind];
  const bookings = await Promise.all(leftUnpaid.map((id) => loadBooking({ token, type, id }).catch(() => undefined)));
  if (bookings.some((booking) => isSet(booking?.is_paid)))
    throw new Refusal({
      message:
        "An earlier order has been paid, so your cart no longer holds its items. Please check it and confirm again.",
    });
}
