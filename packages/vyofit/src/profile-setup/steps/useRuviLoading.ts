/*
 * Sends the user's goals to the server while a checklist of fixed lines advances on a timer, and
 * calls the completion callback once both are through. The two run independently and meet in
 * `isFinished`: slow requests leave a fully ticked list waiting, and quick ones wait for the list.
 * A failure stops the ticking and shows as an error, until a retry starts both again.
 */
import { useEffect, useEffectEvent, useState } from "react";

import { useAction } from "@foundation/loading/useAction";

import { saveDeficit } from "../../goals/lose-weight/saveDeficit";
import { addGoals, saveWeightGoal, updateWeight } from "../../goals/requests";
import { SOMETHING_WENT_WRONG } from "../../shared-core/api/replies";
import { asCurrentUser } from "../../shared-core/auth/asCurrentUser";
import { useAuthStore } from "../../shared-core/auth/useAuthStore";
import { toWeightKg } from "../bodyMetrics";
import { assessPlan, readBody } from "../planner/planRules";
import { useProfileSetupStore } from "../useProfileSetupStore";

const CHECKLIST_LABELS = [
  "Setting up your profile",
  "Calculating your daily targets",
  "Personalizing your goals",
  "Getting Ruvi ready for AI insights",
];

export interface ChecklistItem {
  label: string;
  status: "done" | "active" | "pending";
}

const LINE_COUNT = CHECKLIST_LABELS.length;
const LINE_MS = 1200;
const FINISH_MS = 600;

/** The planner may have corrected the weight since the profile was saved. */
async function saveNewWeight(step: ReturnType<typeof asCurrentUser>) {
  const { weightValue, weightUnit } = useProfileSetupStore.getState();
  const { user, setUser } = useAuthStore.getState();
  // The unit is compared too, as the same number in another unit is another weight.
  if (weightValue === user?.weight && weightUnit === user.weightUnit) return;
  setUser({ weight: await step(updateWeight(toWeightKg(weightValue, weightUnit))), weightUnit: "kg" });
}

/**
 * The awaited requests go out one after another, so a failed one keeps the later ones from being
 * sent. A retry starts again from the weight.
 */
async function createGoals(hasLoseWeight: boolean) {
  const answers = useProfileSetupStore.getState();
  const { selectedGoalIds, loseTarget, loseWeeks } = answers;
  const step = asCurrentUser();
  await saveNewWeight(step);
  await step(addGoals(selectedGoalIds));
  if (!hasLoseWeight || loseTarget === null || loseWeeks === null) return;
  await step(saveWeightGoal(loseTarget, loseWeeks));
  // The wizard neither waits for the deficit nor fails with it.
  const { deficit } = assessPlan({ selTarget: loseTarget, selWeeks: loseWeeks }, readBody(answers));
  saveDeficit(deficit).catch(() => undefined);
}

/** Creates the goals while a checklist ticks by the clock. It completes when both have run through. */
export function useRuviLoading(hasLoseWeight: boolean, onComplete: () => void) {
  const [linesDone, setLinesDone] = useState(0);
  const [outcome, setOutcome] = useState<"created" | "failed">();
  const { run } = useAction(() => createGoals(hasLoseWeight), {
    onSuccess: () => setOutcome("created"),
    onError: () => setOutcome("failed"),
  });
  const failed = outcome === "failed";
  const isTicking = !failed && linesDone < LINE_COUNT;
  const isFinished = linesDone === LINE_COUNT && outcome === "created";
  // Effect events call the latest closures without being dependencies, so a new `onComplete` from
  // the parent does not restart the closing timeout.
  const create = useEffectEvent(run);
  const complete = useEffectEvent(onComplete);

  useEffect(() => create(), []);

  useEffect(() => {
    if (!isTicking) return undefined;
    // One interval spans several renders, so it counts from the current state and not from a
    // captured `linesDone`. The fourth tick comes after 4 × 1200 = 4800 ms, and completion at the
    // earliest 600 ms later.
    const timer = setInterval(() => setLinesDone((done) => Math.min(LINE_COUNT, done + 1)), LINE_MS);
    return () => clearInterval(timer);
  }, [isTicking]);

  useEffect(() => {
    if (!isFinished) return undefined;
    const timer = setTimeout(() => complete(), FINISH_MS);
    return () => clearTimeout(timer);
  }, [isFinished]);

  function retry() {
    setLinesDone(0);
    // Clearing the outcome makes `isTicking` true again, which starts a new interval.
    setOutcome(undefined);
    run();
  }

  const checklist = CHECKLIST_LABELS.map((label, line): ChecklistItem => {
    if (line === linesDone) return { label, status: "active" };
    return { label, status: line < linesDone ? "done" : "pending" };
  });
  return { checklist, error: failed ? SOMETHING_WENT_WRONG : null, retry };
}
