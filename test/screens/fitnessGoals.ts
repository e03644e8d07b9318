/*
 * Opens the set-up, goal and chat screens nested in DurAdez. A small builder turns each row's
 * arguments into a case, with the nested screen's name as its variant. The coverage test in
 * mount.test.ts reads `screen` from these params, so that name has to match the navigator's key.
 */
import type { NavigatorScreenParams } from "@react-navigation/native";

import type { FitParams } from "@vyofit/shared-core/navigation/fitParams";

import type { ScreenCase } from "./screenCase";

/**
 * Wraps the params in a function, as ScreenCase requires. Leaving out `loads` leaves it undefined,
 * as in the Onboarding row.
 */
const row = (
  variant: string,
  params: NavigatorScreenParams<FitParams>,
  shows: string,
  loads?: string[],
): ScreenCase => ({ route: "DurAdez", variant, as: "regular", params: () => params, shows, loads });

export const fitnessGoalsScreens: ScreenCase[] = [
  row("Onboarding", { screen: "Onboarding", initial: false }, "Let’s Get Started"),
  row("ProfileSetup", { screen: "ProfileSetup", initial: false }, "What's your name?", ["onboarding-questions"]),
  row("ManageGoals", { screen: "ManageGoals", initial: false }, "Active goals", ["/goals"]),
  row("GoalDetail", { screen: "GoalDetail", params: { goalId: "fitter" }, initial: false }, "Steps vs target", [
    "/goals/2",
  ]),
  row("LoseWeightSetup", { screen: "LoseWeightSetup", params: { mode: "edit" }, initial: false }, "By When?", [
    "/goals/1",
  ]),
  row("RuviChat", { screen: "RuviChat", initial: false }, "Just ask me anything!", ["/history", "initial-questions"]),
];
