/*
 * Gathers the route functions of the features into one list, so that whoever builds the API can
 * walk the list instead of knowing each feature. An entry takes the Api and adds its own handlers
 * to it; favoriteRoutes, for one, adds a GET and a POST. Loading the list calls none of them, so
 * no route of theirs exists until a caller has passed an Api to the entry.
 */
import { deletionRoutes } from "./accounts/deletionRoutes";
import { patientRoutes } from "./accounts/patientRoutes";
import { profileRoutes } from "./accounts/profileRoutes";
import { bookingRoutes } from "./appointments/bookingRoutes";
import { checkoutRoutes } from "./appointments/checkout";
import { appointmentRoutes } from "./appointments/routes";
import { completionRoutes } from "./auth/completionRoutes";
import { authRoutes } from "./auth/routes";
import { claimRoutes } from "./claims/routes";
import { doctorControlRoutes } from "./consultations/controlRoutes";
import { consultationRoutes } from "./consultations/routes";
import type { Api } from "./core/api";
import { outsideServiceRoutes } from "./device/outsideServiceRoutes";
import { deviceRoutes } from "./device/routes";
import { catalogueRoutes } from "./directory/catalogueRoutes";
import { doctorRoutes } from "./directory/doctorRoutes";
import { hospitalRoutes } from "./directory/hospitalRoutes";
import { favoriteRoutes } from "./favorites/routes";
import { feedbackRoutes } from "./feedback/routes";
import { fileRoutes } from "./files/storedFiles";
import { fitnessRoutes } from "./fitness/routes";
import { geocodingRoutes } from "./geocoding/routes";
import { healthPlanRoutes } from "./healthPlans/routes";
import { healthZoneRoutes } from "./healthZone/routes";
import { homeRoutes } from "./home/routes";
import { surgeryPageRoutes } from "./home/surgeryPages";
import { homeCardRoutes } from "./homeCards/routes";
import { instantCallPaymentRoutes } from "./instantCalls/payment";
import { instantCallRoutes } from "./instantCalls/routes";
import { insuranceRoutes } from "./insurance/routes";
import { labRoutes } from "./labs/routes";
import { draftRoutes } from "./orders/drafts";
import { orderGatewayRoutes } from "./orders/gateway";
import { orderRoutes } from "./orders/routes";
import { gatewayRoutes } from "./payments/gateway/routes";
import { paymentRoutes } from "./payments/routes";
import { medicineBookingRoutes } from "./pharmacy/booking";
import { pharmacyRoutes } from "./pharmacy/routes";
import { pictureRoutes } from "./pictures/routes";
import { recordRoutes } from "./records/routes";
import { searchRoutes } from "./search/routes";
import { slotRoutes } from "./slots/routes";
import { startupRoutes } from "./startup/routes";
import { walletRoutes } from "./wallet/routes";

/**
 * Holds the functions themselves, not their results, so the same list can set up more than one
 * Api. Importing a feature above is not enough: without an entry here its addresses are not
 * registered through this list. The void return type leaves a caller nothing to wait for, so a
 * function must have added its routes by the time it returns. A caller that walks the array
 * registers in this order, which matters if two features ever claim addresses that overlap.
 */
export const FEATURES: ((api: Api) => void)[] = [
  authRoutes,
  deviceRoutes,
  outsideServiceRoutes,
  // Keep one feature to a line.
  catalogueRoutes,
  doctorRoutes,
  favoriteRoutes,
  feedbackRoutes,
  hospitalRoutes,
  searchRoutes,
  healthPlanRoutes,
  completionRoutes,
  insuranceRoutes,
  healthZoneRoutes,
  startupRoutes,
  patientRoutes,
  deletionRoutes,
  pictureRoutes,
  profileRoutes,
  slotRoutes,
  checkoutRoutes,
  paymentRoutes,
  gatewayRoutes,
  instantCallPaymentRoutes,
  instantCallRoutes,
  appointmentRoutes,
  bookingRoutes,
  consultationRoutes,
  doctorControlRoutes,
  orderRoutes,
  labRoutes,
  draftRoutes,
  orderGatewayRoutes,
  pharmacyRoutes,
  medicineBookingRoutes,
  recordRoutes,
  homeRoutes,
  homeCardRoutes,
  geocodingRoutes,
  fitnessRoutes,
  claimRoutes,
  fileRoutes,
  walletRoutes,
  surgeryPageRoutes,
];
