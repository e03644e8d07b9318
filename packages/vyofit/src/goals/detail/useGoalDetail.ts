import { useState } from "react";

import { useLoad } from "@foundation/loading/useLoad";
import { useAwaitedAction } from "@foundation/screen/useAwaitedAction";
import { useRefocus } from "@foundation/screen/useRefocus";

import { SOMETHING_WENT_WRONG, apiErrorMessage, hasErrorStatus } from "../../shared-core/api/replies";
import { showErrorToast, showSuccessToast, toastFailure } from "../../shared-core/toasts/toastManager";
import type { GoalId } from "../catalogue";
import { fetchGoalDetail, updateTargets } from "../requests";
import { goalContent } from "./goalContent";

export const LOAD_DETAIL_FAILED = "Failed to load data";

/** A goal's detail over the chosen range, and the changes to its targets. `onChangeEnded` follows every such change. */
export function useGoalDetail(goalId: GoalId, onChangeEnded: () => void) {
  const [days, setDays] = useState(7);
  const detail = useLoad(async () => goalContent(goalId, await fetchGoalDetail(goalId, days), days), [goalId, days], {
    keepPrevious: true,
    onError: (failure) => hasErrorStatus(failure) && toastFailure({ fallback: LOAD_DETAIL_FAILED })(failure),
  });
  useRefocus(detail.reload);

  const outcome = (successText: string, fallback: string) => ({
    onSuccess() {
      onChangeEnded();
      showSuccessToast(successText);
      detail.reload();
    },
    onError(failure: unknown) {
      onChangeEnded();
      showErrorToast(apiErrorMessage(failure, { fallback, offline: SOMETHING_WENT_WRONG }));
    },
  });

  const save = useAwaitedAction(
    (fit_goal_target_id: number, value: number) => updateTargets(goalId, { targets: [{ fit_goal_target_id, value }] }),
    outcome("Target updated.", "Couldn't save target."),
  );
  const reset = useAwaitedAction(
    () => updateTargets(goalId, { reset: true }),
    outcome("Targets reset to recommended.", "Couldn't reset targets."),
  );

  return { detail, days, setDays, save, reset };
}
