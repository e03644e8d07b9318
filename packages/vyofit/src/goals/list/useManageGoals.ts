/*
 * Loads the goals and lets the user add or remove one, splitting the single loaded list into
 * active and inactive goals on each render. Adding starts at once, while a removal first waits in
 * `goalToRemove` until the user confirms or cancels it. When either request succeeds, `settle`
 * changes the flag in the loaded list, so the goal changes sides without another fetch.
 */
import { useState } from "react";

import { useLoad } from "@foundation/loading/useLoad";
import { useBlockingAction } from "@foundation/screen/useBlockingAction";
import { useOnReturn } from "@foundation/screen/useOnReturn";

import { SOMETHING_WENT_WRONG } from "../../shared-core/api/replies";
import { showSuccessToast, toastFailure } from "../../shared-core/toasts/toastManager";
import type { GoalId } from "../catalogue";
import { ADD_FAILED, LOAD_GOALS_FAILED, REMOVE_FAILED } from "../failureTexts";
import { addGoals, fetchGoals } from "../requests";
import { removeRecord } from "../useGoalRemove";
import { type ManagedGoalItem, managedGoals } from "./managedGoals";

const reportAs = (fallback: string) => toastFailure({ fallback, offline: SOMETHING_WENT_WRONG, detailed: true });

export function useManageGoals() {
  const list = useLoad(async () => managedGoals(await fetchGoals()), [], {
    onError: toastFailure({ fallback: LOAD_GOALS_FAILED }),
  });
  const [lastAdded, setLastAdded] = useState<GoalId>();
  const [goalToRemove, setGoalToRemove] = useState<ManagedGoalItem>();
  useOnReturn(list.renew);

  // Matches by `goal_id`, which the list holds at most once, so one entry changes and the order
  // stays.
  function settle({ goal_id, title }: ManagedGoalItem, is_active: boolean) {
    list.update((items) => items.map((item) => (item.goal_id === goal_id ? { ...item, is_active } : item)));
    showSuccessToast(`${title} ${is_active ? "added" : "removed"}.`);
  }

  const adding = useBlockingAction(
    async (item: ManagedGoalItem) => {
      // Set before the request starts, so that `addingGoalId` names this goal, and not the one
      // added before it, while `adding` is busy.
      setLastAdded(item.goal_id);
      await addGoals([item.id]);
      return item;
    },
    { onSuccess: (item) => settle(item, true), onError: reportAs(ADD_FAILED) },
  );

  const removal = useBlockingAction((item: ManagedGoalItem) => removeRecord(item.id).then(() => item), {
    onSuccess(item) {
      // Its question may have been closed meanwhile, and another goal's opened.
      setGoalToRemove((current) => (current?.goal_id === item.goal_id ? undefined : current));
      settle(item, false);
    },
    onError: reportAs(REMOVE_FAILED),
  });

  // A goal moves up at once, and falls back by itself if the server does not take it.
  const addingGoalId = adding.busy ? lastAdded : undefined;
  const isActive = (item: ManagedGoalItem) => item.is_active || item.goal_id === addingGoalId;
  // Without data both lists are empty. `failed` tests only for missing data, so it is also true
  // during the first load and has to be read together with `loading`.
  const items = list.data ?? [];

  return {
    activeGoals: items.filter(isActive),
    inactiveGoals: items.filter((item) => !isActive(item)),
    loading: list.loading,
    failed: list.data === undefined,
    error: list.error,
    refetch: list.reload,
    addGoal: adding.run,
    goalToRemove,
    removing: removal.busy,
    requestRemove: setGoalToRemove,
    cancelRemove: () => setGoalToRemove(undefined),
    confirmRemove: () => goalToRemove && removal.run(goalToRemove),
  };
}
