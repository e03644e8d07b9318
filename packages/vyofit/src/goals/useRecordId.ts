import { useLoad } from "@foundation/loading/useLoad";

import type { GoalId } from "./catalogue";
import { findRecordId } from "./requests";

/** Looks up a goal's record id ahead of need. The function that it gives asks again if that has not succeeded. */
export function useRecordId(goalId: GoalId) {
  const { data: recordId } = useLoad(() => findRecordId(goalId), [goalId]);
  return async () => recordId ?? findRecordId(goalId);
}
