import { create } from "zustand";
import { useShallow } from "zustand/react/shallow";

import { onUserChange } from "../shared-core/auth/useAuthStore";
import type { DishIngredient, DishRecord, IngredientId } from "./model";
import { calculateNutritionFromIngredients } from "./totals";

interface Review {
  dishId: number | null;
  ingredients: DishIngredient[];
  selectedIngredientIds: IngredientId[];
}

interface Actions {
  /** Keeps an earlier selection for the same dish. */
  setLogMealContext: (dishId: number, ingredients: DishIngredient[]) => void;
  setSelectedIngredientIds: (ids: IngredientId[]) => void;
  /** The kept ingredients; none unless the review is of this dish. */
  getDisplayIngredients: (dishId: number | undefined) => DishIngredient[];
  getRemovedIngredientIds: (dishId: number) => IngredientId[];
  clearLogMealContext: () => void;
}

const NO_REVIEW: Review = { dishId: null, ingredients: [], selectedIngredientIds: [] };

function selectionFor(earlier: Review, dishId: number, ingredients: DishIngredient[]) {
  const ids = ingredients.map(({ id }) => id);
  if (earlier.dishId !== dishId || earlier.selectedIngredientIds.length === 0) return ids;
  const kept = earlier.selectedIngredientIds.filter((id) => ids.includes(id));
  return kept.length > 0 ? kept : ids.slice(0, 1);
}

function sift({ dishId, ingredients, selectedIngredientIds }: Review, wantedDishId: number | undefined, kept: boolean) {
  return dishId === wantedDishId ? ingredients.filter(({ id }) => selectedIngredientIds.includes(id) === kept) : [];
}

/** Which ingredients the user keeps, for one dish at a time, until it is logged. */
export const useLogMealStore = create<Review & Actions>((set, get) => ({
  ...NO_REVIEW,
  setLogMealContext: (dishId, ingredients) =>
    set((earlier) => ({ dishId, ingredients, selectedIngredientIds: selectionFor(earlier, dishId, ingredients) })),
  setSelectedIngredientIds: (selectedIngredientIds) => set({ selectedIngredientIds }),
  getDisplayIngredients: (dishId) => sift(get(), dishId, true),
  getRemovedIngredientIds: (dishId) => sift(get(), dishId, false).map(({ id }) => id),
  clearLogMealContext: () => set(NO_REVIEW),
}));

onUserChange(() => useLogMealStore.setState(NO_REVIEW));

/** A dish without the ingredients that the user has taken out. */
export function useReviewedDish(dish: DishRecord) {
  const kept = useLogMealStore(useShallow((review) => (dish.is_logged ? [] : review.getDisplayIngredients(dish.id))));

  return {
    ingredients: kept.length > 0 ? kept : (dish.dish_ingredients ?? []),
    totals: calculateNutritionFromIngredients(kept, dish),
  };
}
