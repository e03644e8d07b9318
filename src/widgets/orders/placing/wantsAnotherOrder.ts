import type { OrderKind, PlacedOrder } from "@/model/sentOrder";
import { navigate } from "@/navigation/NavigationService";
import { BOOKING_TYPES } from "@/services/orders/orderLookup";
import { showAlert } from "@platform/alerts";

function whatIsKnown(earlier: PlacedOrder | undefined) {
  if (!earlier) return "We did not hear whether your last order went through. If it did, it is under Bookings.";
  const order = earlier.orderId ? `order #${earlier.orderId}` : "an order";
  if (earlier.isPaid) return `You have already placed and paid for this as ${order}.`;
  return `You have already placed this as ${order}${earlier.paymentLink ? ", which still awaits its payment" : ""}.`;
}

/** Tells the patient of the earlier order, if only that there may be one, and offers the way to it. */
export const wantsAnotherOrder = (kind: OrderKind, earlier?: PlacedOrder) =>
  new Promise<boolean>((answer) => {
    const orderId = earlier?.orderId;
    function viewOrder() {
      answer(false);
      navigate("AppointmentDetailRedesigned", { appointmentId: String(orderId), type: BOOKING_TYPES[kind] });
    }

    showAlert({
      title: "Order again?",
      message: `${whatIsKnown(earlier)} A new order does not replace it.`,
      buttons: [
        { text: "Not now", style: "cancel", onPress: () => answer(false) },
        ...(orderId ? [{ text: "View order", onPress: viewOrder }] : []),
        { text: "Order again", onPress: () => answer(true) },
      ],
      cancelable: true,
      onDismiss: () => answer(false),
    });
  });
