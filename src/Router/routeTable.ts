/*
 * Collects the routes of all screen groups into the list for the root stack and the list of tabs,
 * and works out from both where each route is placed. The tree is flattened once, when the module
 * loads, into pairs of name and parent. routeNames and parentOf read that flat list, so a route
 * added to a group is found by name without further registration.
 */
import type { Route } from "@/navigation/routeDefinition";
import type { RouteName } from "@/navigation/routeParams";
import { accountRoutes } from "@/screens/Account/routes";
import { AppointmentsListingStack, appointmentsRoutes } from "@/screens/Appointments/routes";
import { authRoutes } from "@/screens/Auth/routes";
import { checkoutRoutes } from "@/screens/Checkout/routes";
import { claimRoutes } from "@/screens/ClaimManagement/routes";
import { doctorListingRoutes } from "@/screens/DoctorListing/routes";
import { doctorProfileRoutes } from "@/screens/DoctorProfile/routes";
import { familyProfilesRoutes } from "@/screens/FamilyProfiles/routes";
import { favoriteDoctorsRoutes } from "@/screens/FavoriteDoctors/routes";
import { appointmentFeedbackRoute, feedbackRoutes } from "@/screens/Feedback/routes";
import { healthZoneRoutes } from "@/screens/HealthZone/routes";
import { homeRoute } from "@/screens/HomeScreen/routes";
import { hospitalProfileRoutes } from "@/screens/HospitalProfile/routes";
import { instantCallRoutes } from "@/screens/InstantCall/routes";
import { insuredHomeRoute } from "@/screens/InsuredStack/routes";
import { labRoutes } from "@/screens/Labs/routes";
import { MedicalRecordsStack, medicalRecordsRoutes } from "@/screens/MedicalRecords/routes";
import { medicinesRoutes } from "@/screens/Medicines/routes";
import { onboardingRoutes } from "@/screens/Onboarding/routes";
import { ordersRoutes } from "@/screens/Orders/routes";
import { partnerPharmaciesRoutes } from "@/screens/PartnerPharmacies/routes";
import { pharmacyRoutes } from "@/screens/Pharmacy/routes";
import { searchRoutes } from "@/screens/Search/routes";
import { slotsRoutes } from "@/screens/Slots/routes";
import { splashRoutes } from "@/screens/Splash/routes";
import { surgeryRoutes } from "@/screens/Surgery/routes";
import { CallStack, videoConsultationRoutes } from "@/screens/VideoConsultation/routes";
import { walletRoutes } from "@/screens/Wallet/routes";

import { fitTab } from "./tabs/fitTab";

/** The root stack, apart from the tabs. */
export const RootStackRoutes: readonly Route[] = [
  ...onboardingRoutes,
  ...splashRoutes,
  ...accountRoutes,
  ...appointmentsRoutes,
  ...authRoutes,
  ...checkoutRoutes,
  ...doctorListingRoutes,
  ...doctorProfileRoutes,
  ...familyProfilesRoutes,
  ...favoriteDoctorsRoutes,
  ...feedbackRoutes,
  ...hospitalProfileRoutes,
  ...instantCallRoutes,
  ...medicinesRoutes,
  ...ordersRoutes,
  ...partnerPharmaciesRoutes,
  ...pharmacyRoutes,
  ...labRoutes,
  ...searchRoutes,
  ...slotsRoutes,
  ...claimRoutes,
  ...medicalRecordsRoutes,
  ...healthZoneRoutes,
  ...surgeryRoutes,
  ...walletRoutes,
  ...videoConsultationRoutes,
  CallStack(appointmentFeedbackRoute),
];

/** The tabs that follow Home. */
export const tabRoutes: readonly Route[] = [AppointmentsListingStack, MedicalRecordsStack, fitTab];

/**
 * Kept apart from tabRoutes, which leaves Home out, and joined with them again when the placements
 * are worked out.
 */
const homeTab = { name: "Home", routes: [homeRoute, insuredHomeRoute] } as const;

/**
 * Asks for no more than a name and children, so full route definitions and the bare tab entries
 * below both fit.
 */
interface RouteTree {
  name: RouteName;
  routes?: readonly RouteTree[];
}

type Placement = { name: RouteName; parent?: RouteName };

/**
 * Lists a route before its children and hands its name down as their parent. BottomTabs comes out
 * with no parent, then Home with parent BottomTabs, then Home's screens with parent Home.
 */
const place = (routes: readonly RouteTree[], parent?: RouteName): Placement[] =>
  routes.flatMap(({ name, routes: children = [] }) => [{ name, parent }, ...place(children, name)]);

/**
 * The root routes come before the tabs, which matters to parentOf, since it takes the first
 * placement it finds. BottomTabsOne is listed without children and so adds no second parent for
 * the tabs.
 */
const placements = place([
  ...RootStackRoutes,
  { name: "BottomTabs", routes: [homeTab, ...tabRoutes] },
  { name: "BottomTabsOne" },
]);

/**
 * A route can be placed both in the root stack and inside another, so the Set removes repeats and
 * keeps the order of first appearance.
 */
export const routeNames = [...new Set(placements.map(({ name }) => name))];

/** The second copy of the tabs is for links. */
export const isTabs = (name: string) => name === "BottomTabs" || name === "BottomTabsOne";

/** The route that holds this one. A route that is in the root stack has none, even if it is nested as well. */
export function parentOf(name: string) {
  const found = placements.filter((placement) => placement.name === name);
  // One placement without a parent is enough to give undefined. If all have one, the first wins.
  // For an unknown name the list is empty, every is true, and the optional chaining gives
  // undefined as well.
  return found.every(({ parent }) => parent) ? found[0]?.parent : undefined;
}
