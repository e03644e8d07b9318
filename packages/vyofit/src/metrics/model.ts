import type { Score } from "../charts/model";
import type { GraphPoint } from "../charts/series";
import type { Figures, NutrientEntry } from "../meals/model";
import type { ServerNumber } from "../shared-core/format/numbers";

export interface HealthCardScore extends Score {
  title?: string;
}

export interface HealthCardMetricItem {
  id: string;
  label?: string;
  value?: ServerNumber;
}

export interface SleepStageRow {
  label: string;
  value?: ServerNumber;
  /** A fraction, or a percentage when above 1. */
  progress?: ServerNumber;
}

export interface LoggedMealSummary {
  id?: number | string;
  title?: string;
  image?: string;
  date?: string;
  time?: string;
  kcal?: ServerNumber;
}

/** "nutritions" fills the figures, `nutrients` and `meals`; the other cards the rest. */
export interface HealthCardDetail extends Figures {
  nutrients?: NutrientEntry[];
  meals?: LoggedMealSummary[];
  scores?: HealthCardScore[];
  items?: HealthCardMetricItem[];
  graph?: GraphPoint[];
  progress?: SleepStageRow[];
}
