import { create } from "zustand";

import { useAuthStore } from "../shared-core/auth/useAuthStore";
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
  clearLogMealContext: () => void;
}

const NO_REVIEW: Review = { dishId: null, ingredients: [], selectedIngredientIds: [] };

function selectionFor(earlier: Review, dishId: number, ingredients: DishIngredient[]) {
  const ids = ingredients.map(({ id }) => id);
  if (earlier.dishId !== dishId || earlier.selectedIngredientIds.length === 0) return ids;
  const kept = earlier.selectedIngredientIds.filter((id) => ids.includes(id));
  return kept.length > 0 ? kept : ids.slice(0, 1);
}

/** Which ingredients the user keeps, for one dish at a time, until it is logged. */
export const useLogMealStore = create<Review & Actions>((set) => ({
  ...NO_REVIEW,
  setLogMealContext: (dishId, ingredients) =>
    set((earlier) => ({ dishId, ingredients, selectedIngredientIds: selectionFor(earlier, dishId, ingredients) })),
  setSelectedIngredientIds: (selectedIngredientIds) => set({ selectedIngredientIds }),
  clearLogMealContext: () => set(NO_REVIEW),
}));

useAuthStore.subscribe(({ accessToken }, earlier) => {
  if (accessToken !== earlier.accessToken) useLogMealStore.setState(NO_REVIEW);
});

/** A dish without the ingredients that the user has taken out. */
export function useReviewedDish(dish: DishRecord) {
  const { dishId, ingredients, selectedIngredientIds } = useLogMealStore();
  const reviewed = dishId === dish.id && !dish.is_logged ? ingredients : [];
  const isKept = ({ id }: DishIngredient) => selectedIngredientIds.includes(id);
  const kept = reviewed.filter(isKept);

  return {
    ingredients: kept.length > 0 ? kept : (dish.dish_ingredients ?? []),
    removedIds: reviewed.filter((ingredient) => !isKept(ingredient)).map(({ id }) => id),
    totals: calculateNutritionFromIngredients(kept, dish),
  };
}
