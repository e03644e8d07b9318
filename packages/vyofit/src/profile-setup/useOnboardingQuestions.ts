/*
 * Loads the onboarding questions and lets the wizard look one up by its type.
 */
import { useLoad } from "@foundation/loading/useLoad";

import { http } from "../shared-core/api/clients";
import { API_ENDPOINTS } from "../shared-core/api/endpoints";
import { FitRefusal, dataOf } from "../shared-core/api/replies";
import { toastFailure } from "../shared-core/toasts/toastManager";
import type { OnboardingQuestion } from "./model";

async function fetchQuestions() {
  const { questions } = dataOf(
    await http.get<{ questions?: OnboardingQuestion[] }>(API_ENDPOINTS.ONBOARDING_QUESTIONS),
  );
  // A missing or malformed list becomes a failure here, so that the lookup can rely on an array.
  if (!Array.isArray(questions)) throw new FitRefusal();
  return questions;
}

/**
 * A refusal raises no toast; other failures do.
 */
function onError(failure: unknown) {
  if (!(failure instanceof FitRefusal)) toastFailure({ fallback: "Failed to fetch onboarding questions." })(failure);
}

export function useOnboardingQuestions() {
  const { data: questions, error, loading, reload } = useLoad(fetchQuestions, [], { onError });
  // Gives undefined until the questions have loaded, and for a type that is not among them.
  const getQuestionByType = (type: string) => questions?.find((question) => question.type === type);

  return { getQuestionByType, error, loading, refetch: reload };
}
