/*
 * Two descriptions, one for health cards and one for activity metrics, that let the same choosing
 * screen serve both. Each pairs its requests with its texts and turns the server's rows into one
 * common shape.
 */
import {
  addActivityMetric,
  addHealthCard,
  getActivityMetrics,
  getHealthCards,
  removeActivityMetric,
  removeHealthCard,
} from "../requests";
import type { ListTexts } from "./SearchableList";

/** A card or a metric that the dashboard may show. */
export interface Choice {
  /**
   * Goes back to `add` and `remove` as it came from `load`: the id as a string for cards, the slug
   * for metrics.
   */
  key: string;
  title: string;
  icon?: string;
  isUsed: boolean;
}

export interface ChoiceKind {
  load: () => Promise<Choice[]>;
  add: (key: string) => Promise<unknown>;
  remove: (key: string) => Promise<unknown>;
  /** For analytics. */
  screenName: string;
  texts: ListTexts & { adding: string; removing: string; changeFailure: string };
}

export const HEALTH_CARD_CHOICES: ChoiceKind = {
  // Cards mark use with a number, so 1 becomes true and 0 false. An id of 7 becomes the key "7".
  load: async () =>
    (await getHealthCards()).map(({ id, title, is_used }) => ({ key: String(id), title, isUsed: is_used === 1 })),
  add: addHealthCard,
  remove: removeHealthCard,
  screenName: "Manage Health Cards",
  texts: {
    loading: "Loading health cards...",
    empty: () => "No health cards available",
    failure: "Failed to fetch health cards",
    adding: "Adding Health Card...",
    removing: "Removing Health Card...",
    changeFailure: "Failed to update health card",
  },
};

export const METRIC_CHOICES: ChoiceKind = {
  // Metrics carry a boolean already, and are the only choices with an icon.
  load: async () =>
    (await getActivityMetrics()).map(({ slug, title, icon, is_used }) => ({ key: slug, title, icon, isUsed: is_used })),
  add: addActivityMetric,
  remove: removeActivityMetric,
  screenName: "Additional Activity Metrics",
  texts: {
    loading: "Loading metrics...",
    empty: () => "No metrics available",
    failure: "Failed to fetch activity metrics",
    adding: "Adding Activity Metric...",
    removing: "Removing Activity Metric...",
    changeFailure: "Failed to update activity metric",
  },
};
