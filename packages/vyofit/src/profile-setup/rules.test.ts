import { changeBirthDate, convertTo, filterName, toggleLifestyle } from "./answerRules";
import {
  bmi185FloorKg,
  computeBmi,
  computeTdee,
  getVerdict,
  healthyMaxKg,
  healthyWeightRange,
  toHeightCm,
} from "./bodyMetrics";

test.each([
  [toHeightCm(5.5, "ft"), 70, "Male", { bmi: 24.9, minKg: 52, maxKg: 70, top: 70, floor: 52 }],
  [toHeightCm(67 / 12, "ft"), 70, "Male", { bmi: 24.2, minKg: 54, maxKg: 72, top: 72.1, floor: 53.6 }],
  [160, 50, "Female", { bmi: 19.5, minKg: 47, maxKg: 64, top: 63.7, floor: 45 }],
] as const)("the figures of %d cm and %d kg", (cm, kg, gender, figures) => {
  expect({
    bmi: computeBmi(kg, cm),
    ...healthyWeightRange(cm),
    top: healthyMaxKg(cm),
    floor: bmi185FloorKg(cm, gender),
  }).toEqual(figures);
});

test("the energy need follows gender, age and activity, with defaults for what is unknown", () => {
  const aged25 = new Date(Date.now() - 25.5 * 31_557_600_000).toISOString().slice(0, 10);
  expect(computeTdee(50, 160, "Female", aged25, 1.2)).toBe(1457);
  expect(computeTdee(70, 167.64, "Male", "")).toBe(1923);
});

test("a verdict begins at its lower bound", () => {
  expect([18.4, 18.5, 24.9, 25, 30].map((bmi) => getVerdict(bmi).title)).toEqual([
    "You're underweight",
    "You're at a healthy weight",
    "You're at a healthy weight",
    "You're slightly above ideal weight",
    "You're above the healthy range",
  ]);
});

test("a name keeps letters of any script, blanks, hyphens and plain apostrophes", () => {
  expect(["Ali 2nd", "Anne-Marie O'Neil", "عائشہ!", "a".repeat(45)].map(filterName)).toEqual([
    "Ali nd",
    "Anne-Marie O'Neil",
    "عائشہ",
    "a".repeat(30),
  ]);
});

test("a shorter month or year takes the day back", () => {
  expect(changeBirthDate({ day: 31, month: 3, year: 2000 }, { month: 2 }).day).toBe(29);
  expect(changeBirthDate({ day: 29, month: 2, year: 2000 }, { year: 2001 }).day).toBe(28);
});

test("a change of unit rounds, and stays within the new range", () => {
  expect([
    convertTo("cm", 66),
    convertTo("cm", 90),
    convertTo("ft", 120),
    convertTo("lb", 70),
    convertTo("kg", 400),
  ]).toEqual([168, 220, 48, 154, 180]);
});

test("the exclusive lifestyle answer and the others displace each other", () => {
  expect(toggleLifestyle(["a", "b"], "none_of_these")).toEqual(["none_of_these"]);
  expect(toggleLifestyle(["none_of_these"], "b")).toEqual(["b"]);
});
