import { useAction } from "@foundation/loading/useAction";
import { useLoad } from "@foundation/loading/useLoad";
import { useStayWhile } from "@foundation/screen/useStayWhile";

import { logClick } from "../../shared-core/analytics";
import { toastFailure } from "../../shared-core/toasts/toastManager";
import { fetchDish, logOrUpdateMeal } from "../dishRequests";
import { type DishRecord, mealLabelToApiType } from "../model";
import { useLogMealStore, useReviewedDish } from "../useLogMealStore";

const NO_DISH: DishRecord = {};

const toastLoadFailure = toastFailure({ fallback: "Failed to load dish" });

/** A dish as the user has reviewed it, and the request that logs it as a meal. */
export function useDish(id: number | undefined, onLogged: () => void) {
  const load = useLoad(() => fetchDish(id), [id], { enabled: id !== undefined, onError: toastLoadFailure });
  const dish = load.data ?? NO_DISH;
  const { ingredients, removedIds, totals } = useReviewedDish(dish);

  async function logMeal(dish_id: number, mealLabel: string) {
    const type = mealLabelToApiType(mealLabel);
    logClick("button", `Log Meal (${type})`, "Meal Scan Results");
    await logOrUpdateMeal({ dish_id, type, removed_ingredients: removedIds });

    return fetchDish(dish_id).catch((failure: unknown): DishRecord => {
      toastLoadFailure(failure);
      // It is logged all the same, and must not be offered for logging again.
      const { shares, ...figures } = totals;
      const percentages = {
        fat_percentage: shares.fat,
        carbs_percentage: shares.carbs,
        protein_percentage: shares.protein,
      };
      return { ...dish, ...figures, ...percentages, type, is_logged: true, dish_ingredients: ingredients };
    });
  }

  const logging = useAction(logMeal, {
    onSuccess(logged) {
      load.update(() => logged);
      useLogMealStore.getState().clearLogMealContext();
      onLogged();
    },
    onError: toastFailure({ fallback: "Failed to log meal" }),
  });
  useStayWhile(logging.busy);

  return {
    dish,
    ingredients,
    totals,
    isBusy: load.loading || logging.busy,
    hasFailed: !load.loading && Boolean(load.error),
    reload: load.reload,
    logAs: (mealLabel: string) => dish.id && logging.run(dish.id, mealLabel),
  };
}
