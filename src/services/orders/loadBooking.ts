import { fetchBookingDetail } from "@/api/appointments";
import type { Token } from "@/api/core/headers";
import { isSet, type ServerId } from "@/model/flags";
import { currentUser } from "@/state/store";

import { checkOrdersInCart, takeFromCart } from "./orderedGoods";
import { BOOKING_TYPES } from "./orderLookup";

const ORDER_KINDS = ["lab", "medicine"] as const;

/** Loads a booking. If it is an order that is paid by now, its goods leave the cart, even if the order's own reply was lost. */
export async function loadBooking({ type, id, token }: { token: Token; type: string; id: ServerId }) {
  const { data } = await fetchBookingDetail({ token, type, id });
  const kind = ORDER_KINDS.find((orders) => BOOKING_TYPES[orders] === type);
  if (kind && isSet(data?.is_paid)) {
    await takeFromCart(kind, id);
    void checkOrdersInCart(currentUser(), kind, ({ placed }) => !placed);
  }
  return data;
}
