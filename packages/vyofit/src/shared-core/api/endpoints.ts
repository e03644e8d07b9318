/** Outside text must not steer a request to another path. */
function segment(value: string | number) {
  // Matches an empty value, "." and "..". Encoding leaves dots as they are, so ".." would climb to
  // the parent path, whereas a slash is made harmless below: "a/b" becomes "a%2Fb".
  if (/^\.{0,2}$/.test(String(value))) throw new Error("Not a valid part of an address.");
  return encodeURIComponent(value);
}

export const API_ENDPOINTS = {
  HEALTH_SUMMARY: "/home",
  USER_DETAILS: "/auth/user",
  ONBOARDING_QUESTIONS: "/onboarding-questions",
  PROFILE: "/profile",
  UPDATE_WEIGHT: "/profile/update-weight",
  PROVIDERS: "/providers",
  PROVIDER_INTEGRATION_URL: (slug: string) => `/provider/integration-url?slug=${segment(slug)}`,
  WEARABLES: "/wearables",
  WEARABLE_CONNECT: (id: string | number) => `/wearables/connect/${segment(id)}`,
  WEARABLE_DELETE: (id: string | number) => `/wearables/delete/${segment(id)}`,
  HEALTH_CARDS: "/health-cards",
  HEALTH_CARD_ADD: (id: string | number) => `/health-cards/add/${segment(id)}`,
  HEALTH_CARD_REMOVE: (id: string | number) => `/health-cards/remove/${segment(id)}`,
  ACTIVITY_METRICS: "/activity-metrics",
  ACTIVITY_METRIC_ADD: (slug: string) => `/activity-metrics/add/${segment(slug)}`,
  ACTIVITY_METRIC_REMOVE: (slug: string) => `/activity-metrics/remove/${segment(slug)}`,
  // A `date` wins over `daysAgo`. The comparison with `undefined` keeps 0 as a real day:
  // `NUTRITIONS(0)` gives "/health-cards/nutrition?days_ago=0", while `NUTRITIONS()` gives the
  // path without a query.
  NUTRITIONS(daysAgo?: number, type = "nutrition", date?: string) {
    const path = `/health-cards/${segment(type)}`;
    if (date) return `${path}?date=${segment(date)}`;
    return daysAgo === undefined ? path : `${path}?days_ago=${segment(daysAgo)}`;
  },
  DISH: "/dish",
  DISH_SCAN: "/dish/scan",
  DISH_LOGGED: "/dish/logged",
  GOALS: "/goals",
  // The query key here is `daysAgo`, unlike the `days_ago` of `NUTRITIONS`.
  GOAL_DETAIL: (apiId: number, daysAgo = 7) => `/goals/${segment(apiId)}?daysAgo=${segment(daysAgo)}`,
  GOAL_UPDATE: (apiId: number) => `/goals/${segment(apiId)}`,
  // Has the same form as `GOAL_UPDATE` but takes a record's id, not an `apiId`; the two are not
  // interchangeable.
  GOAL_REMOVE: (recordId: string | number) => `/goals/${segment(recordId)}`,
  USER_WEIGHT_GOAL: "/user-weight-goal",
  HEALTH_COACH_INITIAL_QUESTIONS: "/health-coach/initial-questions",
  RUVI_CONSENT: "/ruvi/consent",
  RUVI_CHAT_HISTORY: "/history",
  RUVI_CHAT_MESSAGE: "/message",
  RUVI_CHAT_VOICE: "/voice",
};
