/*
 * Turns readings into the labelled scores and figures that the health cards show. The functions
 * depend on nothing but the readings passed in, so the same ones serve a single day and an average
 * over many. The cards borrow some figures from the extra metrics, which keeps a label and its
 * unit the same in both places. Sleep stages and the step graph have no measurements of their own:
 * they divide one total by fixed shares.
 */
import type { MetricItem } from "@vyofit/dashboard/model";
import { formatKcal } from "@vyofit/shared-core/format/numbers";

import type { MetricSlug } from "../wearables/catalogue";
import type { Readings } from "./readings";

const STEP_GOAL = 10_000;

const metric = (label: string, value: string, icon?: string) => ({ label, value, icon });
const kcal = (value: number) => formatKcal(value, "kcal");
/**
 * Capped at 100, so 12,000 steps towards 10,000 still fill the bar exactly. A whole of 0, as when
 * nothing was burnt, gives 0 instead of a division by zero.
 */
const percent = (part: number, whole: number) => (whole > 0 ? Math.min(100, Math.round((100 * part) / whole)) : 0);
/**
 * 432 minutes become "7h 12m".
 */
const duration = (minutes: number) => `${Math.floor(minutes / 60)}h ${Math.round(minutes % 60)}m`;
/**
 * The score is already out of 100, so one number serves as both the figure and the progress.
 */
const outOf100 = (title: string, label: string, value: number) => ({
  title,
  label,
  value,
  progress: value,
  maxValue: 100,
});

/**
 * The Record type demands an entry for each slug, so a metric added to the catalogue does not
 * compile until it is given one here.
 */
export const EXTRA_METRICS: Record<MetricSlug, (day: Readings) => MetricItem> = {
  // Estimated from the steps at 0.72 m each: 8,025 steps make 5.778 km, shown as "5.8 km".
  distance: ({ steps }) => metric("Distance", `${(steps * 0.00072).toFixed(1)} km`, "noun_distance"),
  "floors-climbed": ({ floors }) => metric("Floors Climbed", String(floors), "noun_stairs"),
  "heart-rate": ({ heartRate }) => metric("Resting Heart Rate", `${heartRate} bpm`, "noun_heart_rate"),
  "breathing-rate": ({ breaths }) => metric("Breathing Rate", `${breaths} / min`, "noun_breathing_rate"),
  "blood-oxygen": ({ oxygen }) => metric("Blood Oxygen", `${oxygen}%`, "noun_blood_oxygen"),
};

/** Each card's score and figures. The dashboard shows the first two figures, and the detail all. */
export const METRIC_CARDS = {
  // Steps alone decide this score: 8,025 of the goal of 10,000 give 80. The order of the figures
  // matters in each card, because the dashboard cuts the list after two.
  activity: (day: Readings) => ({
    score: outOf100("Activity Score", "Score", percent(day.steps, STEP_GOAL)),
    figures: [
      metric("Steps", formatKcal(day.steps), "noun_steps"),
      metric("Active calories", kcal(day.activeKcal), "noun_calories_burnt"),
      metric("Active time", `${day.activeMinutes} min`),
      EXTRA_METRICS.distance(day),
    ],
  }),
  "calories-balance": ({ intake, burnt }: Readings) => ({
    score: {
      title: "Energy Balance",
      label: intake > burnt ? "Kcal over" : "Kcal left",
      value: Math.abs(burnt - intake),
      progress: percent(intake, burnt),
    },
    figures: [
      metric("Intake", kcal(intake), "noun_calories_intake"),
      metric("Burnt", kcal(burnt), "noun_calories_burnt"),
    ],
  }),
  "sleep-insights": (day: Readings) => ({
    score: outOf100("Sleep Score", "Score", day.sleepScore),
    figures: [metric("Time asleep", duration(day.sleepMinutes), "noun_sleep"), EXTRA_METRICS["blood-oxygen"](day)],
  }),
  "stress-check": (day: Readings) => ({
    score: outOf100("Stress Level", day.stress > 40 ? "Moderate" : "Low", day.stress),
    figures: [
      { ...EXTRA_METRICS["heart-rate"](day), icon: "noun_resting_heart_rate" },
      EXTRA_METRICS["breathing-rate"](day),
    ],
  }),
};

/**
 * The shares add up to 1, but each stage is rounded by itself. 432 minutes give 3h 58m, 1h 31m and
 * 1h 44m, together a minute more than the 7h 12m slept.
 */
export const sleepStages = ({ sleepMinutes }: Readings) =>
  Object.entries({ "Light sleep": 0.55, "Deep sleep": 0.21, "REM sleep": 0.24 }).map(([label, progress]) => ({
    label,
    progress,
    value: duration(sleepMinutes * progress),
  }));

/** The percentage of a day's steps taken in each two hours. */
const RHYTHM = [0, 0, 1, 9, 15, 8, 13, 7, 12, 22, 10, 3];

/**
 * The position in RHYTHM gives the hour: index 9 is "18:00", and its share of 22 makes 2,200 out
 * of 10,000 steps. The twelve shares add up to 100, so the bars match the day's total apart from
 * rounding. Keep that sum when changing one.
 */
export const stepsByHour = ({ steps }: Readings, date: string) =>
  RHYTHM.map((share, index) => ({
    date,
    time: `${String(2 * index).padStart(2, "0")}:00`,
    steps: Math.round((steps * share) / 100),
  }));
