import type { Macro } from "../../charts/macros";
import { leadingNumber } from "../../shared-core/format/numbers";
import type { DishRecord } from "../model";

/** A meal as the share card shows it. */
export interface ShareableMeal {
  title: string;
  imageUri: string | undefined;
  kcal: number;
  /** Goes to the other app along with the picture. */
  caption: string;
  macros: Record<Macro, { grams: number; percentage: number }>;
}

/** A dish record may come without its photo, so it is told by what it cannot have. */
export const isApiMealResponse = (meal: ShareableMeal | DishRecord): meal is DishRecord => !("imageUri" in meal);

export function mapApiMealToShareable(dish: DishRecord): ShareableMeal {
  const figuresOf = (macro: Macro) => ({
    grams: leadingNumber(dish[macro]),
    percentage: leadingNumber(dish[`${macro}_percentage`]),
  });
  return {
    title: dish.title ?? "",
    imageUri: dish.image,
    kcal: leadingNumber(dish.kcal),
    caption: dish.caption ?? "",
    macros: { fat: figuresOf("fat"), carbs: figuresOf("carbs"), protein: figuresOf("protein") },
  };
}
