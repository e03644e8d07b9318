import { CommonActions } from "@react-navigation/native";

import { useAwaitedAction } from "@foundation/screen/useAwaitedAction";

import { asCurrentUser } from "../shared-core/auth/asCurrentUser";
import { useFitNavigation } from "../shared-core/navigation/fitParams";
import { showSuccessToast, toastFailure } from "../shared-core/toasts/toastManager";
import type { GoalId } from "./catalogue";
import { REMOVE_FAILED } from "./failureTexts";
import { deleteGoal } from "./requests";
import { useRecordId } from "./useRecordId";

const GOAL_SCREENS = new Set(["ManageGoals", "GoalDetail", "LoseWeightSetup"]);

const toastRemoveFailure = toastFailure({ fallback: REMOVE_FAILED });

/** Removes a goal and shows the goal list, leaving no screen of the goal to go back to. */
export function useGoalRemove(goalId: GoalId, label: string, onError = toastRemoveFailure) {
  const navigation = useFitNavigation();
  const getRecordId = useRecordId(goalId);

  async function remove() {
    const step = asCurrentUser();
    await deleteGoal(await step(getRecordId()));
  }

  function onRemoved() {
    showSuccessToast(`${label} removed.`);
    const { routes } = navigation.getState();
    const kept = [
      ...routes.filter(({ name }) => !GOAL_SCREENS.has(name)),
      routes.find(({ name }) => name === "ManageGoals") ?? { name: "ManageGoals" },
    ];
    navigation.dispatch(
      CommonActions.reset({ index: kept.length - 1, routes: kept.map((route) => ({ ...route, state: undefined })) }),
    );
  }

  const { run: removeGoal, busy: removing } = useAwaitedAction(remove, { onSuccess: onRemoved, onError });
  return { removeGoal, removing, getRecordId };
}
