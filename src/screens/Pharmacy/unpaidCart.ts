/*
 * Creates the one unpaid-order holder for carts, typed with a `paymentUrl`.
 */
import { unpaidOrder } from "@/services/orders/unpaidOrder";

export const unpaidCart = unpaidOrder<{ paymentUrl: string }>();
