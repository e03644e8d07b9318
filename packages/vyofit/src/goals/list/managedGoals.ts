import { GOAL_ORDER, type GoalId, SLUG_TO_GOAL_ID, parseGoalHeroText } from "../catalogue";
import type { FitGoalRecord, GoalLists } from "../model";

export interface ManagedGoalItem extends FitGoalRecord {
  goal_id: GoalId;
  is_active: boolean;
  subtitle: string;
}

/** Each goal of the catalogue at most once, in the catalogue's order. */
export function managedGoals({ active_goals, goals }: GoalLists) {
  return GOAL_ORDER.flatMap((goal_id): ManagedGoalItem[] => {
    const isThisGoal = ({ slug }: FitGoalRecord) => SLUG_TO_GOAL_ID[slug] === goal_id;
    const active = active_goals?.find(isThisGoal);
    const record = active ?? goals?.find(isThisGoal);
    if (!record) return [];
    const { value, rest } = parseGoalHeroText(record.primary_target?.subtitle, record.primary_target?.styled_text);
    return [{ ...record, goal_id, is_active: active !== undefined, subtitle: `${value} ${rest}`.trim() }];
  });
}
