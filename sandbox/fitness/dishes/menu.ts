/**
 * Fixed data: the dishes a scan can come back with, each made of a text and its ingredients. An
 * ingredient is read by position, so the order of carbs, protein and fat has to be kept; swapping
 * two of the numbers would still compile.
 */
type Ingredient = [name: string, carbs: number, protein: number, fat: number];

/**
 * The list below is typed as one recipe followed by more, so its first entry is known to exist
 * without a check.
 */
interface Recipe {
  title: string;
  description: string;
  /**
   * A description may lean on these numbers: the biryani's fat is 1 + 9 + 12 + 3 = 25, and the 12
   * of the oil is the "nearly half" in its text. Change the two together.
   */
  ingredients: Ingredient[];
}

/** What the analysis can find on a plate. Each has the picture of its number. */
export const MENU: [Recipe, ...Recipe[]] = [
  {
    title: "chicken biryani with salad",
    description:
      "fragrant basmati rice layered with spiced chicken, served with a fresh salad of cucumber, tomato and onion and a " +
      "spoon of mint raita. The chicken gives a good helping of protein, while most of the energy comes from the rice. " +
      "The cooking oil adds nearly half of the fat, so a smaller portion or an extra helping of salad makes this a " +
      "lighter meal without losing any of its taste.",
    ingredients: [
      ["Basmati rice", 62, 6, 1],
      ["Chicken", 0, 27, 9],
      ["Cooking oil", 0, 0, 12],
      ["Salad and raita", 9, 4, 3],
    ],
  },
  {
    title: "omelette with paratha",
    description: "a two-egg omelette with tomato and green chilli, a whole-wheat paratha and a cup of tea.",
    ingredients: [
      ["Eggs", 1, 13, 11],
      ["Paratha", 38, 6, 12],
      ["Tea with milk", 11, 3, 3],
    ],
  },
  {
    title: "daal chawal",
    description: "yellow lentils tempered with cumin and garlic, over boiled rice.",
    ingredients: [
      ["Lentils", 34, 15, 6],
      ["Boiled rice", 53, 5, 1],
      ["Kachumber", 6, 1, 0],
    ],
  },
  {
    title: "chicken karahi with roti",
    description: "chicken cooked with tomatoes and ginger, with two rotis.",
    ingredients: [
      ["Chicken", 0, 32, 12],
      ["Tomato masala", 10, 2, 14],
      ["Roti", 44, 8, 2],
    ],
  },
];
