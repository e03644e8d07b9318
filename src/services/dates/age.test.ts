/*
 * Checks the conversions between age and birth date, and the cleaning of typed date fields, under
 * a fixed clock.
 */
import { getAge, getDOBFromAge, isValidDate, sanitizeDay, sanitizeYear, dateComponents } from "./age";

// Months count from 0, so this is 17 March 2025.
beforeAll(() => jest.useFakeTimers({ now: new Date(2025, 2, 17) }));
afterAll(() => jest.useRealTimers());

test("an age counts calendar years", () => {
  // 2025 - 1990 gives 35 although the December birthday is still ahead. A birth date in the
  // current year gives 0, which is shown as empty.
  expect(["1990-12-31", "2025-01-01", "0000-00-00", "34", null].map(getAge)).toEqual(["35", "", "", "34", ""]);
});

// 2025 - 30 is 1995, which has no 29 February, so the day is cut to 28. A zero month or day falls
// back to today's.
test.each([
  [30, undefined, "1995-03-17"],
  ["30", "1990-02-29", "1995-02-28"],
  [30, "0000-00-00", "1995-03-17"],
  ["abc", undefined, ""],
])("age %p with the birth date %p gives %p", (age, dob, expected) => {
  expect(getDOBFromAge(age, dob)).toBe(expected);
});

test("date fields refuse what is no real day", () => {
  // The arrow function keeps `filter` from passing the index as the pattern.
  expect(["2024-02-29", "2023-02-29", "2024-2-9", ""].filter((text) => isValidDate(text))).toEqual(["2024-02-29"]);
  // "00" is complete and below 1, so it is emptied; "0" may still become "05" and stays.
  expect(["32", "00", "7a", "0"].map(sanitizeDay)).toEqual(["", "", "7", "0"]);
  expect(["1899", "2026", "199", "2025"].map(sanitizeYear)).toEqual(["", "", "199", "2025"]);
});

test("a date's parts come as a picker takes them", () => {
  expect(([0, 1, 2] as const).map((index) => dateComponents("1990-01-05", index))).toEqual(["1990", 0, "05"]);
});
