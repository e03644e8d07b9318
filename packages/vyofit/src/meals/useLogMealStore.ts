import { create } from "zustand";
import { useShallow } from "zustand/react/shallow";

import { onUserChange } from "../shared-core/auth/useAuthStore";
import type { DishIngredient, DishRecord, IngredientId } from "./model";
import { calculateNutritionFromIngredients } from "./totals";

interface Review {
  dishId: number;
  ingredients: DishIngredient[];
  selectedIngredientIds: IngredientId[];
}

interface Reviews {
  /** One for each dish. The one that was opened last stands last. */
  reviews: Review[];
}

interface Actions {
  /** Keeps an earlier selection for the same dish. */
  setLogMealContext: (dishId: number, ingredients: DishIngredient[]) => void;
  setSelectedIngredientIds: (dishId: number | undefined, ids: IngredientId[]) => void;
  /** The kept ingredients; none unless the dish has been reviewed. */
  getDisplayIngredients: (dishId: number | undefined) => DishIngredient[];
  getRemovedIngredientIds: (dishId: number) => IngredientId[];
  clearLogMealContext: (dishId: number | undefined) => void;
}

const NO_REVIEWS: Reviews = { reviews: [] };

export const reviewOf = ({ reviews }: Reviews, dishId: number | undefined) =>
  reviews.find((review) => review.dishId === dishId);

const reviewsBut = ({ reviews }: Reviews, dishId: number | undefined) =>
  reviews.filter((review) => review.dishId !== dishId);

function selectionFor(earlier: Review | undefined, ingredients: DishIngredient[]) {
  const ids = ingredients.map(({ id }) => id);
  if (!earlier?.selectedIngredientIds.length) return ids;
  const kept = earlier.selectedIngredientIds.filter((id) => ids.includes(id));
  return kept.length > 0 ? kept : ids.slice(0, 1);
}

const sift = (review: Review | undefined, kept: boolean) =>
  review?.ingredients.filter(({ id }) => review.selectedIngredientIds.includes(id) === kept) ?? [];

/** Which ingredients the user keeps of each dish, until it is logged. */
export const useLogMealStore = create<Reviews & Actions>((set, get) => ({
  ...NO_REVIEWS,
  setLogMealContext: (dishId, ingredients) =>
    set((earlier) => {
      const selectedIngredientIds = selectionFor(reviewOf(earlier, dishId), ingredients);
      return { reviews: [...reviewsBut(earlier, dishId), { dishId, ingredients, selectedIngredientIds }] };
    }),
  setSelectedIngredientIds: (dishId, selectedIngredientIds) =>
    set(({ reviews }) => ({
      reviews: reviews.map((review) => (review.dishId === dishId ? { ...review, selectedIngredientIds } : review)),
    })),
  getDisplayIngredients: (dishId) => sift(reviewOf(get(), dishId), true),
  getRemovedIngredientIds: (dishId) => sift(reviewOf(get(), dishId), false).map(({ id }) => id),
  clearLogMealContext: (dishId) => set((earlier) => ({ reviews: reviewsBut(earlier, dishId) })),
}));

onUserChange(() => useLogMealStore.setState(NO_REVIEWS));

/** A dish without the ingredients that the user has taken out. */
export function useReviewedDish(dish: DishRecord) {
  const kept = useLogMealStore(useShallow((review) => (dish.is_logged ? [] : review.getDisplayIngredients(dish.id))));

  const all = dish.dish_ingredients ?? [];
  const ingredients = kept.length > 0 ? kept : all;

  return {
    ingredients,
    totals: calculateNutritionFromIngredients(kept, dish),
    /** None once something has been taken out: they are known for the whole dish only. */
    nutrients: ingredients.length === all.length ? dish.nutrients : undefined,
  };
}
