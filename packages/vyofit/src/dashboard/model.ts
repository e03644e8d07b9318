import type { MacroShares } from "../charts/macros";
import type { Score } from "../charts/model";
import type { RuviConsent } from "../coach/model";
import type { GoalLists } from "../goals/model";
import type { ServerNumber } from "../shared-core/format/numbers";
import type { WearableSummary } from "../shared-core/health/pull";

export interface NutritionEntry {
  title: string;
  slug: string;
  /** Shown while the day has no meal. */
  subTitle?: string;
  meals_count: ServerNumber;
  score?: { progress?: MacroShares; value?: ServerNumber };
}

export interface MetricItem {
  /** The server's key of an icon. */
  icon?: string;
  label?: string;
  value?: ServerNumber;
}

export interface MetricEntry {
  title?: string;
  slug?: string;
  score?: Score;
  metrics?: MetricItem[];
  isWearableConnected?: boolean;
  isMetricButtonVisible?: boolean;
  /** Spelled as the server spells it. */
  addtionalMetrics?: MetricItem[];
}

/** One card, under a key that names it. */
export interface HealthCardEntry {
  nutritions?: NutritionEntry | null;
  [slug: string]: NutritionEntry | MetricEntry | null | undefined;
}

export interface FitHomeSummary {
  healthCards?: HealthCardEntry[];
  isProfileSetup?: boolean;
  userProfile?: { weight?: ServerNumber; display_weight_unit?: "kg" | "lb" } | null;
  wearable?: WearableSummary | null;
  wearablesCount?: ServerNumber;
  goals?: GoalLists;
  goalsTrack?: string;
  isHealthCoachEnabled?: boolean;
  ruviConsent?: RuviConsent;
}

/** A metric card is drawn only with its score. */
export function metricOf(entry: HealthCardEntry) {
  const card = Object.values(entry).find(Boolean);
  return card?.score && !("meals_count" in card) ? card : undefined;
}
