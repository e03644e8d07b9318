import type { GoalId } from "../catalogue";
import { formatMinutes } from "./durations";

interface SeriesLook {
  chartTitle: string;
  /** What a screen reader says after the value of a bar. */
  unit: string;
  formatYLabel: (value: number) => string;
  /** When the server names no target. */
  defaultTarget?: number;
  /** For a week's target, which seldom divides evenly among its days. */
  isWhole?: boolean;
  /** A series without it is not edited in the sheet. */
  row?: { label: string; unit: string; write: (target: string, unit: string) => string };
}

interface GoalLook {
  heroLabel: string;
  periods: "days" | "nights";
  /** The server sends hours, and the charts show minutes. */
  inHours?: boolean;
  shortBy: (gap: number, unit: string) => string;
  reached: string;
  series: SeriesLook[];
}

const spaced = (target: string, unit: string) => `${target} ${unit}`;

/** All that differs between the four goals' details. */
export const GOAL_LOOKS: Record<GoalId, GoalLook> = {
  lose: {
    heroLabel: "Today's deficit",
    periods: "days",
    shortBy: (gap, unit) => `${gap} ${unit} to go`,
    reached: "On track",
    series: [{ chartTitle: "Daily deficit vs target", unit: "kcal", formatYLabel: String }],
  },
  fitter: {
    heroLabel: "Today's steps",
    periods: "days",
    shortBy: (gap) => `${gap} to go`,
    reached: "Target reached!",
    series: [
      {
        chartTitle: "Steps vs target",
        unit: "steps",
        formatYLabel: (steps) => (steps >= 1000 ? `${Math.round(steps / 1000)}k` : String(steps)),
        row: { label: "Daily step target", unit: "steps", write: spaced },
      },
      {
        chartTitle: "Active minutes vs target",
        unit: "minutes",
        formatYLabel: (minutes) => `${minutes}m`,
        defaultTarget: 30,
        isWhole: true,
        row: { label: "Daily active minutes", unit: "min", write: spaced },
      },
    ],
  },
  sleep: {
    heroLabel: "Last Night",
    periods: "nights",
    inHours: true,
    shortBy: (gap) => `Short by ${formatMinutes(gap)}`,
    reached: "On track",
    series: [
      {
        chartTitle: "Sleep duration vs target",
        unit: "minutes",
        formatYLabel: (minutes) => formatMinutes(Math.round(minutes)),
        row: { label: "Sleep duration target", unit: "", write: (target) => target },
      },
    ],
  },
  eat: {
    heroLabel: "Today's protein",
    periods: "days",
    shortBy: (gap) => `${gap}g to go`,
    reached: "Target reached!",
    series: [
      {
        chartTitle: "Protein vs target",
        unit: "grams",
        formatYLabel: (grams) => `${grams}g`,
        row: {
          label: "Daily Protein target",
          unit: "g",
          write: (target, unit) => target + unit,
        },
      },
      {
        chartTitle: "Fibre-rich meals vs target",
        unit: "meals",
        formatYLabel: (meals) => String(Math.round(meals)),
        defaultTarget: 2,
        row: { label: "Fibre-rich meals", unit: "meals", write: spaced },
      },
    ],
  },
};
