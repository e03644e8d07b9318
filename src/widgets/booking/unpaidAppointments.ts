import type { ServerId } from "@/model/flags";
import { navigationRef } from "@/navigation/NavigationService";
import type { RouteName } from "@/navigation/routeParams";
import { changeNotes, keepNote } from "@/services/orders/sentOrders";
import { currentUser } from "@/state/store";

import { type Practice, practiceKey } from "./visitLookup";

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

interface Attempt {
  /** The navigator that holds its screens. Android can close them all while the app goes on, and the next ones get a new one. */
  container: typeof navigationRef.current;
  /** Whom each of its unpaid appointments is for. */
  patients: Map<string, ServerId | undefined>;
  stopWatching: () => void;
}

/** The attempt under way. The notes can't tell of it, as they outlast a restart, which ends it. */
let attempt: Attempt | undefined;

const keyOf = (practice: Practice) => `${currentUser().ID} ${practiceKey(practice)}`;

export function endBookingAttempt() {
  attempt?.stopWatching();
  attempt = undefined;
  void changeNotes(currentUser(), (notes) => notes.filter(({ kind, placed }) => kind !== "appointment" || !placed));
}

function startAttempt(): Attempt {
  attempt?.stopWatching();
  const stopWatching = navigationRef.addListener("state", () => {
    if (!navigationRef.getRootState()?.routes.some(({ name }) => ATTEMPT_ROUTES.has(name))) endBookingAttempt();
  });
  return { container: navigationRef.current, patients: new Map(), stopWatching };
}

export async function rememberUnpaid(practice: Practice, orderId: ServerId, patientId: ServerId | undefined) {
  if (attempt?.container !== navigationRef.current) attempt = startAttempt();
  attempt.patients.set(keyOf(practice), patientId);
  const placed = { orderId, isPaid: false };
  await keepNote(currentUser(), {
    kind: "appointment",
    goods: practiceKey(practice),
    sentAt: Date.now(),
    placed,
  });
}

/** Whom the attempt under way has left an unpaid appointment for, if it has. */
export function unpaidAt(practice: Practice) {
  const patients = attempt?.container === navigationRef.current ? attempt.patients : undefined;
  const key = keyOf(practice);
  return patients?.has(key) ? { patientId: patients.get(key) } : undefined;
}
