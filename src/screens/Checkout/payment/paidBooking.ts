import type { BookingObject } from "@/model/booking";
import { isInsured } from "@/model/user";
import { navigateToAppointmentSuccessScreen, ReplaceScreen, type ScreenContext } from "@/navigation/NavigationHelpers";
import { UserActionTypes } from "@/services/analytics/eventTypes";
import { logGA4AndWebEngageEvent } from "@/services/analytics/logGA4AndWebEngageEvent";
import { tellOfActivity } from "@/services/orders/activityChanges";
import type { BookingInfo } from "@/state/slices/booking";
import { currentUser } from "@/state/store";

import { asAppointment } from "../bookingFacts";
import type { PaymentRouteParams } from "../params";

type Booking = PaymentRouteParams["bookingObj"];

const isBookingInfo = (booking: Booking): booking is BookingInfo => booking !== undefined && "hospital" in booking;
export const asBookingObject = (booking: Booking): Partial<BookingObject> | undefined =>
  isBookingInfo(booking) ? undefined : booking;

/** The doctor's and the location's facts, from either form of a booking. */
export const practiceOf = (booking: Booking) =>
  isBookingInfo(booking)
    ? { ...booking.hospital, doc_id: booking.doctor?.worker, doc_name: booking.doctor?.doc_name }
    : { ...booking };

/** Users with a health plan get another confirmation, and a plan may have been connected since they left the gateway. */
export function showPaidBooking(screen: ScreenContext, params: PaymentRouteParams, open = ReplaceScreen) {
  const { apptObj, bookingObj, discountInfo, source_from, category } = params;
  tellOfActivity();
  if (isInsured(currentUser()) || source_from === "VYOFIT") {
    void navigateToAppointmentSuccessScreen(screen, {
      bookingObj: asBookingObject(bookingObj),
      appointment: apptObj,
      discountInfo,
      isRescheduleAppointment: false,
      previousRoute: "Payment",
      source_from,
    });
    return;
  }
  logGA4AndWebEngageEvent({
    actionName: UserActionTypes.CLICK,
    entityType: "button",
    data: {
      entity_name: `${category ?? "Payment"} Success`,
      screen_name: "Payment Screen",
      source_of_action: "Payment Screen",
    },
  });
  open(screen, "PaymentConfirmation", {
    apptObj: apptObj ? { doc_name: practiceOf(bookingObj).doc_name, ...asAppointment(apptObj) } : {},
    bookingObj,
    paidOnGateway: true,
  });
}
