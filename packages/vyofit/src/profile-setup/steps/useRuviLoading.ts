import { useEffect, useEffectEvent, useState } from "react";

import { useLoad } from "@foundation/loading/useLoad";

import { addGoals, saveWeightGoal } from "../../goals/requests";
import { asCurrentUser } from "../../shared-core/auth/asCurrentUser";
import { useProfileSetupStore } from "../useProfileSetupStore";

export const LINE_COUNT = 4;
const LINE_MS = 1200;
const FINISH_MS = 600;

async function createGoals(hasLoseWeight: boolean) {
  const { selectedGoalIds, loseTarget, loseWeeks } = useProfileSetupStore.getState();
  const step = asCurrentUser();
  await step(addGoals(selectedGoalIds));
  if (hasLoseWeight && loseTarget !== null && loseWeeks !== null) await saveWeightGoal(loseTarget, loseWeeks);
  return true;
}

/** Creates the goals while a checklist ticks by the clock. It completes when both have run through. */
export function useRuviLoading(hasLoseWeight: boolean, onComplete: () => void) {
  const [attempt, setAttempt] = useState(0);
  const [linesDone, setLinesDone] = useState(0);
  const { data: isCreated, error } = useLoad(() => createGoals(hasLoseWeight), [attempt]);
  const failed = error !== undefined;
  const isTicking = !failed && linesDone < LINE_COUNT;
  const isFinished = linesDone === LINE_COUNT && isCreated;
  const complete = useEffectEvent(onComplete);

  useEffect(() => {
    if (!isTicking) return undefined;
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
    setAttempt(attempt + 1);
  }

  return { linesDone, failed, retry };
}
