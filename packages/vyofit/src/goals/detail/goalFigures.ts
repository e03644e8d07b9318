import { type ServerNumber, leadingNumber, roundTo } from "../../shared-core/format/numbers";
import { formatRgba } from "../../shared-core/tokens/rgba";
import { GOAL_FALLBACK_COLOR_RGB, type GoalId } from "../catalogue";
import type { GoalDetailData, GoalSeries } from "../model";
import { parseDecimalHoursFromString } from "./durations";
import { GOAL_LOOKS } from "./goalLooks";

export interface GoalChartBar {
  date: string;
  value: number;
  isAchieved: boolean;
}

export interface GoalChart {
  title: string;
  bars: GoalChartBar[];
  unit: string;
  targetValue: number;
  formatYLabel: (value: number) => string;
}

export interface GoalTargetRow {
  /** The server's id of the target. */
  id: number | undefined;
  label: string;
  value: string;
  /** What the row's editor starts from. */
  rawValue: string;
  isDecimal: boolean;
  why?: string;
}

export const TARGET_WEIGHT_METRIC = "target_weight";

type GoalDay = NonNullable<GoalSeries["daily_progress"]>[number];

/** The latest day's target: an earlier day keeps the one that it was measured against. */
export function currentTarget(series?: GoalSeries) {
  const later = (latest: GoalDay | undefined, day: GoalDay) => (latest && latest.date > day.date ? latest : day);
  return series?.daily_progress?.reduce(later, undefined)?.target_value;
}

/** What the detail screen shows of a goal's last `days`. */
export function goalFigures(goalId: GoalId, { goal, metrics, history, goalTargets }: GoalDetailData, days: number) {
  const { heroLabel, periods, inHours = false, shortBy, reached, series } = GOAL_LOOKS[goalId];
  const read = (value: ServerNumber) =>
    inHours ? Math.round(Number(parseDecimalHoursFromString(String(value))) * 60) : leadingNumber(value);
  function targetOf(place: number) {
    const { defaultTarget = goal.target_value, isWhole = false } = series[place] ?? {};
    const target = read(currentTarget(history?.[place]) ?? defaultTarget);
    return isWhole ? Math.round(target) : target;
  }
  const gap = roundTo(read(goal.target_value) - read(goal.achieved_value), 2);
  const targetText = String(goal.target_value ?? 0);

  const charts = series.map(({ chartTitle, unit, formatYLabel }, place): GoalChart => ({
    title: chartTitle,
    unit,
    bars: (history?.[place]?.daily_progress ?? []).map((day) => ({
      date: day.date,
      value: read(day.achieved_value),
      isAchieved: day.is_achieved,
    })),
    targetValue: targetOf(place),
    formatYLabel,
  }));

  const targetRows = series.flatMap(({ row }, place): GoalTargetRow[] => {
    if (!row) return [];
    const named = goalTargets?.[place];
    const target = inHours ? targetText : String(targetOf(place));
    return [
      {
        id: history?.[place]?.fit_goal_target_id,
        label: named?.title ?? row.label,
        value: row.write(target, named?.unit ?? row.unit),
        rawValue: inHours ? parseDecimalHoursFromString(target) : target,
        isDecimal: inHours,
        why: named && (named.description ?? ""),
      },
    ];
  });

  return {
    hero: {
      label: goal.title || heroLabel,
      currentValue: String(goal.achieved_value ?? 0),
      targetValue: targetText,
      subtitle: goal.subtitle || (gap > 0 ? shortBy(gap, history?.[0]?.unit ?? "kcal") : reached),
    },
    statCards: (metrics ?? []).map(({ title, value }) => ({
      label: title === TARGET_WEIGHT_METRIC ? "Target weight" : title,
      value: title === "Days on track" ? `${goal.days_hit ?? 0} / ${days}` : String(value ?? ""),
    })),
    days,
    periodLabel: `Last ${days} ${periods}`,
    barColor: formatRgba(goal.color_rgb, 1, GOAL_FALLBACK_COLOR_RGB[goalId]),
    charts: charts.filter(({ bars }, place) => place === 0 || bars.length > 0),
    targetRows,
  };
}

export type GoalFigures = ReturnType<typeof goalFigures>;
