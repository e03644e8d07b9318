import type { ServerNumber } from "../shared-core/format/numbers";

/** Kilocalories, and each macro's grams. */
export interface Figures {
  kcal?: ServerNumber;
  fat?: ServerNumber;
  carbs?: ServerNumber;
  protein?: ServerNumber;
}

export interface NutrientEntry {
  id: number | string;
  name: string;
  value?: ServerNumber;
  unit?: string;
  category?: string;
}

export type IngredientId = number | string;

export interface DishIngredient extends Figures {
  id: IngredientId;
  name: string;
}

export interface DishRecord extends Figures {
  id?: number;
  title?: string;
  description?: string;
  image?: string;
  /** Goes with the picture of a shared meal. */
  caption?: string;
  is_logged?: boolean;
  /** The kind of meal it was logged as. */
  type?: string;
  /** When it was logged, in the phone's local time. */
  date?: string;
  time?: string;
  fat_percentage?: ServerNumber;
  carbs_percentage?: ServerNumber;
  protein_percentage?: ServerNumber;
  nutrients?: NutrientEntry[];
  dish_ingredients?: DishIngredient[];
}

export interface DishScanResult {
  status?: boolean;
  message?: string;
  data?: { user_dish_id?: number };
}

/** Each kind of meal by its label, in the order in which they are offered. */
export const MEAL_TYPES = [
  { label: "Breakfast", type: "BREAKFAST" },
  { label: "Lunch", type: "LUNCH" },
  { label: "Dinner", type: "DINNER" },
  { label: "Snack", type: "SNACK" },
] as const;

export const mealLabelToApiType = (label: string) => MEAL_TYPES.find((meal) => meal.label === label)?.type ?? "LUNCH";

export interface MealLogPayload {
  dish_id: number;
  type: ReturnType<typeof mealLabelToApiType>;
  removed_ingredients: IngredientId[];
}

/** Links and lists give the id as text too. */
export const toDishId = (id: ServerNumber) => Number.parseInt(String(id), 10) || undefined;
