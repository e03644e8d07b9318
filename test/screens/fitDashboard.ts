/*
 * Opens screens nested inside the one route DurAdez. The route is the same throughout, so the
 * variant tells the cases apart and the params name the nested screen. One helper builds the
 * common part, a second narrows it to the nutrient detail cards, and each row adds what it expects
 * to see.
 */
import type { NavigatorScreenParams } from "@react-navigation/native";

import type { FitParams } from "@vyofit/shared-core/navigation/fitParams";

import type { ScreenCase } from "./screenCase";

/**
 * `opening` is passed on to the nested navigator. In React Navigation `initial: false` keeps that
 * navigator's first screen beneath the opened one; the Dashboard rows leave it out.
 */
const inFit = (variant: string, opening: NavigatorScreenParams<FitParams>) =>
  ({ route: "DurAdez", variant, as: "regular", params: () => opening }) as const;

/**
 * card("Activity", "activity") gives the variant "NutrientDetail, activity" and the nested params
 * title "Activity" and type "activity".
 */
const card = (title: string, type: string) =>
  inFit(`NutrientDetail, ${type}`, { screen: "NutrientDetail", params: { title, type }, initial: false });

/**
 * Keys after the spread win, which is how the second row swaps the regular account for "password".
 */
export const fitDashboardScreens: ScreenCase[] = [
  { ...inFit("Dashboard", { screen: "Dashboard" }), shows: "2 meals logged", loads: ["vyofit/v1/home"] },
  { ...inFit("Dashboard without a wearable", { screen: "Dashboard" }), as: "password", shows: "Connect your wearable" },
  { ...card("Nutrition", "nutritions"), shows: "Total Calories Consumed", loads: ["health-cards/"] },
  { ...card("Activity", "activity"), shows: "Steps throughout the time" },
  { ...card("Sleep Insights", "sleep-insights"), shows: "Sleep Quality Breakdown" },
  {
    ...inFit("MealListing", { screen: "MealListing", initial: false }),
    shows: "View Details",
    loads: ["health-cards/"],
  },
  {
    ...inFit("Nutrients", { screen: "Nutrients", params: { dishId: 1 }, initial: false }),
    shows: "Detected Ingredients",
    loads: ["v1/dish"],
  },
  { ...inFit("Camera", { screen: "Camera", initial: false }), shows: "Close camera", byLabel: true },
  { ...inFit("LogMeal", { screen: "LogMeal", initial: false }), shows: "Review Ingredients" },
];
