import { useLoad } from "@foundation/loading/useLoad";

import { readBody, weeksAtDeficit } from "../../profile-setup/planner/planRules";
import { useProfileSetupStore } from "../../profile-setup/useProfileSetupStore";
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

/** The wizard's store is empty after a restart, and a plan made from its defaults would overwrite the real one. */
function fillStore({ targetKg, deficit }: SavedPlan) {
  const { weight = 0, weightUnit = "kg" } = useAuthStore.getState().user ?? {};
  const { setWeight, setLoseTarget, setLoseWeeks } = useProfileSetupStore.getState();
  if (weight > 0) setWeight(weight, weightUnit);

  const answers = useProfileSetupStore.getState();
  if (!targetKg || targetKg === answers.loseTarget) return;
  const { currentWeightKg } = readBody(answers);
  setLoseTarget(targetKg);
  setLoseWeeks(deficit ? weeksAtDeficit(currentWeightKg, targetKg, deficit) : null);
}

/** Once this has its data, the store holds the user's weight and any saved plan, and a planner may open on it. */
export const useSavedPlan = (isEditing: boolean) =>
  useLoad(async (): Promise<SavedPlan> => (isEditing ? fetchSavedPlan() : {}), [isEditing], { onSuccess: fillStore });
