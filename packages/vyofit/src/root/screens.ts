import { NotAvailableYet } from "./NotAvailableYet";

/** Each screen's code loads when it is first opened. */
export const screens = {
  Onboarding: NotAvailableYet,
  ProfileSetup: NotAvailableYet,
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
