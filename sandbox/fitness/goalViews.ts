/*
 * Works out what the goal screens show. No measurements are read: a day's figure is the target's
 * usual value times a factor picked by how many days ago it was, or 0 for a member who is not
 * tracked. Lists, details and history all draw on the same two helpers, achieved and targetOf, so
 * they agree on a given day. Nothing here changes the member.
 */
import dayjs from "dayjs";

import type { FitGoalRecord, GoalDetailData, GoalLists } from "@vyofit/goals/model";

import { DATE } from "../core/time";
import { GOALS, type Goal, type Target, WEIGHT_TARGET } from "./goalCatalogue";
import type { Member } from "./member";
import { isTracked } from "./wearables/wearable";

/**
 * The factors repeat after eleven days, so a month shows the pattern almost three times.
 */
const SWING = [0.8, 1.1, 1.22, 0.72, 1.05, 0.9, 1.15, 1.02, 0.85, 1.18, 0.95];

/**
 * The same day count gives the same factor on every call: 0 gives 0.8, and 12 wraps round to index
 * 1 and gives 1.1. A negative count such as -1 finds no entry and gets 1.
 */
export const swingOn = (daysAgo: number) => SWING[daysAgo % SWING.length] ?? 1;

const targetOf = (member: Member, target: Target) => member.targets[target.id] ?? target.recommended;

/**
 * For a tracked member today, a usual 540 kcal gives 540 × 0.8 = 432, and a usual 7.2 hours gives
 * 5.76, shown as 5.8.
 */
function achieved(member: Member, { usual, unit }: Target, daysAgo: number) {
  const value = isTracked(member) ? usual * swingOn(daysAgo) : 0;
  return unit === "hours" ? Math.round(value * 10) / 10 : Math.round(value);
}

/**
 * The braces in the subtitle have no dollar sign, so "{styled_text}" goes out as it stands, beside
 * the field of that name.
 */
export function goalRecord(member: Member, goal: Goal, origin: string, daysAgo = 0): FitGoalRecord {
  const {
    recordId,
    slug,
    title,
    description,
    color,
    suits,
    targets: [primary],
  } = goal;
  const [value, target] = [achieved(member, primary, daysAgo), targetOf(member, primary)];
  // With 432 reached of 550 this is 78.5, rounded to 79. A day above the target stays at 100.
  const progress = Math.min(100, Math.round((100 * value) / target));
  // A member without a profile has given no lifestyle answers, so no goal is recommended.
  const is_recommended = member.profile?.lifestyleIds.includes(suits[0]) ?? false;
  return {
    id: recordId,
    slug,
    title,
    description,
    icon: `${origin}/media/icons/${slug}.svg`,
    color_rgb: color,
    is_active: member.goals.includes(slug),
    is_recommended,
    recommendation_tag: is_recommended ? suits[1] : undefined,
    primary_target: {
      progress,
      styled_text: String(value),
      subtitle: `{styled_text} ${primary.unit}`,
      progress_text: `${progress}% of target`,
      description: `Target: ${target} ${primary.unit} a day`,
    },
  };
}

export function goalLists(member: Member, origin: string, daysAgo = 0): GoalLists {
  const records = GOALS.map((goal) => goalRecord(member, goal, origin, daysAgo));
  return {
    active_goals: records.filter(({ is_active }) => is_active),
    goals: records.filter(({ is_active }) => !is_active),
  };
}

/**
 * Days must be at least 1, since the average below adds up the values without a starting one and
 * would throw on an empty list.
 */
export function goalDetail(member: Member, { slug, today, color, targets }: Goal, days: number): GoalDetailData {
  const progressOf = (target: Target) =>
    Array.from({ length: days }, (_, day) => {
      // Runs from the oldest day to today: with 7 days, index 0 is six days ago and index 6 is
      // today. The last value is therefore today's.
      const daysAgo = days - 1 - day;
      const [achieved_value, target_value] = [achieved(member, target, daysAgo), targetOf(member, target)];
      return {
        date: dayjs().subtract(daysAgo, "day").format(DATE),
        achieved_value,
        target_value,
        is_achieved: achieved_value >= target_value,
      };
    });
  const [primary] = targets;
  const values = progressOf(primary).map(({ achieved_value }) => achieved_value);
  const target_value = targetOf(member, primary);
  // A tracked member with a 550 kcal target reaches 621, 486, 567, 389, 659, 594 and 432 over
  // seven days, so four days count.
  const days_hit = values.filter((value) => value >= target_value).length;
  // Going back through Number drops a trailing zero, so 7.0 hours reads "7 hours". The seven
  // values above add up to 3748 and average "535 kcal".
  const figure = (value: number) => `${Number(value.toFixed(primary.unit === "hours" ? 1 : 0))} ${primary.unit}`;

  return {
    goal: { title: today, subtitle: "", achieved_value: values.at(-1), target_value, days_hit, color_rgb: color },
    metrics: [
      { title: "Days on track", value: days_hit },
      { title: "Daily average", value: figure(values.reduce((sum, value) => sum + value) / days) },
      { title: "Best day", value: figure(Math.max(...values)) },
      slug === "lose-weight"
        ? { title: "target_weight", value: member.targets[WEIGHT_TARGET] ?? null }
        : { title: "Lowest day", value: figure(Math.min(...values)) },
    ],
    history: targets.map((target) => ({
      fit_goal_target_id: target.id,
      unit: target.unit,
      daily_progress: progressOf(target),
    })),
    goalTargets: targets.map(({ title, unit, description }) => ({ title, unit, description })),
  };
}
