import { lazyScreen } from "@foundation/screen/lazyScreen";

/** Each screen's code loads when it is first opened. */
export const screens = {
  Onboarding: lazyScreen(() => import("../profile-setup/Onboarding").then((file) => file.Onboarding)),
  ProfileSetup: lazyScreen(() => import("../profile-setup/ProfileSetupScreen").then((file) => file.ProfileSetupScreen)),
  Dashboard: lazyScreen(() => import("../dashboard/Dashboard").then((file) => file.Dashboard)),
  Camera: lazyScreen(() => import("../meals/camera/CameraScreen").then((file) => file.CameraScreen)),
  Nutrients: lazyScreen(() => import("../meals/result/MealStatsScreen").then((file) => file.MealStatsScreen)),
  NutrientDetail: lazyScreen(() => import("../metrics/NutrientDetail").then((file) => file.NutrientDetail)),
  LogMeal: lazyScreen(() => import("../meals/LogMeal").then((file) => file.LogMeal)),
  MealListing: lazyScreen(() => import("../metrics/MealListing").then((file) => file.MealListing)),
  ManageGoals: lazyScreen(() => import("../goals/list/ManageGoals").then((file) => file.ManageGoals)),
  GoalDetail: lazyScreen(() => import("../goals/detail/GoalDetail").then((file) => file.GoalDetail)),
  LoseWeightSetup: lazyScreen(() =>
    import("../goals/lose-weight/LoseWeightSetup").then((file) => file.LoseWeightSetup),
  ),
  RuviChat: lazyScreen(() => import("../coach/chat/RuviChat").then((file) => file.RuviChat)),
  BrandSelection: lazyScreen(() => import("../devices/brands/BrandSelection").then((file) => file.BrandSelection)),
  ConnectDevice: lazyScreen(() => import("../devices/ConnectDevice").then((file) => file.ConnectDevice)),
  BrandIntegrationWebView: lazyScreen(() =>
    import("../devices/web/BrandIntegrationWebView").then((file) => file.BrandIntegrationWebView),
  ),
  ManageWearables: lazyScreen(() => import("../devices/paired/ManageWearables").then((file) => file.ManageWearables)),
  DeepLink: lazyScreen(() => import("../devices/DeeplinkScreen").then((file) => file.DeeplinkScreen)),
};
