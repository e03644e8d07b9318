import { fetchAppointmentDetail } from "@/api/appointments";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { isSet } from "@/model/flags";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import { navigationRef, screenInView } from "@/navigation/NavigationService";
import { currentUser, isSignedIn } from "@/state/store";
import { pause } from "@foundation/timing/pause";
import { isConnected } from "@platform/reachability";

import { asAppointment } from "../bookingFacts";
import type { PaymentRouteParams } from "../params";
import { showPaidBooking } from "./paidBooking";

/** A payment that is under way takes seconds. */
const PAUSES_BEFORE_CHECKS_MS = [0, 2000, 3000, 5000, 10_000];

async function isPaidByNow({ apptObj }: PaymentRouteParams) {
  const { AppoId } = asAppointment(apptObj);
  return Boolean(AppoId) && isSet((await fetchAppointmentDetail(AppoId, currentUser().token)).is_paid);
}

/** The gateway has sent the patient back without saying how it went. One who has paid must not be left to pay again. */
export async function showBookingIfPaid(params: PaymentRouteParams) {
  const user = currentUser();
  const returnedTo = screenInView();
  try {
    if ((await isPaidByNow(params)) && isSignedIn(user)) showPaidBooking(returnedTo, params, NavigateTo);
  } catch {
    HVBaseComponent.renderErrorToast("We could not check your payment. Please see Bookings before you pay again.");
  }
}

/** The id of the appointment that an open confirmation shows, unless it knows of the payment. */
function confirmedUnpaidOn(route: ReturnType<typeof navigationRef.getCurrentRoute>) {
  if (route?.name === "PaymentConfirmation" && !route.params.paidOnGateway) return route.params.apptObj?.AppoId;
  if (route?.name === "BookingSuccessExperimental" && route.params.previousRoute !== "Payment")
    return asAppointment(route.params.appointment).AppoId;
  return undefined;
}

/**
 * The patient went back while a payment may have been going through. If it turns out to be paid, the checkout gives way to
 * the confirmation, and a confirmation that asks for cash learns of it. Nothing covers what else the patient went on to.
 */
export async function watchLeftPayment(params: PaymentRouteParams) {
  const user = currentUser();
  const { AppoId } = asAppointment(params.apptObj);
  const openRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);
  const returnedTo = openRoute()?.key;

  function isConcerned() {
    const route = openRoute();
    const isConfirmed = AppoId !== "" && confirmedUnpaidOn(route) === AppoId;
    return isSignedIn(user) && (route?.key === returnedTo || isConfirmed);
  }

  for (const pauseMs of PAUSES_BEFORE_CHECKS_MS) {
    await pause(pauseMs);
    // Without a connection each request would raise an alert.
    const canAsk = isConcerned() && (await isConnected());
    const isPaid = canAsk && (await isPaidByNow(params).catch(() => false));
    if (isPaid && isConcerned()) return showPaidBooking(screenInView(), params, NavigateTo);
  }
}
