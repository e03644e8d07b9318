import { useState } from "react";

import { useLoad } from "@foundation/loading/useLoad";
import { useBlockingAction } from "@foundation/screen/useBlockingAction";

import { SOMETHING_WENT_WRONG, hasErrorStatus } from "../../shared-core/api/replies";
import { showSuccessToast, toastFailure } from "../../shared-core/toasts/toastManager";
import type { GoalId } from "../catalogue";
import type { GoalTargetUpdate } from "../model";
import { fetchGoalDetail, updateTargets } from "../requests";
import { type GoalTargetRow, goalFigures } from "./goalFigures";

const DAYS = { "7d": 7, "30d": 30 };

export type GoalRange = keyof typeof DAYS;

const toastLoadFailure = toastFailure({ fallback: "Failed to load data" });

/** A goal's figures over the chosen range, and the changes to its targets. */
export function useGoalDetail(goalId: GoalId) {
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
  const saving = useBlockingAction(change, outcome("Target updated.", "Couldn't save target."));
  const resetting = useBlockingAction(change, outcome("Targets reset to recommended.", "Couldn't reset targets."));

  /** `onEnded` follows every outcome, also a value that is dropped. */
  function saveTarget({ id }: GoalTargetRow, value: number, onEnded: () => void) {
    if (id && value > 0) saving.run({ targets: [{ fit_goal_target_id: id, value }] }, onEnded);
    else onEnded();
  }

  return {
    /** None until a load has succeeded. */
    figures: load.data && goalFigures(goalId, load.data, load.data.days),
    error: load.error,
    loading: load.loading,
    refetch: load.reload,
    renew: load.renew,
    range,
    setRange,
    saveTarget,
    savingTarget: saving.busy,
    resetTarget: (onEnded: () => void) => resetting.run({ reset: true }, onEnded),
    resettingTarget: resetting.busy,
  };
}
