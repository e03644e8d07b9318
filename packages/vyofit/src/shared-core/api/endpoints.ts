/** Outside text must not steer a request to another path. */
function segment(value: string | number) {
  if (/^\.{0,2}$/.test(String(value))) throw new Error("Not a valid part of an address.");
  return encodeURIComponent(value);
}

export const API_ENDPOINTS = {
  HEALTH_SUMMARY: "/home",
  USER_DETAILS: "/auth/user",
  ONBOARDING_QUESTIONS: "/onboarding-questions",
  PROFILE: "/profile",
  UPDATE_WEIGHT: "/profile/update-weight",
  GOALS: "/goals",
  GOAL_DETAIL: (apiId: number, daysAgo = 7) => `/goals/${segment(apiId)}?daysAgo=${segment(daysAgo)}`,
  GOAL_UPDATE: (apiId: number) => `/goals/${segment(apiId)}`,
  GOAL_REMOVE: (recordId: string | number) => `/goals/${segment(recordId)}`,
  USER_WEIGHT_GOAL: "/user-weight-goal",
  HEALTH_COACH_INITIAL_QUESTIONS: "/health-coach/initial-questions",
  RUVI_CONSENT: "/ruvi/consent",
  RUVI_CHAT_HISTORY: "/history",
  RUVI_CHAT_MESSAGE: "/message",
};
