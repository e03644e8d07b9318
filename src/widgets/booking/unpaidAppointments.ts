import type { ServerId } from "@/model/flags";
import { navigationRef } from "@/navigation/NavigationService";
import type { RouteName } from "@/navigation/routeParams";
import { forgetAnswered, noteAbout } from "@/services/orders/sentOrders";
import { type Practice, practiceKey } from "@/services/orders/visitLookup";
import { currentUser } from "@/state/store";

// An appointment exists before it is paid. A patient who turns back at the gateway and picks another time or way to pay
// must change that one, not make a second. It is noted until it is confirmed or no screen of the attempt is open.

/** The screens of a booking attempt, from its slots to its payment. */
export const ATTEMPT_ROUTES = new Set<string>([
  "AppointmentCalendar",
  "AppointmentBookingInsuredScreen",
  "Booking",
  "ConsultationDetails",
  "BookingDetail",
  "Payment",
] satisfies RouteName[]);

/** Whom each unpaid appointment of the attempt under way is for. */
const patients = new Map<string, ServerId | undefined>();
/** What holds the screens of that attempt. Android can close them all while the app goes on. */
let container: typeof navigationRef.current | undefined;
let stopWatching: (() => void) | undefined;

const keyOf = (practice: Practice) => `${currentUser().ID} ${practiceKey(practice)}`;

export function endBookingAttempt() {
  patients.clear();
  stopWatching?.();
  container = undefined;
  void forgetAnswered(currentUser(), "appointment");
}

export async function rememberUnpaid(practice: Practice, orderId: ServerId, patientId: ServerId | undefined) {
  if (container !== navigationRef.current) {
    patients.clear();
    container = navigationRef.current;
    stopWatching = navigationRef.addListener("state", () => {
      if (!navigationRef.getRootState()?.routes.some(({ name }) => ATTEMPT_ROUTES.has(name))) endBookingAttempt();
    });
  }
  patients.set(keyOf(practice), patientId);
  const placed = { orderId, isPaid: false };
  await noteAbout(currentUser(), "appointment", practiceKey(practice)).write({ sentAt: Date.now(), placed });
}

export function unpaidAt(practice: Practice) {
  const key = keyOf(practice);
  return container === navigationRef.current && patients.has(key) ? { patientId: patients.get(key) } : undefined;
}
