import { useState } from "react";

import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { LabCartItem } from "@/model/lab";
import { isPriced } from "@/model/labPrices";
import { PRICE_UNKNOWN } from "@/services/texts/messages";

import { PopupModal } from "./PopupModal";
import { useLabCart } from "./useLabCart";

/** Puts an item into the cart or takes it out. The caller draws `dialog`, which asks before another lab's items go. */
export function useCartToggle() {
  const cart = useLabCart();
  const [waiting, setWaiting] = useState<LabCartItem>();

  function toggle(item: LabCartItem) {
    if (cart.has(item)) cart.remove(item);
    else if (!isPriced(item)) HVBaseComponent.renderErrorToast(PRICE_UNKNOWN);
    else if (cart.clashesWith(item)) setWaiting(item);
    else cart.add(item);
  }

  function addWaiting() {
    if (waiting && !cart.has(waiting)) cart.add(waiting);
    setWaiting(undefined);
  }

  return {
    has: cart.has,
    toggle,
    dialog: (
      <PopupModal visible={waiting !== undefined} onClose={() => setWaiting(undefined)} onAddBundle={addWaiting} />
    ),
  };
}
