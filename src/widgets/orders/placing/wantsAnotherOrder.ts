import type { PlacedOrder } from "@/model/sentOrder";
import { navigate } from "@/navigation/NavigationService";
import { BOOKING_TYPES } from "@/services/orders/orderLookup";
import { showAlert } from "@platform/alerts";

const WORDS = {
  order: { again: "Order again", view: "View order" },
  booking: { again: "Book again", view: "View booking" },
};

function whatIsKnown(noun: keyof typeof WORDS, earlier: PlacedOrder | undefined) {
  if (!earlier) return `We did not hear whether your last ${noun} went through. If it did, it is under Bookings.`;
  if (noun === "booking")
    return `You have already booked ${earlier.isPaid ? "and paid for " : ""}an appointment with this doctor.`;
  const order = earlier.orderId ? `order #${earlier.orderId}` : "an order";
  if (earlier.isPaid) return `You have already placed and paid for this as ${order}.`;
  return `You have already placed this as ${order}${earlier.paymentLink ? ", which still awaits its payment" : ""}.`;
}

/** Tells the patient of the earlier order, if only that there may be one, and offers the way to it. */
export const wantsAnotherOrder = (kind: keyof typeof BOOKING_TYPES, earlier?: PlacedOrder) =>
  new Promise<boolean>((answer) => {
    const noun = kind === "appointment" ? "booking" : "order";
    const { again, view } = WORDS[noun];
    const orderId = earlier?.orderId;
    function viewOrder() {
      answer(false);
      navigate("AppointmentDetailRedesigned", { appointmentId: String(orderId), type: BOOKING_TYPES[kind] });
    }

    showAlert({
      title: `${again}?`,
      message: `${whatIsKnown(noun, earlier)} A new ${noun} does not replace it.`,
      buttons: [
        { text: "Not now", style: "cancel", onPress: () => answer(false) },
        ...(orderId ? [{ text: view, onPress: viewOrder }] : []),
        { text: again, onPress: () => answer(true) },
      ],
      cancelable: true,
      onDismiss: () => answer(false),
    });
  });
