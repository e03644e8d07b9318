import { useLoad } from "@foundation/loading/useLoad";

import { http } from "../../shared-core/api/clients";
import { API_ENDPOINTS } from "../../shared-core/api/endpoints";
import type { CoachSuggestedQuestion } from "../model";

async function fetchSuggestions() {
  const { data: body } = await http.get<CoachSuggestedQuestion[]>(API_ENDPOINTS.HEALTH_COACH_INITIAL_QUESTIONS);
  return Array.isArray(body.data) ? body.data : [];
}

/** A few questions to start with. The chat does without them when they fail. */
export const useInitialHealthCoachQuestions = () => useLoad(fetchSuggestions, []).data ?? [];
