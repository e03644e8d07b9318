import {
  articleFor,
  convertDashIntoWhiteSpaceAndCapitalize,
  formatReviewCount,
  properCasingOfButtonText,
  removeCharacterFromString,
  stringNotEmpty,
  writtenAmount,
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

test.each([
  ["500", "500"],
  ["Rs.500", "500"],
  ["PKR 1,500.50", "1500.50"],
  [" Rs. 1,50,000/- ", "150000"],
  [".25", ".25"],
  ["0.00", undefined],
  ["Rs.", undefined],
  ["1.500", undefined],
  ["1,50", undefined],
  ["2 lakh", undefined],
  ["-500", undefined],
])("the amount in %j is %j", (written, amount) => {
  expect(writtenAmount(written)).toBe(amount);
});
