import {
  articleFor,
  convertDashIntoWhiteSpaceAndCapitalize,
  formatReviewCount,
  properCasingOfButtonText,
  removeCharacterFromString,
  stringNotEmpty,
  typedAmount,
} from "./text";

test("slugs and button texts become titles", () => {
  expect(convertDashIntoWhiteSpaceAndCapitalize("skin-specialist?page=2")).toBe("Skin Specialist");
  expect(properCasingOfButtonText("BOOK ON HELIVA")).toBe("Book On heliva");
});

test("the article follows the sound of the specialty", () => {
  expect(["Eye Specialist", "Urologist ", "Gynecologist", undefined].map(articleFor)).toEqual(["an", "a", "a", "a"]);
});

test("review counts are rounded down to tens", () => {
  expect([57, "5", 0, undefined].map(formatReviewCount)).toEqual(["50+", "0+", "0", "0"]);
});

test("a missing text counts as empty", () => {
  expect(["a", "", null].map(stringNotEmpty)).toEqual([true, false, false]);
  expect([removeCharacterFromString("1,2,", 0, -1), removeCharacterFromString(null)]).toEqual(["1,2", ""]);
});

test('an amount keeps its decimals, and takes none from the point of "Rs."', () => {
  expect(["1,250.505", ".25", "Rs.500", "Rs. 1,500.50", "none"].map(typedAmount)).toEqual([
    "1250.50",
    ".25",
    "500",
    "1500.50",
    "",
  ]);

  const typeKeys = (keys: string) => Array.from(keys).reduce((field, key) => typedAmount(field + key), "");
  expect(["Rs.500", "1,500.50"].map(typeKeys)).toEqual(["500", "1500.50"]);
});
