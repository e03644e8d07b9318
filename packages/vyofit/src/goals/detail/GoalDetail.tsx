import { useState } from "react";

import type { FitScreenProps } from "../../shared-core/navigation/fitParams";
import { toastFailure } from "../../shared-core/toasts/toastManager";
import { background } from "../../shared-core/tokens/FitColors";
import { FitButton } from "../../shared-core/ui/FitButton";
import { FitHeader } from "../../shared-core/ui/FitHeader";
import { FitLoadFailure } from "../../shared-core/ui/FitLoadFailure";
import { FitScreen, ScrollBody } from "../../shared-core/ui/FitScreen";
import { Segments } from "../../shared-core/ui/Segments";
import { GOAL_META } from "../catalogue";
import { REMOVE_FAILED } from "../failureTexts";
import { useGoalRemove } from "../useGoalRemove";
import { EditTargetsSheet } from "./EditTargetsSheet";
import { GoalDetailSkeleton, GoalHeroCard, GoalStatGrid } from "./goalCards";
import { GoalChartCard } from "./GoalChartCard";
import { useGoalDetail } from "./useGoalDetail";

const RANGE_OPTIONS = [
  { value: 30, label: "30 Days" },
  { value: 7, label: "7 Days" },
];

export function GoalDetail({
  navigation,
  route: {
    params: { goalId },
  },
}: FitScreenProps<"GoalDetail">) {
  const { label } = GOAL_META[goalId];
  const [isEditing, setEditing] = useState(false);
  const closeSheet = () => setEditing(false);
  const { detail, days, setDays, save, reset } = useGoalDetail(goalId, closeSheet);
  const remove = useGoalRemove(goalId, `${label} removed.`, toastFailure({ fallback: REMOVE_FAILED }));

  const editTargets = () =>
    goalId === "lose" ? navigation.navigate("LoseWeightSetup", { mode: "edit" }) : setEditing(true);

  function renderBody() {
    if (detail.loading) return <GoalDetailSkeleton />;
    if (!detail.data) return <FitLoadFailure message="We couldn’t load this goal" onRetry={detail.reload} />;
    const { hero, stats, charts, days: shownDays, periodLabel, barColor } = detail.data;
    return (
      <>
        <GoalHeroCard {...hero} />
        <GoalStatGrid stats={stats} />
        {charts.map((chart) => (
          <GoalChartCard key={chart.title} {...chart} days={shownDays} periodLabel={periodLabel} barColor={barColor} />
        ))}
        <FitButton look="outline" onPress={editTargets}>
          Edit targets
        </FitButton>
      </>
    );
  }

  return (
    <FitScreen backgroundColor={background.gray.secondary}>
      <FitHeader title={label} onBack={navigation.goBack} />
      <Segments label="Range" options={RANGE_OPTIONS} selected={days} onSelect={setDays} />
      <ScrollBody gap={12}>{renderBody()}</ScrollBody>
      <EditTargetsSheet
        isVisible={isEditing}
        title={label}
        targetRows={detail.data?.targetRows ?? []}
        save={save}
        reset={reset}
        remove={remove}
        onClose={closeSheet}
      />
    </FitScreen>
  );
}
