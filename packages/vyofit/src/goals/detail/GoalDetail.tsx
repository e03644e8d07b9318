/*
 * Shows one goal's figures for a chosen range and lets the user edit its targets or remove it.
 * useGoalDetail supplies the figures and the target changes, useGoalRemove the removal, and this
 * component ties both to the sheet. After a removal the order matters: isRemoved first hides the
 * sheet, and the way back to the goal list is taken when the sheet reports that it has closed, or
 * when the user returns to this screen.
 */
import { useState } from "react";

import { useOnReturn } from "@foundation/screen/useOnReturn";

import type { FitScreenProps } from "../../shared-core/navigation/fitParams";
import { background } from "../../shared-core/tokens/FitColors";
import { FitButton } from "../../shared-core/ui/FitButton";
import { FitHeader } from "../../shared-core/ui/FitHeader";
import { FitLoadFailure } from "../../shared-core/ui/FitLoadFailure";
import { FitScreen, ScrollBody } from "../../shared-core/ui/FitScreen";
import { GOAL_META } from "../catalogue";
import { returnToGoalList, useGoalRemove } from "../useGoalRemove";
import { EditTargetsSheet } from "./EditTargetsSheet";
import { GoalDetailSkeleton, GoalHeroCard, GoalStatGrid } from "./goalCards";
import { GoalChartCard } from "./GoalChartCard";
import { GoalRangeToggle } from "./GoalRangeToggle";
import { useGoalDetail } from "./useGoalDetail";

export function GoalDetail({ navigation, route }: FitScreenProps<"GoalDetail">) {
  const { goalId } = route.params;
  // What is left in targets are the functions that save and reset a target, with their busy flags.
  const { figures, error, loading, refetch, renew, range, setRange, ...targets } = useGoalDetail(goalId);
  const { label } = GOAL_META[goalId];
  // Set by onRemoved and never set back. From then on the sheet stays hidden, and a return to the
  // screen leads to the list instead of renewing the figures.
  const [isRemoved, setRemoved] = useState(false);
  const { removing, removeGoal } = useGoalRemove(goalId, label, { onRemoved: () => setRemoved(true) });
  // An object and not a flag, because each opening makes a new one and closeSheet compares by
  // identity. With a boolean, a save begun in one sheet could close the next.
  const [sheet, setSheet] = useState<object>();
  /** A change that ends late closes the sheet that it was made in, not one opened since. */
  const closeSheet = () => setSheet((current) => (current === sheet ? undefined : current));
  // A link or push may have covered the screen before the removal was done.
  useOnReturn((inView) => (isRemoved ? returnToGoalList(navigation) : renew(inView)));

  // The lose goal is edited on its setup screen; the others open the sheet.
  const editTargets = () =>
    goalId === "lose" ? navigation.navigate("LoseWeightSetup", { mode: "edit" }) : setSheet({});

  // Loading is tested first, so missing figures count as a failure only once the load has ended.
  function renderBody() {
    if (loading) return <GoalDetailSkeleton />;
    if (!figures) return <FitLoadFailure error={error} message="We couldn’t load this goal" onRetry={refetch} />;
    const { hero, statCards, charts, days, periodLabel, barColor } = figures;
    return (
      <>
        <GoalHeroCard {...hero} />
        <GoalStatGrid stats={statCards} />
        {charts.map((chart) => (
          <GoalChartCard key={chart.title} {...chart} days={days} periodLabel={periodLabel} barColor={barColor} />
        ))}
        <FitButton look="outline" onPress={editTargets}>
          Edit targets
        </FitButton>
      </>
    );
  }

  // The sheet also stays visible while a removal runs, even if closeSheet was called meanwhile.
  // Until there are figures it gets an empty list of rows.
  return (
    <FitScreen backgroundColor={background.gray.secondary}>
      <FitHeader title={label} onBack={navigation.goBack} />
      <GoalRangeToggle selected={range} onSelect={setRange} />
      <ScrollBody gap={12}>{renderBody()}</ScrollBody>
      <EditTargetsSheet
        isVisible={(sheet !== undefined || removing) && !isRemoved}
        title={label}
        targetRows={figures?.targetRows ?? []}
        saving={targets.savingTarget}
        resetting={targets.resettingTarget}
        removing={removing}
        onSaveRow={(row, value) => targets.saveTarget(row, value, closeSheet)}
        onReset={() => targets.resetTarget(closeSheet)}
        onRemove={removeGoal}
        onClose={closeSheet}
        onClosed={() => isRemoved && returnToGoalList(navigation)}
      />
    </FitScreen>
  );
}
