import { useLoad } from "@foundation/loading/useLoad";

import { fetchHealthSummary, weightIn } from "../../dashboard/healthSummary";
import { readBody, weeksAtDeficit } from "../../profile-setup/planner/planRules";
import { useProfileSetupStore } from "../../profile-setup/useProfileSetupStore";
import type { FitUser } from "../../shared-core/auth/model";
import { useAuthStore } from "../../shared-core/auth/useAuthStore";
import { leadingNumber } from "../../shared-core/format/numbers";
import { TARGET_WEIGHT_METRIC, currentTarget } from "../detail/goalFigures";
import { fetchGoalDetail } from "../requests";

export interface SavedPlan {
  deficitTargetId?: number;
  targetKg?: number;
  deficit?: number;
}

export async function fetchSavedPlan(): Promise<SavedPlan> {
  const { metrics, history } = await fetchGoalDetail("lose");
  const metric = leadingNumber(metrics?.find(({ title }) => title === TARGET_WEIGHT_METRIC)?.value);
  return {
    deficitTargetId: history?.[0]?.fit_goal_target_id,
    targetKg: metric > 0 ? metric : leadingNumber(currentTarget(history?.[1])),
    deficit: leadingNumber(currentTarget(history?.[0])),
  };
}

type Weight = Pick<FitUser, "weight" | "weightUnit">;

async function findWeight(): Promise<Weight> {
  const { weight, weightUnit } = useAuthStore.getState().user ?? {};
  return weight ? { weight, weightUnit } : weightIn(await fetchHealthSummary(new Date()));
}

async function loadPlan(isEditing: boolean): Promise<SavedPlan & Weight> {
  const [weight, plan] = await Promise.all([findWeight(), isEditing ? fetchSavedPlan() : {}]);
  return { ...weight, ...plan };
}

/** The wizard's store is empty after a restart, and a plan made from its defaults would overwrite the real one. */
function fillStore({ weight, weightUnit = "kg", targetKg, deficit }: SavedPlan & Weight) {
  const { setWeight, setLoseTarget, setLoseWeeks } = useProfileSetupStore.getState();
  if (weight) setWeight(weight, weightUnit);

  const answers = useProfileSetupStore.getState();
  if (!targetKg || targetKg === answers.loseTarget) return;
  const { currentWeightKg } = readBody(answers);
  setLoseTarget(targetKg);
  setLoseWeeks(deficit ? weeksAtDeficit(currentWeightKg, targetKg, deficit) : null);
}

/** Once this has its data, the store holds the user's weight and any saved plan, and a planner may open on it. */
export const useSavedPlan = (isEditing: boolean) =>
  useLoad(() => loadPlan(isEditing), [isEditing], { onSuccess: fillStore });
