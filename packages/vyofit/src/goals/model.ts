import type { ServerNumber } from "../shared-core/format/numbers";

export interface FitGoalRecord {
  /** Adds and removes the goal. Its detail goes by the catalogue's `apiId` instead. */
  id: number | string;
  slug: string;
  title: string;
  description?: string;
  icon?: string;
  color_rgb?: string;
  is_active?: boolean;
  is_recommended?: boolean;
  recommendation_tag?: string;
  primary_target?: {
    progress?: number;
    subtitle?: string;
    styled_text?: ServerNumber;
    progress_text?: string;
    description?: string;
  };
}

export interface GoalLists {
  active_goals?: FitGoalRecord[];
  goals?: FitGoalRecord[];
}

export interface GoalSeries {
  fit_goal_target_id?: number;
  unit?: string;
  daily_progress?: { date: string; achieved_value: ServerNumber; target_value: ServerNumber; is_achieved: boolean }[];
}

export interface GoalDetailData {
  goal: {
    title?: string;
    subtitle?: string;
    achieved_value: ServerNumber;
    target_value: ServerNumber;
    days_hit?: number;
    color_rgb?: string;
  };
  metrics?: { title: string; value: ServerNumber }[];
  /** The primary target first; `goalTargets` is in the same order. */
  history?: GoalSeries[];
  goalTargets?: { title?: string; unit?: string; description?: string | null }[];
}

export type GoalTargetUpdate = { targets: { fit_goal_target_id: number; value: number }[] } | { reset: true };

export interface WeightGoalPayload {
  /** In kilograms. */
  target_weight: string;
  /** Day, month and year without leading zeros. */
  target_date: string;
}
