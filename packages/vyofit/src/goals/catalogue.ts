import type { ServerNumber } from "../shared-core/format/numbers";

export const GOAL_ORDER = ["lose", "fitter", "sleep", "eat"] as const;

/** Names a goal in routes and on screens. The server's record of a goal has an id of its own. */
export type GoalId = (typeof GOAL_ORDER)[number];

export const SLUG_TO_GOAL_ID: Partial<Record<string, GoalId>> = {
  "lose-weight": "lose",
  "get-fitter": "fitter",
  "sleep-better": "sleep",
  "eat-healthier": "eat",
};

export const GOAL_FALLBACK_COLOR_RGB: Record<GoalId, string> = {
  lose: "245,130,32",
  fitter: "0,174,239",
  sleep: "102,51,153",
  eat: "0,166,81",
};

/** `apiId` is the goal's number in the paths of its detail and targets. */
export const GOAL_META: Record<GoalId, { apiId: number; label: string; needsWearable: boolean }> = {
  lose: { apiId: 1, label: "Lose Weight", needsWearable: true },
  fitter: { apiId: 2, label: "Get Fitter", needsWearable: true },
  sleep: { apiId: 3, label: "Improve Sleep", needsWearable: true },
  eat: { apiId: 4, label: "Eat Healthier", needsWearable: false },
};

/** Splits a goal's headline into the emphasised value and the rest. */
export const parseGoalHeroText = (subtitle?: string | null, styledText?: ServerNumber) => ({
  value: String(styledText ?? "").trim(),
  rest: (subtitle ?? "").replace("{styled_text}", "").replace(/\s+/g, " ").trim(),
});
