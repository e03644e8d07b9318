import { useNavigation } from "@react-navigation/native";
import type { StackNavigationProp, StackScreenProps } from "@react-navigation/stack";

import type { DishRecord } from "../../meals/model";

type BrandSelectionParams = {
  title?: string;
  isHealthCardMode?: boolean;
  isMetricMode?: boolean;
  /** Where the screen was opened from, for analytics. */
  type?: string;
  /** A link may carry these two. The rows come from the server all the same. */
  showAddRemoveIcon?: boolean;
  listData?: unknown;
};

type BrandIntegrationParams = { url: string; title?: string; brandName?: string };

/** With `mealInfo` it shows that dish; otherwise the card named by `type`, from the ISO time `selectedDate`. */
type NutrientDetailParams = { title?: string; type?: string; selectedDate?: string; mealInfo?: DishRecord };

export type FitParams = {
  Onboarding: undefined;
  ProfileSetup: undefined;
  BrandSelection: BrandSelectionParams | undefined;
  Dashboard: undefined;
  ConnectDevice: undefined;
  Camera: undefined;
  Nutrients: { dishId?: number | string } | undefined;
  NutrientDetail: NutrientDetailParams | undefined;
  LogMeal: undefined;
  MealListing: { sourceOfAction?: string } | undefined;
  BrandIntegrationWebView: BrandIntegrationParams;
  ManageWearables: undefined;
  ManageGoals: undefined;
  GoalDetail: { goalId: "lose" | "fitter" | "sleep" | "eat" };
  LoseWeightSetup: { mode: "add" | "edit" };
  DeepLink: { url?: string; path?: string };
  RuviChat: undefined;
};

export type FitScreenProps<Name extends keyof FitParams> = StackScreenProps<FitParams, Name>;

export const useFitNavigation = () => useNavigation<StackNavigationProp<FitParams>>();
