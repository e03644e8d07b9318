/*
 * Saves a lose-weight plan, either over the one that the user has or together with adding the
 * goal. A save sends a changed weight first, then the weight goal, and the daily deficit last.
 * When adding, the goal goes ahead of all these, and a failure after it is reported as unsaved
 * changes, not as a failed add. Two refs remember what has got through, so that a second try does
 * not repeat it.
 */
import { useRef, useState } from "react";

import { useBlockingAction } from "@foundation/screen/useBlockingAction";

import { useProfileSetupLoseWeight } from "../../profile-setup/planner/useProfileSetupLoseWeight";
import { asCurrentUser } from "../../shared-core/auth/asCurrentUser";
import { useAuthStore } from "../../shared-core/auth/useAuthStore";
import { useFitNavigation } from "../../shared-core/navigation/fitParams";
import { showErrorToast, showSuccessToast, toastFailure } from "../../shared-core/toasts/toastManager";
import { ADD_FAILED, REMOVE_FAILED } from "../failureTexts";
import { addGoals, saveWeightGoal, updateWeight } from "../requests";
import { returnToGoalList, useGoalRemove } from "../useGoalRemove";
import { saveDeficit } from "./saveDeficit";
import type { SavedPlan } from "./useSavedPlan";

const reportAs = (fallback: string) =>
  toastFailure({ fallback, offline: "You're offline. Try again.", detailed: true });

const SAVE_FAILED = "Couldn't save changes. Try again.";

export function useLoseWeightSetup(isEditing: boolean, saved: SavedPlan) {
  const navigation = useFitNavigation();
  const planner = useProfileSetupLoseWeight();
  const { setUser } = useAuthStore.getState();
  // A weight that the user has entered and the server has not yet taken; undefined when there is
  // none to send.
  const pendingWeight = useRef<number>(undefined);
  const isAdded = useRef(false);
  // `asCurrentUser` is passed as the initializer, so it runs when the state is created and later
  // renders reuse the same `step`.
  const [step] = useState(asCurrentUser);
  const { removeGoal, removing, getRecordId } = useGoalRemove("lose", "Lose Weight goal", {
    onRemoved: () => returnToGoalList(navigation),
    onError: reportAs(REMOVE_FAILED),
  });

  function handleSaveWeight(kg: number) {
    planner.handleSaveWeight(kg);
    pendingWeight.current = kg;
  }

  async function sendWeight(kg: number) {
    setUser({ weight: await step(updateWeight(kg)), weightUnit: "kg" });
    // Cleared only after the reply, so a failed request leaves the weight for the next try.
    pendingWeight.current = undefined;
  }

  async function sendPlan() {
    if (pendingWeight.current !== undefined) await sendWeight(pendingWeight.current);
    // A plan that loses no weight skips this request, and `saveDeficit` likewise returns early for
    // a deficit of zero or less.
    if (planner.losesWeight) await step(saveWeightGoal(planner.selTarget, planner.selWeeks));
    // The server never tells the weeks, so the phone keeps them as soon as they are saved.
    planner.handleSave();
    await saveDeficit(planner.deficit, saved.deficitTargetId);
  }

  /** Whether the plan was saved along with the goal. The goal stays either way, so a second try sends only the plan. */
  async function addGoalAndPlan() {
    if (!isAdded.current) await step(addGoals([await step(getRecordId())]));
    // Reached only when the goal is known to be added. A failed add rejects and ends in `onError`,
    // while a failed plan gives false and ends in `onSuccess`.
    isAdded.current = true;
    return sendPlan().then(
      () => true,
      () => false,
    );
  }

  const save = useBlockingAction(() => (isEditing ? sendPlan().then(() => true) : addGoalAndPlan()), {
    onSuccess(isPlanSaved) {
      if (!isPlanSaved) return showErrorToast(SAVE_FAILED);
      showSuccessToast(isEditing ? "Plan updated." : "Lose Weight goal added.");
      navigation.goBack();
    },
    onError: reportAs(isEditing ? SAVE_FAILED : ADD_FAILED),
  });

  return {
    form: { ...planner, handleSaveWeight },
    saving: save.busy,
    handleSave: save.run,
    removing,
    handleRemove: removeGoal,
  };
}
