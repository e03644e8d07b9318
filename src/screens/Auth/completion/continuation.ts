/*
 * Decides where the user lands after sign-in or profile completion. A list of targets pairs values
 * of `goSomeWhere` with functions that take an `Arrival`, and `continueTo` turns such a list into
 * one function with a fallback. `delayed`, `byCover` and `tab` build functions of the same type,
 * so they can be nested within the lists. After sign-in, a `destination` takes precedence over the
 * targets.
 */
import { isInsured, type UserRecord } from "@/model/user";
import {
  isOpen,
  navigateToHomeScreen,
  ReplaceScreen,
  replaceToSpecificTab,
  resetNavigationStack,
  ResetTo,
  ReturnTo,
  type StackedScreen,
} from "@/navigation/NavigationHelpers";
import { rootStack } from "@/navigation/NavigationService";
import type { TabName } from "@/navigation/routeParams";
import { PATIENT_DETAILS_SCREEN } from "@/services/constants";
import { store } from "@/state/store";
import { closeRoutes } from "@foundation/stacks/closeRoutes";

import type { AuthRouteParams } from "../params";
import { onInsuredTerms } from "./insuredBooking";

/**
 * `user` is handed along so that the choice by insurance rests on the person who has just arrived.
 */
interface Arrival {
  screen: StackedScreen;
  params: AuthRouteParams;
  user: UserRecord;
}

type Continuation = (arrival: Arrival) => void;
type Targets = [goSomeWhere: AuthRouteParams["goSomeWhere"], Continuation][];

/** Gives the navigators time to swap in the screens that suit the new user. */
const SETTLE_MS = 300;

/**
 * Returns at once and runs `go` 300 ms later, so code after the call runs before the navigation.
 */
const delayed =
  (go: Continuation): Continuation =>
  (arrival) =>
    void setTimeout(() => go(arrival), SETTLE_MS);

/**
 * The cover is checked on arrival, not when the lists are built at load time.
 */
const byCover =
  (insured: Continuation, uninsured: Continuation): Continuation =>
  (arrival) =>
    (isInsured(arrival.user) ? insured : uninsured)(arrival);

const tab =
  (name: TabName): Continuation =>
  ({ screen }) =>
    replaceToSpecificTab(screen, name);

/**
 * The location is read inside the delayed function, so it is the one selected at the moment of
 * leaving, not at sign-in.
 */
const home = delayed(({ screen }) => {
  const location = store.getState().appConfigReducer.location.selected_location;
  navigateToHomeScreen(screen, { location, refreshScreen: true });
});

/**
 * Only an insured user with a booking waits for new terms; anyone else moves on without a request.
 * `?? undefined` turns a null booking into a missing parameter.
 */
async function booking({ screen, params: { bookingObj }, user }: Arrival) {
  const updated = bookingObj && isInsured(user) ? await onInsuredTerms(bookingObj, user.token) : bookingObj;
  // The terms can take a while, in which the user may have left.
  if (isOpen(screen)) ReplaceScreen(screen, "BookingDetail", { bookingObj: updated ?? undefined });
}

/** The targets that profile completion leads on to as well. */
const RECORD_TARGETS: Targets = [
  [
    "Appointment_Details",
    ({ screen, params: { appointmentId = "" } }) => ReplaceScreen(screen, "AppointmentDetail", { appointmentId }),
  ],
  ["appointmentsListing", tab("Appointments")],
  ["medicalRecordsListing", tab("MedicalRecords")],
];

/**
 * The key `true` is the boolean, and a map does not match it with the string "true". Where
 * `byCover(home, ...)` stands, insured users go to the home screen instead of the named one.
 */
const SIGN_IN_TARGETS: Targets = [
  ...RECORD_TARGETS,
  [true, (arrival) => void booking(arrival)],
  [
    PATIENT_DETAILS_SCREEN,
    ({ screen, params: { doctorId, hospitalId } }) => ReplaceScreen(screen, "BookingDetail", { doctorId, hospitalId }),
  ],
  [
    "ConsultationDetails",
    byCover(home, ({ screen, params }) => ReplaceScreen(screen, "ConsultationDetails", params.params)),
  ],
  ["AvaiableLabsList", byCover(home, ({ screen }) => ReplaceScreen(screen, "AvaiableLabsList"))],
  ["InsuranceConnectScreen", byCover(home, ({ screen }) => ResetTo(screen, "InsuranceConnect"))],
  [
    "SelectSpeciality",
    byCover(
      delayed(({ screen }) => ReplaceScreen(screen, "InstantConsultationSpeciality")),
      ({ screen, user }) => ReplaceScreen(screen, "SelectSpeciality", { userData: user }),
    ),
  ],
  [
    "Feedback",
    ({ screen, params }) => ReplaceScreen(screen, "Feedback", { apptHash: params.appointmentHash?.toString() }),
  ],
  [
    "MedicineAndDiscountSelection",
    ({ screen, params: { options } }) => ReplaceScreen(screen, "MedicineAndDiscountSelection", { options }),
  ],
  ["Pharmacy", ({ screen }) => ReplaceScreen(screen, "Pharmacy")],
  ["AvailablePharmacies", ({ screen }) => ReplaceScreen(screen, "AvailablePharmacies")],
  ["HealthZoneTopics", ({ screen }) => ReplaceScreen(screen, "HealthZoneTopics")],
  ["FitStack", tab("DurAdez")],
  ["DurAdez", tab("DurAdez")],
];

/**
 * A missing or unlisted `goSomeWhere` finds nothing and takes `otherwise`. "Pharmacy" opens that
 * screen after sign-in, but after profile completion it is not in the list and the stack is reset.
 * If a value were listed twice, the later entry would win.
 */
const continueTo =
  (targets: Targets, otherwise: Continuation): Continuation =>
  (arrival) =>
    (new Map(targets).get(arrival.params.goSomeWhere) ?? otherwise)(arrival);

const continueToTarget = continueTo(SIGN_IN_TARGETS, home);

/** Leaves sign-in for where it was asked for: the screen that did, or the target in `goSomeWhere`. */
export function continueAfterSignIn(arrival: Arrival) {
  // "beneath" closes the "Auth" routes and so uncovers the screen under them; any other
  // destination is returned to by name.
  const { destination } = arrival.params;
  if (destination === "beneath") closeRoutes(rootStack, ({ name }) => name === "Auth");
  else if (destination) ReturnTo(arrival.screen, destination);
  else continueToTarget(arrival);
}

export const continueAfterProfile = continueTo(RECORD_TARGETS, ({ screen }) => resetNavigationStack(screen));
