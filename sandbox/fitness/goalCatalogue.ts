/*
 * Describes the goals that a member can take on, with the targets that measure each. The goal
 * views work out progress from these entries, and the goal routes look goals and targets up in
 * them. A member stores only the goal's slug and the target values that differ, so a change here
 * shows at once for everyone who kept the recommended value.
 */
import type { GoalSlug } from "./member";

/**
 * These two ids have names because the seed and the weight routes refer to them directly. Target
 * ids are the keys of a member's own targets, whatever goal they belong to, so an id must not
 * occur twice in the whole catalogue.
 */
export const DEFICIT_TARGET = 911;
export const WEIGHT_TARGET = 912;

/**
 * The unit also decides the rounding: "hours" keeps one decimal, while other units are rounded to
 * whole numbers.
 */
export interface Target {
  id: number;
  title: string;
  unit: string;
  /**
   * Used until the member sets a value. For a goal's first target it must be above 0, because
   * progress is divided by it.
   */
  recommended: number;
  description: string;
  /** What a tracked member's days swing around. */
  usual: number;
}

export interface Goal {
  /** Unlike the place in this list, by which details are asked for. */
  recordId: number;
  /**
   * Stored in the member's list of goals and used as the file name of the goal's icon.
   */
  slug: GoalSlug;
  title: string;
  description: string;
  color: string;
  /** The lifestyle answer for which it is recommended, and the reason given. */
  suits: [optionId: number, reason: string];
  /**
   * Heads the detail view, above the figure of the latest day.
   */
  today: string;
  /**
   * The first target is the primary one, from which the progress, the days on track and the
   * averages are taken. The others appear in the history and the list of targets.
   */
  targets: [Target, ...Target[]];
}

/**
 * Order matters: details are asked for by place, counted from 1, so 2 means "get-fitter", and a
 * goal put in between would shift those after it. The first number in suits must be the id of a
 * lifestyle option in the profile questions.
 */
export const GOALS: Goal[] = [
  {
    recordId: 71,
    slug: "lose-weight",
    title: "Lose Weight",
    description: "Reach a healthy weight at a safe pace",
    color: "245,130,32",
    suits: [24, "You would like to weigh less"],
    today: "Today's deficit",
    targets: [
      {
        id: DEFICIT_TARGET,
        title: "Daily calorie deficit",
        unit: "kcal",
        recommended: 500,
        usual: 540,
        description: "A steady deficit takes weight off safely.",
      },
      {
        id: WEIGHT_TARGET,
        title: "Target weight",
        unit: "kg",
        recommended: 0,
        usual: 0,
        description: "The weight that your plan leads to.",
      },
    ],
  },
  {
    recordId: 72,
    slug: "get-fitter",
    title: "Get Fitter",
    description: "Move more and build your stamina",
    color: "0,174,239",
    suits: [23, "You sit for most of the day"],
    today: "Today's steps",
    targets: [
      {
        id: 921,
        title: "Daily step target",
        unit: "steps",
        recommended: 8000,
        usual: 8025,
        description: "About 8,000 steps a day keep your heart healthy.",
      },
      {
        id: 922,
        title: "Daily active minutes",
        unit: "min",
        recommended: 30,
        usual: 32,
        description: "Half an hour a day meets the weekly advice for adults.",
      },
    ],
  },
  {
    recordId: 73,
    slug: "sleep-better",
    title: "Improve Sleep",
    description: "Wake up rested, night after night",
    color: "102,51,153",
    suits: [21, "You often wake up tired"],
    today: "Last Night",
    targets: [
      {
        id: 931,
        title: "Sleep duration target",
        unit: "hours",
        recommended: 7.5,
        usual: 7.2,
        description: "Most adults need seven to nine hours.",
      },
    ],
  },
  {
    recordId: 74,
    slug: "eat-healthier",
    title: "Eat Healthier",
    description: "More protein and fibre on your plate",
    color: "0,166,81",
    suits: [22, "You eat out most days"],
    today: "Today's protein",
    targets: [
      {
        id: 941,
        title: "Daily Protein target",
        unit: "g",
        recommended: 60,
        usual: 58,
        description: "Protein keeps you full and protects your muscles.",
      },
      {
        id: 942,
        title: "Fibre-rich meals",
        unit: "meals",
        recommended: 2,
        usual: 2,
        description: "Fibre steadies your blood sugar.",
      },
    ],
  },
];
