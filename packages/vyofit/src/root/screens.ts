import { lazyScreen } from "@foundation/screen/lazyScreen";

import { NotAvailableYet } from "./NotAvailableYet";

/** Each screen's code loads when it is first opened. */
export const screens = {
  Onboarding: lazyScreen(() => import("../profile-setup/Onboarding").then((file) => file.Onboarding)),
  ProfileSetup: lazyScreen(() => import("../profile-setup/ProfileSetupScreen").then((file) => file.ProfileSetupScreen)),
  Dashboard: NotAvailableYet,
  ManageGoals: NotAvailableYet,
  GoalDetail: NotAvailableYet,
  LoseWeightSetup: NotAvailableYet,
  RuviChat: NotAvailableYet,
};

/** A name leaves this list when its screen is built. */
export const LATER_ROUTES = [
  "BrandSelection",
  "ConnectDevice",
  "Camera",
  "Nutrients",
  "NutrientDetail",
  "LogMeal",
  "MealListing",
  "BrandIntegrationWebView",
  "ManageWearables",
  "DeepLink",
] as const;
