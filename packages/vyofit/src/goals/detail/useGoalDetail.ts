import { useState } from "react";

import { useLoad } from "@foundation/loading/useLoad";
import { useAwaitedAction } from "@foundation/screen/useAwaitedAction";

import { SOMETHING_WENT_WRONG, hasErrorStatus } from "../../shared-core/api/replies";
import { showSuccessToast, toastFailure } from "../../shared-core/toasts/toastManager";
import type { GoalId } from "../catalogue";
import type { GoalTargetUpdate } from "../model";
import { fetchGoalDetail, updateTargets } from "../requests";

const DAYS = { "7d": 7, "30d": 30 };

export type GoalRange = keyof typeof DAYS;

/** Names one target of a goal. Despite its key, the target of active minutes is shown and sent for a day. */
export type FieldKey =
  | "dailyDeficitKcal"
  | "targetWeightKg"
  | "dailySteps"
  | "weeklyActiveMinutes"
  | "targetDurationMinutes"
  | "dailyProteinG"
  | "fibreRichMealsPerDay";

export type GoalDetailState = ReturnType<typeof useGoalDetail>;

const toastLoadFailure = toastFailure({ fallback: "Failed to load data" });

/** A goal's detail over the chosen range, and the changes to its targets. `fieldKeys` is in the order of its series. */
function useGoalDetail(goalId: GoalId, fieldKeys: FieldKey[]) {
  const [range, setRange] = useState<GoalRange>("7d");
  const days = DAYS[range];
  const load = useLoad(async () => ({ ...(await fetchGoalDetail(goalId, days)), days }), [goalId, days], {
    keepPrevious: true,
    onError(failure) {
      // Figures that stay on screen must not pass for fresh ones.
      if (hasErrorStatus(failure) || load.data) toastLoadFailure(failure);
    },
  });

  const change = (update: GoalTargetUpdate, onEnded: () => void) => updateTargets(goalId, update).finally(onEnded);
  const outcome = (successText: string, fallback: string) => ({
    onSuccess() {
      showSuccessToast(successText);
      load.reload();
    },
    onError: toastFailure({ fallback, offline: SOMETHING_WENT_WRONG }),
  });
  const saving = useAwaitedAction(change, outcome("Target updated.", "Couldn't save target."));
  const resetting = useAwaitedAction(change, outcome("Targets reset to recommended.", "Couldn't reset targets."));

  /** `onEnded` follows every outcome, also a value that is dropped. */
  function saveTarget(fieldKey: FieldKey, value: number, onEnded: () => void) {
    const fit_goal_target_id = load.data?.history?.[fieldKeys.indexOf(fieldKey)]?.fit_goal_target_id;
    if (fit_goal_target_id && value > 0) saving.run({ targets: [{ fit_goal_target_id, value }] }, onEnded);
    else onEnded();
  }

  return {
    goalId,
    detail: load.data,
    loading: load.loading,
    refetch: load.reload,
    range,
    setRange,
    saveTarget,
    savingTarget: saving.busy,
    resetTarget: (onEnded: () => void) => resetting.run({ reset: true }, onEnded),
    resettingTarget: resetting.busy,
  };
}

export const useLoseWeightDetail = () => useGoalDetail("lose", ["dailyDeficitKcal", "targetWeightKg"]);
export const useGetFitterDetail = () => useGoalDetail("fitter", ["dailySteps", "weeklyActiveMinutes"]);
export const useImproveSleepDetail = () => useGoalDetail("sleep", ["targetDurationMinutes"]);
export const useEatHealthierDetail = () => useGoalDetail("eat", ["dailyProteinG", "fibreRichMealsPerDay"]);
