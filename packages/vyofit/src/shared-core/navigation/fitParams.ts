import { useNavigation } from "@react-navigation/native";
import type { StackNavigationProp, StackScreenProps } from "@react-navigation/stack";

import type { DishRecord } from "../../meals/model";

export type FitParams = {
  Onboarding: undefined;
  ProfileSetup: undefined;
  BrandSelection:
    | { title?: string; showAddRemoveIcon?: boolean; isHealthCardMode?: boolean; isMetricMode?: boolean; type?: string }
    | undefined;
  Dashboard: undefined;
  ConnectDevice: undefined;
  Camera: undefined;
  Nutrients: { dishId?: number | string } | undefined;
  NutrientDetail: { title?: string; type?: string; selectedDate?: string; mealInfo?: DishRecord } | undefined;
  LogMeal: undefined;
  MealListing: { sourceOfAction?: string } | undefined;
  BrandIntegrationWebView: { url: string; title?: string; brandName?: string };
  ManageWearables: undefined;
  ManageGoals: undefined;
  GoalDetail: { goalId: "lose" | "fitter" | "sleep" | "eat" };
  LoseWeightSetup: { mode: "add" | "edit" };
  DeepLink: { url?: string; path?: string };
  RuviChat: undefined;
};

export type FitScreenProps<Name extends keyof FitParams> = StackScreenProps<FitParams, Name>;

export const useFitNavigation = () => useNavigation<StackNavigationProp<FitParams>>();
