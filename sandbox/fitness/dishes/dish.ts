/*
 * Describes a meal by its place on the menu and the ingredients taken out, and works out the rest
 * when it is asked for. ingredientsOf applies the removals, nutritionOf adds up what remains over
 * one or more dishes, and dishRecord puts both into the form that the app receives. No totals are
 * stored, so a change to a dish shows in the next answer without any updating. mealsOn picks a
 * member's logged dishes for the dashboard's sums.
 */
import dayjs from "dayjs";

import type { DishRecord } from "@vyofit/meals/model";
import { calculateNutritionFromIngredients } from "@vyofit/meals/totals";
import { capitalizeFirst } from "@vyofit/shared-core/format/texts";

import { DATE } from "../../core/time";
import { pick } from "../../directory/pick";
import { type StoredFile, fileUrl } from "../../files/storedFiles";
import type { World } from "../../world";
import type { Member } from "../member";
import { MENU } from "./menu";

export interface Dish {
  id: number;
  memberId: number;
  /** Its place on the menu. */
  recipe: number;
  /**
   * Without a photo, the record shows the menu's own picture.
   */
  photo?: StoredFile;
  /**
   * Holds ingredient ids as ingredientsOf numbers them, not positions: taking out the second
   * ingredient of dish 4 stores 41.
   */
  removed: number[];
  /**
   * Absent on a dish that is not logged, which mealsOn leaves out, so it does not count towards
   * any day.
   */
  logged?: { type: string; at: number };
}

/**
 * The order matters: a day with two meals takes the first two, breakfast and lunch.
 */
const SEEDED_MEALS = [
  { type: "BREAKFAST", hour: 8, recipes: [1] },
  { type: "LUNCH", hour: 13, recipes: [2, 0, 3] },
  { type: "DINNER", hour: 20, recipes: [3, 2, 0] },
] as const;

/** Thirty days of meals: two today, none two days ago, and three on every other day. */
export function seedDishes(memberId: number): Dish[] {
  // The index is the number of days ago, so the gap falls on the day before yesterday. The list
  // makes 2 + 3 + 0 + 27 * 3 = 86 dishes, with today's first.
  const counts = [2, 3, 0, ...Array.from({ length: 27 }, () => 3)];
  return counts
    .flatMap((count, daysAgo) =>
      SEEDED_MEALS.slice(0, count).map(({ type, hour, recipes }) => {
        // Can lie in the future: when seeding runs at 9:00, today's lunch would be at 13:20. The
        // minimum below then moves it back to the moment of seeding.
        const at = dayjs().subtract(daysAgo, "day").hour(hour).minute(20).second(0).valueOf();
        return {
          memberId,
          recipe: pick(recipes, daysAgo),
          removed: [],
          logged: { type, at: Math.min(at, Date.now()) },
        };
      }),
    )
    .map((dish, index) => ({ id: index + 1, ...dish }));
}

/**
 * Ids are given before the filter, so removing one ingredient does not renumber the others. Ten
 * ids are set aside for each dish, and an eleventh ingredient would take the first id of the next.
 * Energy counts 4 kcal for a gram of carbs or protein and 9 for fat: 30, 10 and 5 g make 160 + 45
 * = 205.
 */
export const ingredientsOf = ({ id, recipe, removed }: Dish) =>
  pick(MENU, recipe)
    .ingredients.map(([name, carbs, protein, fat], index) => ({
      id: 10 * id + index,
      name,
      carbs,
      protein,
      fat,
      kcal: 4 * (carbs + protein) + 9 * fat,
    }))
    .filter((ingredient) => !removed.includes(ingredient.id));

export function nutritionOf(dishes: Dish[]) {
  const { shares, ...figures } = calculateNutritionFromIngredients(dishes.flatMap(ingredientsOf), {});
  const { kcal, carbs, protein, fat } = figures;
  // Estimates, not menu data: each is a fixed share of a total, so 50 g of carbs count as 4.5 g of
  // fibre. toFixed gives text, hence the conversion back to a number.
  const nutrients = (
    [
      ["Macronutrients", "Dietary fibre", carbs * 0.09, "g"],
      ["Macronutrients", "Sugars", carbs * 0.12, "g"],
      ["Macronutrients", "Saturated fat", fat * 0.3, "g"],
      ["Vitamins", "Vitamin B12", protein * 0.03, "mcg"],
      ["Vitamins", "Vitamin C", carbs * 0.25, "mg"],
      ["Minerals", "Iron", protein * 0.11, "mg"],
      ["Minerals", "Sodium", kcal * 1.2, "mg"],
    ] as const
  ).map(([category, name, amount, unit], id) => ({ id, category, name, value: Number(amount.toFixed(1)), unit }));
  // With no dishes the list is left empty, where it would otherwise show seven rows of zeros.
  return { figures, shares, nutrients: dishes.length > 0 ? nutrients : [] };
}

/** The fitness API tells the time of the machine it runs on, which is also the simulated phone's. */
const dayAndTime = (at: number) => ({ date: dayjs(at).format(DATE), time: dayjs(at).format("HH:mm:ss") });

export function dishRecord(dish: Dish, origin: string): DishRecord {
  const { id, recipe, photo, logged } = dish;
  const { title, description } = pick(MENU, recipe);
  // A list of one dish goes through the same sums as a whole day, so the two cannot disagree.
  const { figures, shares, nutrients } = nutritionOf([dish]);
  // A dish that is not logged gets no type, date or time at all, because spreading undefined adds
  // nothing.
  return {
    id,
    title: capitalizeFirst(title),
    description,
    caption: `I had ${title}: ${figures.kcal} kcal, counted with Fit by Heliva.`,
    image: photo ? fileUrl(origin, photo) : `${origin}/media/meals/${recipe % MENU.length}.svg`,
    is_logged: logged !== undefined,
    ...(logged && { type: logged.type, ...dayAndTime(logged.at) }),
    ...figures,
    carbs_percentage: shares.carbs,
    protein_percentage: shares.protein,
    fat_percentage: shares.fat,
    nutrients,
    dish_ingredients: ingredientsOf(dish),
  };
}

/** A member's meals on these days, newest first. */
export const mealsOn = ({ fitness }: World, member: Member, dates: string[]) =>
  fitness.dishes
    .filter(({ memberId, logged }) => memberId === member.id && logged && dates.includes(dayAndTime(logged.at).date))
    .toSorted((a, b) => (b.logged?.at ?? 0) - (a.logged?.at ?? 0) || b.id - a.id);
