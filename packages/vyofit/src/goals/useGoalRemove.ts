/*
 * Removes a goal and tells the user how it went. The hook finds the record id, deletes the record,
 * shows a toast and then hands over to the caller's `onRemoved`, for which `returnToGoalList` is a
 * ready step. Code that already holds a record id can call `removeRecord` directly.
 */
import { useBlockingAction } from "@foundation/screen/useBlockingAction";
import { closeRoutes } from "@foundation/stacks/closeRoutes";
import { pause } from "@foundation/timing/pause";

import { asCurrentUser } from "../shared-core/auth/asCurrentUser";
import type { useFitNavigation } from "../shared-core/navigation/fitParams";
import { showSuccessToast, toastFailure } from "../shared-core/toasts/toastManager";
import type { GoalId } from "./catalogue";
import { REMOVE_FAILED } from "./failureTexts";
import type { FitGoalRecord } from "./model";
import { deleteGoal } from "./requests";
import { useRecordId } from "./useRecordId";

const SCREENS_OF_ONE_GOAL = new Set(["GoalDetail", "LoseWeightSetup"]);

const toastRemoveFailure = toastFailure({ fallback: REMOVE_FAILED });

/** The buttons that remove lie over the tab bar, so their sheet must outlast a double tap. */
const LEAST_REMOVAL_MS = 500;

/**
 * Waits for both, so a deletion that takes 120 ms still lasts 500, while a failed one rejects
 * without waiting for the pause.
 */
export const removeRecord = (recordId: FitGoalRecord["id"]) =>
  Promise.all([deleteGoal(recordId), pause(LEAST_REMOVAL_MS)]);

type Outcomes = { onRemoved: () => void; onError?: (failure: unknown) => void };

export function useGoalRemove(goalId: GoalId, label: string, { onRemoved, onError = toastRemoveFailure }: Outcomes) {
  const getRecordId = useRecordId(goalId);

  async function remove() {
    const step = asCurrentUser();
    await removeRecord(await step(getRecordId()));
  }

  function onSuccess() {
    showSuccessToast(`${label} removed.`);
    onRemoved();
  }

  const { run: removeGoal, busy: removing } = useBlockingAction(remove, { onSuccess, onError });
  return { removeGoal, removing, getRecordId };
}

/** Shows the goal list, leaving no screen of a removed goal to go back to. */
export function returnToGoalList(navigation: ReturnType<typeof useFitNavigation>) {
  // `popTo` goes back to a list that is already in the stack; without one it puts the list in
  // place of the current screen. Other screens of the goal may then still lie beneath, and the
  // next call closes those.
  navigation.popTo("ManageGoals");
  closeRoutes(navigation, ({ name }) => SCREENS_OF_ONE_GOAL.has(name));
}
