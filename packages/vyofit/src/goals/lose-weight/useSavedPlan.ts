import dayjs from "dayjs";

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
  const { setWeight, setLoseTarget, setLoseWeeks } = useProfileSetupStore.getState();
  const { user } = useAuthStore.getState();
  const { loseBy, ...body } = { ...user?.body };
  useProfileSetupStore.setState(body);
  if (user?.weight) setWeight(user.weight, user.weightUnit ?? "kg");

  const answers = useProfileSetupStore.getState();
  const target = targetKg || answers.loseTarget;
  useProfileSetupStore.setState({ loseDeficit: deficit || null });
  if (!target) return;
  // The server tells a plan's target and its daily deficit, but not its end, which only the phone that made the plan knows.
  // Elsewhere, or once the plan has been changed or its end has passed, the weeks follow from the deficit: 6 kg at 220 kcal a
  // day take 30.
  const isChanged = target !== body.loseTarget || (deficit && body.loseDeficit && deficit !== body.loseDeficit);
  const weeksLeft = isChanged ? 0 : Math.round(dayjs(loseBy).diff(dayjs(), "week", true));
  const weeksMeant = deficit ? weeksAtDeficit(readBody(answers).currentWeightKg, target, deficit) : null;
  setLoseTarget(target);
  setLoseWeeks(weeksLeft > 0 ? weeksLeft : weeksMeant);
}

/** Once this has its data, the store holds the user's weight and any saved plan, and a planner may open on it. */
export function useSavedPlan(isEditing: boolean) {
  const plan = useLoad(async () => (isEditing ? fetchSavedPlan() : {}), [isEditing], {
    onSuccess(loaded) {
      // Renewing the session loads it again, while the user may have changed what is in the store.
      if (!plan.data) fillStore(loaded);
    },
  });
  return plan;
}
