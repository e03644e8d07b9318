import { fetchAppointmentDetail } from "@/api/appointments";
import type { Token } from "@/api/core/headers";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { BookingObject } from "@/model/booking";
import { isSet } from "@/model/flags";
import {
  GoBack,
  NavigateTo,
  navigateToAppointmentSuccessScreen,
  ReplaceScreen,
  type ScreenContext,
} from "@/navigation/NavigationHelpers";
import { navigationRef, screenInView } from "@/navigation/NavigationService";
import { queryParam } from "@/services/addresses/links";
import { UserActionTypes } from "@/services/analytics/eventTypes";
import { logGA4AndWebEngageEvent } from "@/services/analytics/logGA4AndWebEngageEvent";
import { PAYMENT_FAILED_MESSAGE } from "@/services/texts/messages";
import type { BookingInfo } from "@/state/slices/booking";
import { currentUser } from "@/state/store";
import { rememberUnpaid } from "@/widgets/booking/unpaidAppointments";
import type { GatewayMarker } from "@/widgets/gateway/GatewayView";
import { pause } from "@foundation/timing/pause";
import { isConnected } from "@platform/reachability";

import { asAppointment } from "../bookingFacts";
import type { PaymentRouteParams } from "../params";

/** A payment that is under way takes seconds. */
const PAUSES_BEFORE_CHECKS_MS = [0, 2000, 3000, 5000, 10_000];
const PAUSES_BEFORE_VERDICT_MS = [0, 1000, 2000];

type Booking = PaymentRouteParams["bookingObj"];

const isBookingInfo = (booking: Booking): booking is BookingInfo => booking !== undefined && "hospital" in booking;
const bookingObjectOf = (booking: Booking): Partial<BookingObject> | undefined =>
  isBookingInfo(booking) ? undefined : booking;

/** The doctor's and the location's facts, from either form of a booking. */
export const practiceOf = (booking: Booking) =>
  isBookingInfo(booking)
    ? { ...booking.hospital, doc_id: booking.doctor?.worker, doc_name: booking.doctor?.doc_name }
    : { ...booking };

