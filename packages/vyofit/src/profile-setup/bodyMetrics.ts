/*
 * Body arithmetic for the planner, done in kilograms and centimetres, so values in other units go
 * through toWeightKg and toHeightCm first. One formula, the weight that a BMI means at a height,
 * serves both to compute a BMI and to turn the healthy limits back into weights.
 */
import { roundTo, within } from "../shared-core/format/numbers";
import { background, content } from "../shared-core/tokens/FitColors";
import type { Gender, HeightUnit, WeightUnit } from "./model";

const CM_PER_FOOT = 30.48;
export const LB_PER_KG = 2.205;
const HEALTHY_BMI = { min: 18.5, max: 24.9 };
/**
 * A year of 365.25 days, which evens out leap years when an age is worked out.
 */
const YEAR_MS = 31_557_600_000;

export const toHeightCm = (value: number, unit: HeightUnit) => (unit === "ft" ? value * CM_PER_FOOT : value);
export const toWeightKg = (value: number, unit: WeightUnit) => (unit === "lb" ? value / LB_PER_KG : value);

const weightAtBmi = (bmi: number, cm: number) => bmi * (cm / 100) * (cm / 100);

/**
 * Dividing by the weight at BMI 1 gives the BMI: 70 kg at 170 cm is 70 / 2.89, or 24.2. A height
 * of 0 gives 0 instead of a division by zero.
 */
export const computeBmi = (kg: number, cm: number) => (cm > 0 ? roundTo(kg / weightAtBmi(1, cm), 1) : 0);

export const healthyWeightRange = (cm: number) => ({
  minKg: Math.round(weightAtBmi(HEALTHY_BMI.min, cm)),
  maxKg: Math.round(weightAtBmi(HEALTHY_BMI.max, cm)),
});

export const healthyMaxKg = (cm: number) => roundTo(weightAtBmi(HEALTHY_BMI.max, cm), 1);

export const bmi185FloorKg = (cm: number, gender: Gender | null) =>
  roundTo(weightAtBmi(HEALTHY_BMI.min, cm) * (gender === "Female" ? 0.95 : 1), 1);

/** The daily energy need in kilocalories, by Mifflin-St Jeor. */
export function computeTdee(
  kg: number,
  cm: number,
  gender: Gender | null,
  dob: string,
  multiplier?: number | null,
  now = Date.now(),
) {
  const age = dob ? Math.floor((now - Date.parse(dob)) / YEAR_MS) : 30;
  // For a man of 30 with 70 kg and 170 cm this is 700 + 1062.5 - 150 + 5 = 1617.5, and the default
  // multiplier makes it 1941.
  const base = 10 * kg + 6.25 * cm - 5 * age + (gender === "Female" ? -161 : 5);
  return Math.round(base * (multiplier ?? 1.2));
}

/** The place, from 0 to 1, on a scale that runs from 15 to 40. */
export const bmiToPercent = (bmi: number) => within((bmi - 15) / 25, 0, 1);

interface BmiVerdict {
  title: string;
  sub: string;
  color: string;
}

const VERDICTS = [
  {
    below: 18.5,
    title: "You're underweight",
    sub: "Small steps toward a healthy weight can boost energy and immunity",
    color: content.info.default,
  },
  {
    below: 25,
    title: "You're at a healthy weight",
    sub: "Great — keep doing what you're doing",
    color: content.success.default,
  },
  {
    below: 30,
    title: "You're slightly above ideal weight",
    sub: "Small consistent changes can move you back to healthy",
    color: content.accent.default,
  },
];
const HIGHEST = {
  title: "You're above the healthy range",
  sub: "A plan tailored to you can make a real difference",
  color: background.danger.emphasis,
};

/**
 * The bounds must stay in rising order, as the first match wins. A bound belongs to the next
 * verdict, so 25 is already slightly above ideal.
 */
export const getVerdict = (bmi: number): BmiVerdict => VERDICTS.find(({ below }) => bmi < below) ?? HIGHEST;
