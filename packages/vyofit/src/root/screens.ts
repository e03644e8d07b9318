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
  BrandSelection: lazyScreen(() => import("../devices/brands/BrandSelection").then((file) => file.BrandSelection)),
  ConnectDevice: lazyScreen(() => import("../devices/ConnectDevice").then((file) => file.ConnectDevice)),
  BrandIntegrationWebView: lazyScreen(() =>
    import("../devices/web/BrandIntegrationWebView").then((file) => file.BrandIntegrationWebView),
  ),
  ManageWearables: lazyScreen(() => import("../devices/paired/ManageWearables").then((file) => file.ManageWearables)),
  DeepLink: lazyScreen(() => import("../devices/DeeplinkScreen").then((file) => file.DeeplinkScreen)),
};

/** A name leaves this list when its screen is built. */
export const LATER_ROUTES = ["Camera", "Nutrients", "NutrientDetail", "LogMeal", "MealListing"] as const;
