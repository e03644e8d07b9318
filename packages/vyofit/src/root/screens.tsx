/*
 * Declares the stack's routes as two arrays of elements, which FitStack places inside its
 * navigator. Each route pairs a name with a dynamic import, so that declaring it does not load its
 * code. Three routes also derive an id from their params, so that the same name can be in the
 * stack more than once with different content.
 */
import { createStackNavigator } from "@react-navigation/stack";
import type { ComponentType } from "react";

import { lazyScreen } from "@foundation/screen/lazyScreen";

import type { FitParams, FitScreenProps } from "../shared-core/navigation/fitParams";

/**
 * FitStack takes its navigator from this object and `screen` takes its routes, so both are checked
 * against the same `FitParams`.
 */
export const Stack = createStackNavigator<FitParams, "RootStack">();

/** A route whose code loads when it is first opened. `getId` tells apart several of its kind in the stack. */
function screen<Name extends keyof FitParams>(
  name: Name,
  load: () => Promise<ComponentType<FitScreenProps<Name>>>,
  getId?: (route: { params: Readonly<FitParams[Name]> }) => string,
) {
  // `lazyScreen` runs once per route, while this module loads. Called during a render it would
  // make a new component type each time, and React would remount the screen and lose its state.
  // The key is there because the elements sit in arrays.
  return <Stack.Screen key={name} name={name} component={lazyScreen(load)} getId={getId} />;
}

/**
 * These come first among the navigator's children, yet the stack opens on Dashboard, which
 * FitStack names as its initial route.
 */
export const setupScreens = [
  screen("Onboarding", () => import("../profile-setup/Onboarding").then((file) => file.Onboarding)),
  screen("ProfileSetup", () => import("../profile-setup/ProfileSetupScreen").then((file) => file.ProfileSetupScreen)),
  screen("BrandSelection", () => import("../devices/brands/BrandSelection").then((file) => file.BrandSelection)),
];

/**
 * Dishes 4 and 7 get the ids "4" and "7" and can be stacked; without a dish the id is "undefined",
 * shared by all such openings. GoalDetail and LoseWeightSetup read their params directly, so they
 * must be opened with some.
 */
export const sharedScreens = [
  screen("Dashboard", () => import("../dashboard/Dashboard").then((file) => file.Dashboard)),
  screen("ConnectDevice", () => import("../devices/ConnectDevice").then((file) => file.ConnectDevice)),
  screen("Camera", () => import("../meals/camera/CameraScreen").then((file) => file.CameraScreen)),
  screen(
    "Nutrients",
    () => import("../meals/result/MealStatsScreen").then((file) => file.MealStatsScreen),
    ({ params }) => String(params?.dishId),
  ),
  screen("NutrientDetail", () => import("../metrics/NutrientDetail").then((file) => file.NutrientDetail)),
  screen("LogMeal", () => import("../meals/LogMeal").then((file) => file.LogMeal)),
  screen("MealListing", () => import("../metrics/MealListing").then((file) => file.MealListing)),
  screen("BrandIntegrationWebView", () =>
    import("../devices/web/BrandIntegrationWebView").then((file) => file.BrandIntegrationWebView),
  ),
  screen("ManageWearables", () => import("../devices/paired/ManageWearables").then((file) => file.ManageWearables)),
  screen("ManageGoals", () => import("../goals/list/ManageGoals").then((file) => file.ManageGoals)),
  screen(
    "GoalDetail",
    () => import("../goals/detail/GoalDetail").then((file) => file.GoalDetail),
    ({ params }) => params.goalId,
  ),
  screen(
    "LoseWeightSetup",
    () => import("../goals/lose-weight/LoseWeightSetup").then((file) => file.LoseWeightSetup),
    ({ params }) => params.mode,
  ),
  screen("DeepLink", () => import("../devices/DeeplinkScreen").then((file) => file.DeeplinkScreen)),
  screen("RuviChat", () => import("../coach/chat/RuviChat").then((file) => file.RuviChat)),
];
