/*
 * Turns the server's two goal lists into one list of items in catalogue order. Records from
 * `active_goals` are mapped ahead of those from `goals`, and the ordering step takes the first
 * match, so a goal that stands in both lists keeps its active entry.
 */
import { GOAL_ORDER, type GoalId, SLUG_TO_GOAL_ID, parseGoalHeroText } from "../catalogue";
import type { FitGoalRecord, GoalLists } from "../model";

export interface ManagedGoalItem extends Pick<FitGoalRecord, "id" | "title" | "description" | "icon" | "color_rgb"> {
  goal_id: GoalId;
  is_active: boolean;
  subtitle?: string;
  progress_text?: string;
  target_description?: string;
}

/** A goal that the catalogue lacks gives no item. */
function mapGoalItem({ slug, primary_target: target, ...record }: FitGoalRecord, is_active: boolean) {
  const goal_id = SLUG_TO_GOAL_ID[slug];
  const { value, rest } = parseGoalHeroText(target?.subtitle, target?.styled_text);
  // If `value` and `rest` are both empty, the joined text is a single space, which `trim` empties
  // and `||` turns into undefined.
  const texts = {
    subtitle: `${value} ${rest}`.trim() || undefined,
    progress_text: target?.progress_text || undefined,
    target_description: target?.description || undefined,
  };
  return goal_id && { ...record, ...texts, goal_id, is_active };
}

/** Each goal at most once, in the catalogue's order. */
const orderBy = (items: (ManagedGoalItem | undefined)[]) =>
  GOAL_ORDER.flatMap((goalId) => items.find((item) => item?.goal_id === goalId) ?? []);

export const managedGoals = ({ active_goals, goals }: GoalLists) =>
  orderBy([
    ...(active_goals ?? []).map((record) => mapGoalItem(record, true)),
    ...(goals ?? []).map((record) => mapGoalItem(record, false)),
  ]);
