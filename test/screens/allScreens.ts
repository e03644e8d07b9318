/*
 * Joins the screen cases of the separate features into one flat list. Each feature keeps its cases
 * in its own file, and this one adds none. The lists are joined once, when the module loads, so a
 * case must be in its feature's list by then.
 */
import { accountScreens } from "./account";
import { appointmentsScreens } from "./appointments";
import { authScreens } from "./auth";
import { checkoutScreens } from "./checkout";
import { claimsScreens } from "./claims";
import { doctorListingScreens } from "./doctorListing";
import { doctorProfileScreens } from "./doctorProfile";
import { familyProfilesScreens } from "./familyProfiles";
import { favoriteDoctorsScreens } from "./favoriteDoctors";
import { feedbackScreens } from "./feedback";
import { fitDashboardScreens } from "./fitDashboard";
import { fitnessScreens } from "./fitness";
import { fitnessGoalsScreens } from "./fitnessGoals";
import { healthZoneScreens } from "./healthZone";
import { homeScreens } from "./home";
import { hospitalProfileScreens } from "./hospitalProfile";
import { instantCallScreens } from "./instantCall";
import { insuredHomeScreens } from "./insuredHome";
import { labScreens } from "./labs";
import { medicalRecordsScreens } from "./medicalRecords";
import { pharmacyScreens } from "./pharmacy";
import type { ScreenCase } from "./screenCase";
import { searchScreens } from "./search";
import { shellScreens } from "./shell";
import { slotsScreens } from "./slots";
import { videoConsultationScreens } from "./videoConsultation";
import { walletScreens } from "./wallet";
import { wearableScreens } from "./wearables";

/**
 * A new feature needs both an import above and a line here; a list that is imported but not spread
 * adds no cases. The order of the lines is the order of the cases, and a list spread twice would
 * have its cases twice. The case objects are shared with the feature's list, not copied.
 */
export const ALL_SCREENS: ScreenCase[] = [
  // One feature to a line.
  ...appointmentsScreens,
  ...accountScreens,
  ...authScreens,
  ...checkoutScreens,
  ...doctorListingScreens,
  ...doctorProfileScreens,
  ...familyProfilesScreens,
  ...favoriteDoctorsScreens,
  ...feedbackScreens,
  ...hospitalProfileScreens,
  ...fitnessScreens,
  ...wearableScreens,
  ...fitDashboardScreens,
  ...fitnessGoalsScreens,
  ...homeScreens,
  ...instantCallScreens,
  ...insuredHomeScreens,
  ...pharmacyScreens,
  ...labScreens,
  ...searchScreens,
  ...shellScreens,
  ...slotsScreens,
  ...videoConsultationScreens,
  ...claimsScreens,
  ...medicalRecordsScreens,
  ...healthZoneScreens,
  ...walletScreens,
];
