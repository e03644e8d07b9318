import { CommonActions } from "@react-navigation/native";

import { useAwaitedAction } from "@foundation/screen/useAwaitedAction";

import { asCurrentUser } from "../shared-core/auth/asCurrentUser";
import { useFitNavigation } from "../shared-core/navigation/fitParams";
import { showSuccessToast } from "../shared-core/toasts/toastManager";
import type { GoalId } from "./catalogue";
import { deleteGoal, findRecordId } from "./requests";

const GOAL_SCREENS = new Set(["ManageGoals", "GoalDetail", "LoseWeightSetup"]);

/** Removes a goal and shows the goal list, leaving no screen of the goal to go back to. */
export function useGoalRemove(goalId: GoalId, removedText: string, onError: (failure: unknown) => void) {
  const navigation = useFitNavigation();

  async function remove() {
    const step = asCurrentUser();
    await deleteGoal(await step(findRecordId(goalId)));
  }

  function onSuccess() {
    showSuccessToast(removedText);
    const { routes } = navigation.getState();
    const kept = [
      ...routes.filter(({ name }) => !GOAL_SCREENS.has(name)),
      routes.find(({ name }) => name === "ManageGoals") ?? { name: "ManageGoals" },
    ];
    navigation.dispatch(
      CommonActions.reset({ index: kept.length - 1, routes: kept.map((route) => ({ ...route, state: undefined })) }),
    );
  }

  return useAwaitedAction(remove, { onSuccess, onError });
}
