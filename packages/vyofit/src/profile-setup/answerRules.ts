/*
 * Pure rules for the profile answers: cleaning a name, keeping a birth date possible, converting
 * and limiting measurements, toggling choices, and shaping the stored answers into the payload.
 * Nothing here holds state; the functions that change a date or a list return a new one.
 */
import dayjs from "dayjs";

import { within } from "../shared-core/format/numbers";
import { LB_PER_KG } from "./bodyMetrics";
import type { FitProfilePayload, HeightUnit, WeightUnit } from "./model";
import type { ProfileAnswers } from "./useProfileSetupStore";

const NAME_LENGTH = 30;

/**
 * The cut counts UTF-16 units, so it can split a letter made of two. The last replace drops the
 * half that would be left at the end, which is why it must come after the slice.
 */
export const filterName = (text: string) =>
  text
    .replace(/[^\p{L}\s'-]/gu, "")
    .slice(0, NAME_LENGTH)
    .replace(/[\uD800-\uDBFF]$/, "");

export interface BirthDate {
  day: number;
  month: number;
  year: number;
}

/**
 * Day 0 of the next month is the last day of this one, since months count from 1 here: (2, 2024)
 * gives 29.
 */
export const daysInMonth = (month: number, year: number) => new Date(year, month, 0).getDate();

/** 31 January becomes 28 February when the month is changed. */
export function changeBirthDate(date: BirthDate, change: Partial<BirthDate>): BirthDate {
  const { day, month, year } = { ...date, ...change };
  return { day: Math.min(day, daysInMonth(month, year)), month, year };
}

export function readBirthDate(dob: string): BirthDate | undefined {
  const [year, month, day] = dob.split("-").map(Number);
  return year && month && day ? { day, month, year } : undefined;
}

export const writeBirthDate = ({ day, month, year }: BirthDate) =>
  dayjs(new Date(year, month - 1, day)).format("YYYY-MM-DD");

const CM_PER_INCH = 2.54;

/** While it is being chosen, a height in "ft" is held in whole inches. */
export const RANGES = {
  ft: { min: 48, max: 90 },
  cm: { min: 120, max: 220 },
  kg: { min: 30, max: 180 },
  lb: { min: 65, max: 400 },
};

/**
 * The value comes in the other unit of the pair, and "ft" gives inches: 170 cm / 2.54 = 66.9,
 * which rounds to 67.
 */
export function convertTo(unit: HeightUnit | WeightUnit, value: number) {
  const converted = { ft: value / CM_PER_INCH, cm: value * CM_PER_INCH, kg: value / LB_PER_KG, lb: value * LB_PER_KG }[
    unit
  ];
  return within(Math.round(converted), RANGES[unit].min, RANGES[unit].max);
}

export const formatInches = (inches: number) => `${Math.floor(inches / 12)}'${inches % 12}"`;

export const toggled = (slugs: string[], slug: string) =>
  slugs.includes(slug) ? slugs.filter((other) => other !== slug) : [...slugs, slug];

const EXCLUSIVE = "none_of_these";

/**
 * Choosing the exclusive answer replaces the whole list, and choosing it again keeps it. Choosing
 * another answer removes it.
 */
export const toggleLifestyle = (slugs: string[], slug: string) =>
  slug === EXCLUSIVE ? [slug] : toggled(slugs, slug).filter((other) => other !== EXCLUSIVE);

export const profilePayload = (answers: ProfileAnswers): FitProfilePayload => ({
  name: answers.name,
  gender: answers.gender === "Male" ? "MALE" : "FEMALE",
  dob: answers.dob,
  height_unit: answers.heightUnit,
  height: answers.heightValue,
  weight_unit: answers.weightUnit,
  weight: answers.weightValue,
  activity_level: { question_id: answers.activityQuestionId, option_id: answers.activityOptionId },
  life_style: { question_id: answers.lifestyleQuestionId, option_ids: answers.lifestyleOptionIds },
});
