/*
 * Turns the height and weight in the wizard's store into a BMI, a verdict and a healthy weight
 * range, and saves the whole profile when the user continues. The figures are worked out afresh on
 * each render, while a save keeps to the snapshot of answers taken when it was asked for. The
 * completion callback runs only after a save that went through.
 */
import { useAction } from "@foundation/loading/useAction";

import { http } from "../../shared-core/api/clients";
import { API_ENDPOINTS } from "../../shared-core/api/endpoints";
import { accepted } from "../../shared-core/api/replies";
import { asCurrentUser } from "../../shared-core/auth/asCurrentUser";
import { renewIfOver, useAuthStore, watchUser } from "../../shared-core/auth/useAuthStore";
import { toastFailure } from "../../shared-core/toasts/toastManager";
import { profilePayload } from "../answerRules";
import { computeBmi, getVerdict, healthyWeightRange, toHeightCm, toWeightKg } from "../bodyMetrics";
import { rememberAnswers, useProfileSetupStore } from "../useProfileSetupStore";

/** Each save waits for the one before. Side by side, the older one could reach the server last and win. */
let earlierSave: Promise<unknown> = Promise.resolve();

/** Tells whether the profile was saved. A failure is told also to a user who has gone back a step meanwhile. */
async function submitProfile() {
  // Called before the first await, so that later checks compare with the user who started the
  // save.
  const isSameUser = watchUser();
  const answers = useProfileSetupStore.getState();
  const save = asCurrentUser()(earlierSave).then(() => http.post(API_ENDPOINTS.PROFILE, profilePayload(answers)));
  // The queue holds a promise that cannot reject, or one failed save could keep the next from
  // being posted.
  earlierSave = save.catch(() => undefined);
  try {
    accepted(await save);
    if (isSameUser()) {
      useAuthStore.getState().setUser({ weight: answers.weightValue, weightUnit: answers.weightUnit });
      rememberAnswers(answers);
    }
    return true;
  } catch (failure) {
    renewIfOver(failure);
    if (isSameUser()) toastFailure({ fallback: "Failed to save profile." })(failure);
    return false;
  }
}

function useSubmitProfile(onSaved: () => void) {
  // A failed save resolves to false instead of rejecting, so the action's success alone does not
  // mean that the profile was saved.
  const { run, busy } = useAction(submitProfile, { onSuccess: (isSaved) => isSaved && onSaved() });
  return { submitting: busy, submitProfile: run };
}

export function useProfileSetupBMI(onComplete: () => void) {
  const { heightValue, heightUnit, weightValue, weightUnit } = useProfileSetupStore();
  const { submitting, submitProfile: handleContinue } = useSubmitProfile(onComplete);
  const heightCm = toHeightCm(heightValue, heightUnit);
  const bmi = computeBmi(toWeightKg(weightValue, weightUnit), heightCm);

  return { bmi, verdict: getVerdict(bmi), ...healthyWeightRange(heightCm), submitting, handleContinue };
}
