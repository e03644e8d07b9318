import type { MedicineSuccessParams } from "@/model/medicine";
import { FbEvents } from "@/services/analytics/FbEvents";
import { clearCart } from "@/state/slices/cart";
import { store } from "@/state/store";

/** A medicine order stands, and nothing is left to pay ahead. Left in the cart, it would be ordered again. */
export function completeCartOrder({ from, revenue }: MedicineSuccessParams = {}) {
  store.dispatch(clearCart());
  if (from === "medicine") FbEvents.purchase(revenue, "medicine");
}
