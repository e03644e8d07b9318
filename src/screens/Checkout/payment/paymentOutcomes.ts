import { HVBaseComponent } from "@/components/HVBaseComponent";
import { GoBack, ReplaceScreen, type ScreenContext } from "@/navigation/NavigationHelpers";
import { queryParam } from "@/services/addresses/links";
import { tellOfActivity } from "@/services/orders/activityChanges";
import { PAYMENT_FAILED_MESSAGE } from "@/services/texts/messages";
import { rememberUnpaid } from "@/widgets/booking/unpaidAppointments";
import type { GatewayMarker } from "@/widgets/gateway/GatewayView";

import { asAppointment } from "../bookingFacts";
import type { PaymentRouteParams } from "../params";
import { asBookingObject, practiceOf, showPaidBooking } from "./paidBooking";
import { watchLeftPayment } from "./paymentLookup";

/** Without both ids the slot screen would open on whichever doctor was looked at last. */
function pickAnotherSlot(screen: ScreenContext, { bookingObj, apptObj }: PaymentRouteParams) {
  const { AppoId: appointmentId, patient_id: patientId, ...appointment } = asAppointment(apptObj);
  const booking = practiceOf(bookingObj);
  const docId = appointment.doc_id || booking.doc_id;
  const hospital_id = appointment.hospital_id || booking.hospital_id;
  if (appointmentId) void rememberUnpaid({ doctorId: docId, hospitalId: hospital_id }, appointmentId, patientId);
  if (docId && hospital_id) ReplaceScreen(screen, "Booking", { docId, hospital_id, source: "Appointment Payment" });
  else GoBack(screen);
}

/** What each word in the gateway's addresses does. "status=fail" is first, so such an address never counts as paid. */
export function paymentMarkers(screen: ScreenContext, params: PaymentRouteParams): GatewayMarker[] {
  const leaving = (leave: () => void) => () => {
    leave();
    return "left" as const;
  };
  const returnToCaller = (...failure: [message?: string]) => {
    params.onGoBack?.(...failure);
    GoBack(screen);
  };

  function finish() {
    tellOfActivity();
    returnToCaller();
    // A caller that asked to be told reloads by itself.
    if (!params.onGoBack) void watchLeftPayment(params);
  }

  function fail(url: string) {
    const message = queryParam(url, "message") || PAYMENT_FAILED_MESSAGE;
    HVBaseComponent.renderErrorToast(message);
    if (!["Appointments", "ConsultationConfirmation"].includes(params.previousScreen)) return "stayed";
    returnToCaller(message);
    return "left";
  }

  return [
    { word: "status=fail" },
    // An order from the bookings has no appointment to confirm. Its details load again.
    { word: "payment_success", act: leaving(params.apptObj ? () => showPaidBooking(screen, params) : finish) },
    { word: "booking-success", act: leaving(finish) },
    { word: "#enter-details", act: fail },
    { word: "#select-date-time", act: leaving(() => pickAnotherSlot(screen, params)) },
  ];
}

/**
 * Going back without paying. The older road's screens gave way to this one, so they are brought back
 * with the appointment that already exists: confirming again must not make a second.
 */
export function leaveUnpaid(screen: ScreenContext, params: PaymentRouteParams) {
  const bookingObj = asBookingObject(params.bookingObj);
  const { AppoId: apptId, patient_id: patientId } = asAppointment(params.apptObj);

  if (bookingObj && apptId && params.previousScreen === "Booking") {
    ReplaceScreen(screen, "BookingDetail", {
      bookingObj,
      apptId,
      patientId,
      isTentative: true,
      source_from: params.source_from,
    });
  } else if (bookingObj && apptId && params.previousScreen === "AppointmentDetails") {
    ReplaceScreen(screen, "AppointmentDetail", { appointmentId: apptId, fromScreen: "AfterBookingSuccess" });
  } else GoBack(screen);

  void watchLeftPayment(params);
}
