import { rememberAnswers, useProfileSetupStore } from "../../profile-setup/useProfileSetupStore";
import { FitRefusal } from "../../shared-core/api/replies";
import { asCurrentUser } from "../../shared-core/auth/asCurrentUser";
import { updateTargets } from "../requests";
import { fetchSavedPlan } from "./useSavedPlan";

/** Saves the daily deficit that a plan comes to. `useSavedPlan` reads the weeks from it, as the server never tells them. */
export async function saveDeficit(value: number, targetId?: number) {
  if (value <= 0) return;
  const step = asCurrentUser();
  const fit_goal_target_id = targetId ?? (await step(fetchSavedPlan())).deficitTargetId;
  if (!fit_goal_target_id) throw new FitRefusal();
  await step(updateTargets("lose", { targets: [{ fit_goal_target_id, value }] }));
  useProfileSetupStore.setState({ loseDeficit: value });
  rememberAnswers(useProfileSetupStore.getState());
}
