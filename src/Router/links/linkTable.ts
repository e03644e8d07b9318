import type { Destination } from "@/navigation/NavigationService";
import type { RouteName } from "@/navigation/routeParams";
import { claimDetailsParams } from "@/services/addresses/notificationUrl";

export type LinkParams = Partial<Record<string, string>>;
export type LinkTarget = RouteName | ((params: LinkParams) => Destination);

/** A screen that is already open in the module is returned to. */
export const fitScreen = (screen: string, params: object): Destination => ({
  name: "DurAdez",
  params: { screen, params, initial: false, pop: true },
});

const fit = (screen: string) => (params: LinkParams) => fitScreen(screen, params);

const secondHome = (tabParams: object): Destination => ({
  name: "BottomTabsOne",
  params: { screen: "Home", params: tabParams },
});

/** What each path opens. ":name" is a param, and optional with a final "?". */
export const LINK_TABLE: Record<string, LinkTarget> = {
  "": "BottomTabsOne",
  home: "BottomTabs",
  hz: "BottomTabs",
  tabs: secondHome,
  "tabs/search": secondHome,
  "tabs/home/:appointmentId": (params) => secondHome({ screen: "HomeScreen", params }),
  appts: "Appointments",

  auth: "Auth",
  // This, the booking link and those of calls drop their query: it could link a health plan, turn the booking into a
  // reschedule, or start a call unasked.
  "user/completeUserInfo": () => ({ name: "CompleteUserProfile", params: {} }),
  "user/wallet": "WalletScreen",
  "user/referral": "Referral",
  "claims/:claim_id/:URL/:attachmentUrl": ({ claim_id }) => ({
    name: "ClaimDetails",
    params: claimDetailsParams(claim_id),
  }),

  "search/:id": "SearchScreen",
  "pakistan/:firstParam/:secondParam": "DoctorListing",
  "pakistan/:firstParam/:secondParam/:thirdParam": "DoctorListingTwo",
  "pakistan/:city/dr/:specialty/:name/:id": "DoctorDetail",
  "dr/:id": "DoctorDetailTwo",
  "pakistan/:city/h/:name/:id": "HospitalDetail",
  "pakistan/:city/h/:name/:id?/s/:speciality?": "HospitalDetailTwo",

  "appointment/:hospital_id/:docId": ({ hospital_id, docId }) => ({ name: "Booking", params: { hospital_id, docId } }),
  "appointmentDetail/:appointmentId": "AppointmentDetail",
  "f/appointment_feedback/:apptHash": "Feedback",
  "feedback/:appointmentId": "FeedbackTwo",

  "call/:name/:video_hash/:info/:imageUri": "CallScreen",
  "ongoing/vc": () => ({ name: "CallStack", params: { screen: "CallScreenActivity", params: {} } }),
  "vc/:appointmentId": ({ appointmentId }) => ({ name: "VideoConsultation", params: { appointmentId } }),
  select_speciality: "SelectSpeciality",

  "patient/medicalRecords/:filter?": "MedicalRecordListing",
  "labs/available": "AvaiableLabsList",
  "labs/:labId/tests": "TestListing",
  "payment/lab-booking-payment-receipt/:receiptId": ({ receiptId }) => ({ name: "PdfViewer", params: { receiptId } }),

  healthzone: "HealthZoneTopics",
  "health-zone/:specialityID/:slug/:ID": "Blogs",
  "vlog/:ID": "Vlogs",
  "category/:categoryId": "CategoryDetail",

  onboarding: fit("Onboarding"),
  dashboard: fit("Dashboard"),
  "brand-selection": fit("BrandSelection"),
  camera: fit("Camera"),
  "meal_detail_screen/:dishId": (params) => fitScreen("Nutrients", { ...params, dishId: Number(params.dishId) }),
  "nutrient-detail": fit("NutrientDetail"),
  "log-meal": fit("LogMeal"),
  meal_log: fit("MealListing"),
};

/** Path params that are shown or ignored, never put into a request, and so may hold any text. */
export const FREE_TEXT_PARAMS = new Set([
  "name",
  "city",
  "specialty",
  "slug",
  "info",
  "imageUri",
  "URL",
  "attachmentUrl",
]);

/** Params that screens or navigators take as records or functions. A link's query, being text, cannot give them. */
export const RECORD_PARAMS = new Set(
  "screen params destination state initial item doctor doc location bookingObj options user userData data appointment medicalRecordObject".split(
    " ",
  ),
);
