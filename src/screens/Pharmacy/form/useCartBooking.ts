/*
 * Turns the form's fields and the bill into one booking request, places it through placeCartOnce
 * and decides which screen comes next. The bill passed to book is the one the form showed, and
 * renewPrices measures fresh prices against it. book does not navigate itself: it returns a leadOn
 * callback, or undefined when no order came about, and the handlers from followOrder are given to
 * useAction along with it.
 */
import { useNavigation } from "@react-navigation/native";

import { Refusal, failureText } from "@/api/core/failures";
import { type MedicineBookingRequest, getPharmacySettings, medicineBooking } from "@/api/pharmacy";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { bookedIdOf, pharmacyOf } from "@/model/medicine";
import type { PharmacySettings } from "@/model/pharmacy";
import { useFreshBalances } from "@/services/account/useFreshBalances";
import { FbEvents } from "@/services/analytics/FbEvents";
import { lookUpFirst } from "@/services/orders/lookUpFirst";
import { takeFromCart } from "@/services/orders/orderedGoods";
import { placeCartOnce } from "@/services/orders/placeCartOnce";
import { useAppSelector, useUser } from "@/state/hooks";
import { followOrder, type OrderOutcome } from "@/widgets/orders/placing/followOrder";
import { wantsAnotherOrder } from "@/widgets/orders/placing/wantsAnotherOrder";
import type { PharmacyOrderPayload } from "@/widgets/pharmacy/PharmacyProvider";
import { renewMedicinePrices } from "@/widgets/pharmacy/renewMedicinePrices";
import { useAction } from "@foundation/loading/useAction";

import { type Bill, deliveryChargesOf } from "./payment";

const FAILED = "An error occurred while processing your request.";
const REFUSED = "Failed to place order. Please try again.";
/**
 * Sent when the user's record has no age or an age of 0.
 */
const DEFAULT_AGE = 25;

/**
 * Only a Refusal that carries a body gets a text drawn from the failure; anything else, such as a
 * thrown programming error, shows the general message.
 */
function reportFailure(failure: unknown) {
  const wasRefused = failure instanceof Refusal && Boolean(failure.body);
  HVBaseComponent.renderErrorToast(wasRefused ? failureText(failure, REFUSED) : FAILED);
}

/** Books the cart, and goes on to its payment or its confirmation. New delivery charges are shown first. */
export function useCartBooking(showSettings: (settings: PharmacySettings) => void) {
  const navigation = useNavigation();
  const user = useUser();
  const cart = useAppSelector((state) => state.cart.items);
  useFreshBalances();

  async function book(
    { city, patient_name, phone, address, note, region }: PharmacyOrderPayload,
    bill: Bill,
  ): Promise<OrderOutcome | undefined> {
    // Built once, so that the price check, the terms and the request itself all speak of the same
    // order. An address "House 1" with the note "Ring twice" is sent as "House 1, Ring twice", and
    // an empty note adds no comma.
    const booking: MedicineBookingRequest = {
      specialization_id: 1,
      pharmacy_id: pharmacyOf(cart),
      city_id: city?.id ?? 1,
      name: patient_name.trim(),
      number: phone.trim(),
      age: user.age || DEFAULT_AGE,
      // The request has no field of its own for the instructions.
      address: [address.trim(), note.trim()].filter(Boolean).join(", "),
      payment_type: bill.method,
      use_wallet: bill.usesWallet,
      latitude: region.latitude,
      longitude: region.longitude,
      medicines: cart.map((item) => ({ medicine_id: bookedIdOf(item), quantity: item.quantity })),
    };

    // Tells whether the price differs from the one on the form. If the bill was made with a charge
    // of 50 and the settings now say 150, the form receives the new settings and the answer is
    // true. Without settings, the medicine prices alone decide.
    async function renewPrices() {
      const lookUp = getPharmacySettings(booking.pharmacy_id, booking.city_id, user.token);
      const [settings, hasChanged] = await Promise.all([lookUpFirst(lookUp), renewMedicinePrices(cart)]);
      if (!settings) return hasChanged;
      showSettings(settings);
      return hasChanged || deliveryChargesOf(settings) !== bill.deliveryCharges;
    }

    // The terms hold the amount due as well as the request, so a total of 1480 with 400 from the
    // wallet enters as 1080 when paid online. drawsOn is set only if the bill really uses the
    // balance.
    const order = await placeCartOnce(user, {
      kind: "medicine",
      providerId: booking.pharmacy_id,
      // Medicines are ordered for a name alone.
      patientId: booking.name.toLowerCase(),
      patientName: booking.name,
      lines: cart,
      terms: [booking, bill.due[bill.method]],
      inCart: { medicines: cart },
      paysOnline: bill.method === "ONLINE",
      drawsOn: bill.usesWallet ? bill.drawsOn : undefined,
      renewPrices,
      book: () => medicineBooking(user.token, booking),
      wantsAnother: wantsAnotherOrder,
    });
    // Nothing was ordered, so the cart stays as it is and there is no screen to go on to.
    if (!order) return undefined;

    const successParams = { from: "medicine", revenue: bill.total };
    const { orderId } = order;
    const paymentUrl = !order.isPaid && order.paymentLink;
    // With nothing left to pay online, the order is complete: the goods leave the cart and the
    // purchase is logged here. takeFromCart is not awaited, so it does not hold up the
    // confirmation.
    if (!paymentUrl) {
      void takeFromCart("medicine", orderId);
      FbEvents.purchase(bill.total, "medicine");
      return { leadOn: () => navigation.navigate("MedicineBookingSuccess", successParams) };
    }
    // The payment screen gets the parameters of the success screen along with the link.
    // totalAmount is the whole price, including any part that the wallet pays.
    const payment = { paymentUrl, orderId, screen: "PharmacyOrder", totalAmount: bill.total, successParams } as const;
    return { awaitsPayment: true, leadOn: () => navigation.navigate("LabPaymentWebView", payment) };
  }

  return useAction(book, { ...followOrder, onError: reportFailure });
}
