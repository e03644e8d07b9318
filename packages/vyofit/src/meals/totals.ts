/*
 * Adds up the energy and macros of a dish and gives each macro's percentage of their combined
 * weight.
 */
import { leadingNumber } from "../shared-core/format/numbers";
import type { DishIngredient, DishRecord, Figures } from "./model";

export type NutritionTotals = ReturnType<typeof calculateNutritionFromIngredients>;

/** The sums over the ingredients, or the dish's own figures when there are none. */
export function calculateNutritionFromIngredients(ingredients: DishIngredient[], dish: DishRecord) {
  const isSummed = ingredients.length > 0;
  // Taking the dish as its own single part lets the same sums serve both cases.
  const parts: Figures[] = isSummed ? ingredients : [dish];
  const total = (figure: keyof Figures) => parts.reduce((sum, part) => sum + leadingNumber(part[figure]), 0);
  const grams = { fat: total("fat"), carbs: total("carbs"), protein: total("protein") };
  const weight = grams.fat + grams.carbs + grams.protein;

  function shareOf(macro: keyof typeof grams) {
    if (!isSummed) return Number(dish[`${macro}_percentage`]) || 0;
    // With 10 g fat, 50 g carbs and 20 g protein the weight is 80, which gives 13, 63 and 25. Each
    // is rounded alone, so they can add up to 101.
    return weight > 0 ? Math.round((100 * grams[macro]) / weight) : 0;
  }

  return {
    kcal: total("kcal"),
    ...grams,
    shares: { fat: shareOf("fat"), carbs: shareOf("carbs"), protein: shareOf("protein") },
  };
}
