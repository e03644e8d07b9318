/*
 * Sends the reviewed dish to be logged, then reloads it so that the caller gets the stored record.
 * The ids of removed ingredients are read from the shared log-meal store when the user presses,
 * and that store's context is cleared after success, so a failed request leaves it in place for
 * another try.
 */
import { useBlockingAction } from "@foundation/screen/useBlockingAction";

import { logClick } from "../../shared-core/analytics";
import { extractErrorMessage } from "../../shared-core/api/replies";
import { showErrorToast } from "../../shared-core/toasts/toastManager";
import { fetchDish, logOrUpdateMeal } from "../dishRequests";
import { type DishRecord, mealLabelToApiType } from "../model";
import { toastDishFailure } from "../useDish";
import { useLogMealStore, useReviewedDish } from "../useLogMealStore";

/** Logs a dish as the user has reviewed it, and hands over the logged dish. */
export function useMealLogging(dish: DishRecord, onLogged: (logged: DishRecord) => void) {
  const { ingredients, totals, nutrients } = useReviewedDish(dish);

  /** Stands in when the reload fails: the dish is logged all the same, and must not be offered for logging again. */
  function asLogged(type: string): DishRecord {
    const { shares, ...figures } = totals;
    const percentages = {
      fat_percentage: shares.fat,
      carbs_percentage: shares.carbs,
      protein_percentage: shares.protein,
    };
    // The order of the spreads matters: reviewed figures overwrite those of `dish`, and the fields
    // after them have the last word.
    return { ...dish, ...figures, ...percentages, type, is_logged: true, nutrients, dish_ingredients: ingredients };
  }

  async function logMeal(dish_id: number, mealLabel: string) {
    const type = mealLabelToApiType(mealLabel);
    logClick("button", `Log Meal (${type})`, "Meal Scan Results");
    const removed_ingredients = useLogMealStore.getState().getRemovedIngredientIds(dish_id);
    await logOrUpdateMeal({ dish_id, type, removed_ingredients });

    // The catch hangs on the reload alone. A rejected `logOrUpdateMeal` skips it and goes to
    // `onError`, with nothing cleared.
    return fetchDish(dish_id).catch((failure: unknown) => {
      toastDishFailure(failure);
      return asLogged(type);
    });
  }

  const { run, busy: isLogging } = useBlockingAction(logMeal, {
    onSuccess(logged) {
      useLogMealStore.getState().clearLogMealContext(dish.id);
      onLogged(logged);
    },
    onError: (failure) => showErrorToast(extractErrorMessage(failure, "Failed to log meal")),
  });

  // Without an id, or with an id of 0, the press does nothing.
  return { isLogging, handleLogMealPressed: (mealLabel: string) => dish.id && run(dish.id, mealLabel) };
}
