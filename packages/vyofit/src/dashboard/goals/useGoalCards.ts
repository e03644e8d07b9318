/*
 * Turns the server's goal records into the data that the goal tiles draw. Slugs are translated to
 * the app's own goal ids, and the catalogue supplies the order, the fallback colours and the need
 * for a wearable. The result is memoized on the list itself, so a list changed in place would not
 * be noticed.
 */
import { useMemo } from "react";

import {
  GOAL_FALLBACK_COLOR_RGB,
  GOAL_META,
  GOAL_ORDER,
  type GoalId,
  SLUG_TO_GOAL_ID,
  parseGoalHeroText,
} from "../../goals/catalogue";
import type { FitGoalRecord } from "../../goals/model";
import { leadingNumber, within } from "../../shared-core/format/numbers";
import { formatRgba } from "../../shared-core/tokens/rgba";

/**
 * Derived from the function, so a field added to the returned object reaches the cards without a
 * second declaration.
 */
export type GoalCardData = ReturnType<typeof goalCardsOf>[number];

/**
 * A slug that the catalogue doesn't know gives undefined and so matches no goal. With several
 * records for one goal the first wins.
 */
export const recordOf = (goals: FitGoalRecord[], goalId: GoalId) =>
  goals.find(({ slug }) => SLUG_TO_GOAL_ID[slug] === goalId);

/** A tile for each active goal that the app knows, in the goals' fixed order. */
function goalCardsOf(goals: FitGoalRecord[]) {
  // Filtered before the lookup, so that an inactive record can't hide an active one of the same
  // goal.
  const active = goals.filter(({ is_active }) => is_active);
  return GOAL_ORDER.flatMap((goalId) => {
    const record = recordOf(active, goalId);
    // An empty array adds nothing under flatMap, so a goal without an active record leaves no gap.
    if (!record) return [];
    const { title, icon, color_rgb, primary_target: target } = record;
    const { value: styledText, rest: unit } = parseGoalHeroText(target?.subtitle, target?.styled_text);
    // One colour serves both parts of the ring: full for the progress, at 0.12 for the track
    // beneath it.
    const tint = (opacity: number) => formatRgba(color_rgb, opacity, GOAL_FALLBACK_COLOR_RGB[goalId]);
    return {
      goalId,
      title,
      icon,
      styledText,
      unit,
      progressText: target?.progress_text ?? "",
      color: tint(1),
      trackColor: tint(0.12),
      ringPct: within(leadingNumber(target?.progress), 0, 100),
      needsWearable: GOAL_META[goalId].needsWearable,
    };
  });
}

/** The tiles are made once for each list of goals. */
export const useGoalCards = ({ goals }: { goals: FitGoalRecord[] | undefined }) =>
  useMemo(() => ({ cards: goalCardsOf(goals ?? []) }), [goals]);
