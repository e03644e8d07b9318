import { HVBaseComponent } from "@/components/HVBaseComponent";
import { refreshBalances } from "@/services/account/freshBalance";

/** An order that has been placed, and where its form leads. */
export interface OrderOutcome {
  awaitsPayment?: boolean;
  leadOn: () => void;
}

/** What an order's action does once it has been placed. A patient whose form has been closed meanwhile hears of it. */
export const followOrder = {
  onSuccess: (order: OrderOutcome | undefined) => order?.leadOn(),
  whenClosed(order: OrderOutcome | undefined) {
    if (!order) return;
    void refreshBalances();
    HVBaseComponent.renderSuccessToast(
      order.awaitsPayment
        ? "Your order is placed. It awaits its payment under Bookings."
        : "Your order has been placed successfully.",
    );
  },
};
