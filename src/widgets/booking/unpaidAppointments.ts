import type { ServerId } from "@/model/flags";
import { navigationRef } from "@/navigation/NavigationService";
import type { RouteName } from "@/navigation/routeParams";
import { currentUser } from "@/state/store";

// An appointment exists before it is paid. A patient who turns back at the gateway and picks another time or way to pay
// must change that one, not make a second. It is remembered until it is confirmed or no screen of the attempt is open.

interface Place {
  doctorId: ServerId | undefined;
  hospitalId: ServerId | undefined;
}

interface UnpaidAppointment {
  appointmentId: ServerId;
  patientId: ServerId | undefined;
}

/** The screens of a booking attempt, from its slots to its payment. */
export const ATTEMPT_ROUTES = new Set<string>([
  "AppointmentCalendar",
  "AppointmentBookingInsuredScreen",
  "Booking",
  "ConsultationDetails",
  "BookingDetail",
  "Payment",
] satisfies RouteName[]);

const unpaid = new Map<string, UnpaidAppointment>();
let stopWatching: (() => void) | undefined;

const keyOf = ({ doctorId, hospitalId }: Place) => [currentUser().token, doctorId, hospitalId].join("/");

export function endBookingAttempt() {
  unpaid.clear();
  stopWatching?.();
}

export function rememberUnpaid(place: Place, appointment: UnpaidAppointment) {
  unpaid.set(keyOf(place), appointment);
  stopWatching?.();
  stopWatching = navigationRef.addListener("state", () => {
    if (!navigationRef.getRootState()?.routes.some(({ name }) => ATTEMPT_ROUTES.has(name))) endBookingAttempt();
  });
}

export const unpaidAt = (place: Place) => unpaid.get(keyOf(place));