export function showPaidBooking(
  screen: ScreenContext,
  params: PaymentRouteParams,
  insured: boolean,
  open = ReplaceScreen,
) {
  const { apptObj, bookingObj, discountInfo, source_from, category } = params;
  if (insured || source_from === "VYOFIT") {
    void navigateToAppointmentSuccessScreen(screen, {
      bookingObj: bookingObjectOf(bookingObj),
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

async function isPaidByNow({ apptObj }: PaymentRouteParams, token: Token) {
  const { AppoId } = asAppointment(apptObj ?? "");
  return Boolean(AppoId) && isSet((await fetchAppointmentDetail(AppoId, token)).is_paid);
}

/** "unknown" when the server cannot say. It may hear of a payment a moment after the gateway has shown that it is made. */
export async function findPayment({ apptObj }: PaymentRouteParams) {
  const { AppoId } = asAppointment(apptObj ?? "");
  if (!AppoId) return "unknown";
  for (const pauseMs of PAUSES_BEFORE_VERDICT_MS) {
    await pause(pauseMs);
    const appointment = await fetchAppointmentDetail(AppoId, currentUser().token).catch(() => undefined);
    if (appointment?.is_paid == null) return "unknown";
    if (isSet(appointment.is_paid)) return "made";
  }
  return "missing";
}

/** The gateway has sent the patient back without saying how it went. One who has paid must not be left to pay again. */
async function showBookingIfPaid(params: PaymentRouteParams, insured: boolean) {
  const { token } = currentUser();
  const returnedTo = screenInView();
  try {
    if ((await isPaidByNow(params, token)) && token === currentUser().token)
      showPaidBooking(returnedTo, params, insured, NavigateTo);
  } catch {
    HVBaseComponent.renderErrorToast("We could not check your payment. Please see Bookings before you pay again.");
  }
}

/** The id of the appointment that an open confirmation shows, unless it knows of the payment. */
function confirmedUnpaidOn(route: ReturnType<typeof navigationRef.getCurrentRoute>) {
  if (route?.name === "PaymentConfirmation" && !route.params.paidOnGateway) return route.params.apptObj?.AppoId;
  if (route?.name === "BookingSuccessExperimental" && route.params.previousRoute !== "Payment")
    return asAppointment(route.params.appointment ?? "").AppoId;
  return undefined;
}

/**
 * The patient went back while a payment may have been going through. If it turns out to be paid, the checkout gives way to
 * the confirmation, and a confirmation that asks for cash learns of it. Nothing covers what else the patient went on to.
 */
async function watchLeftPayment(params: PaymentRouteParams, insured: boolean) {
  const { token } = currentUser();
  const { AppoId } = asAppointment(params.apptObj ?? "");
  const openRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);
  const returnedTo = openRoute()?.key;

  function isConcerned() {
    const route = openRoute();
    const isConfirmed = AppoId !== "" && confirmedUnpaidOn(route) === AppoId;
    return token === currentUser().token && (route?.key === returnedTo || isConfirmed);
  }

  for (const pauseMs of PAUSES_BEFORE_CHECKS_MS) {
    await pause(pauseMs);
    // Without a connection each request would raise an alert.
    const canAsk = isConcerned() && (await isConnected());
    const isPaid = canAsk && (await isPaidByNow(params, token).catch(() => false));
    if (isPaid && isConcerned()) return showPaidBooking({ navigation: navigationRef }, params, insured, NavigateTo);
  }
}

/** Without both ids the slot screen would open on whichever doctor was looked at last. */
function pickAnotherSlot(screen: ScreenContext, { bookingObj, apptObj }: PaymentRouteParams) {
  const { AppoId: appointmentId, patient_id: patientId, ...appointment } = asAppointment(apptObj ?? "");
  const booking = practiceOf(bookingObj);
  const docId = appointment.doc_id || booking.doc_id;
  const hospital_id = appointment.hospital_id || booking.hospital_id;
  if (appointmentId) void rememberUnpaid({ doctorId: docId, hospitalId: hospital_id }, appointmentId, patientId);
  if (docId && hospital_id) ReplaceScreen(screen, "Booking", { docId, hospital_id, source: "Appointment Payment" });
  else GoBack(screen);
}

/** What each word in the gateway's addresses does. "status=fail" is first, so such an address never counts as paid. */
export function paymentMarkers(
  screen: ScreenContext,
  params: PaymentRouteParams,
  insured: boolean,
  confirmPayment: () => void,
): GatewayMarker[] {
  const leaving = (leave: () => void) => () => {
    leave();
    return "left" as const;
  };
  const returnToCaller = (...failure: [message?: string]) => {
    params.onGoBack?.(...failure);
    GoBack(screen);
  };

  function finish() {
    returnToCaller();
    // A caller that asked to be told reloads by itself.
    if (!params.onGoBack) void showBookingIfPaid(params, insured);
  }

  function fail(url: string) {
    const message = queryParam(url, "message") || PAYMENT_FAILED_MESSAGE;
    HVBaseComponent.renderErrorToast(message);
    if (params.previousScreen === "Appointments") returnToCaller(message);
    else if (params.previousScreen === "ConsultationConfirmation") pickAnotherSlot(screen, params);
    else return "stayed";
    return "left";
  }

  return [
    { word: "status=fail" },
    // An order from the bookings has no appointment to confirm. Its details load again.
    { word: "payment_success", act: leaving(params.apptObj ? confirmPayment : finish) },
    { word: "booking-success", act: leaving(finish) },
    { word: "#enter-details", act: fail },
    { word: "#select-date-time", act: leaving(() => pickAnotherSlot(screen, params)) },
  ];
}

/**
 * Going back without paying. The older road's screens gave way to this one, so they are brought back
 * with the appointment that already exists: confirming again must not make a second.
 */
export function leaveUnpaid(screen: ScreenContext, params: PaymentRouteParams, insured: boolean) {
  const bookingObj = bookingObjectOf(params.bookingObj);
  const { AppoId: apptId, patient_id: patientId } = asAppointment(params.apptObj ?? "");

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

  // The booking details reload by themselves, and may be about an order, whose id would name another's appointment.
  if (params.previousScreen !== "Appointments") void watchLeftPayment(params, insured);
}
