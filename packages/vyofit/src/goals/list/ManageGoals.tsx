import { StyleSheet } from "react-native";

import type { FitScreenProps } from "../../shared-core/navigation/fitParams";
import { background } from "../../shared-core/tokens/FitColors";
import { FitHeader } from "../../shared-core/ui/FitHeader";
import { FitLoadFailure } from "../../shared-core/ui/FitLoadFailure";
import { FitScreen, ScrollBody } from "../../shared-core/ui/FitScreen";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { Fill } from "../../shared-core/ui/layout";
import { ActiveGoalRow, InactiveGoalRow, ManageGoalsSkeleton } from "./goalRows";
import type { ManagedGoalItem } from "./managedGoals";
import { RemoveGoalDialog } from "./RemoveGoalDialog";
import { useManageGoals } from "./useManageGoals";

export function ManageGoals({ navigation }: FitScreenProps<"ManageGoals">) {
  const goals = useManageGoals();
  const { activeGoals, inactiveGoals } = goals;

  const add = (item: ManagedGoalItem) =>
    item.goal_id === "lose" ? navigation.navigate("LoseWeightSetup", { mode: "add" }) : goals.addGoal(item);

  function renderBody() {
    if (goals.loading) return <ManageGoalsSkeleton />;
    if (goals.failed)
      return <FitLoadFailure error={goals.error} message="We couldn’t load your goals" onRetry={goals.refetch} />;
    if (activeGoals.length + inactiveGoals.length === 0) return <NoGoals />;
    return (
      <>
        {activeGoals.length > 0 && <SectionLabel>Active goals</SectionLabel>}
        {activeGoals.map((item) => (
          <ActiveGoalRow
            key={item.goal_id}
            item={item}
            arrangement={activeGoals.length}
            onRowPress={() => navigation.navigate("GoalDetail", { goalId: item.goal_id })}
            onTrashPress={() => goals.requestRemove(item)}
          />
        ))}
        {activeGoals.length > 0 && inactiveGoals.length > 0 && <SectionLabel>Add a goal</SectionLabel>}
        {inactiveGoals.map((item) => (
          <InactiveGoalRow
            key={item.goal_id}
            item={item}
            arrangement={activeGoals.length}
            onPlusPress={() => add(item)}
          />
        ))}
      </>
    );
  }

  return (
    <FitScreen backgroundColor={background.gray.secondary}>
      <FitHeader title="Manage Goals" onBack={navigation.goBack} />
      <ScrollBody gap={20}>{renderBody()}</ScrollBody>
      <RemoveGoalDialog
        isVisible={goals.goalToRemove !== undefined}
        busy={goals.removing}
        onCancel={goals.cancelRemove}
        onConfirm={goals.confirmRemove}
      />
    </FitScreen>
  );
}

function SectionLabel({ children }: { children: string }) {
  return (
    <Caption role="heading" variant="body3Medium">
      {children}
    </Caption>
  );
}

function NoGoals() {
  return (
    <Fill gap={8} style={styles.empty}>
      <FitText variant="body1SemiBold" align="center">
        No goals set yet
      </FitText>
      <Caption variant="body3Regular" align="center">
        Pick a goal to start tracking your progress
      </Caption>
    </Fill>
  );
}

const styles = StyleSheet.create({
  empty: { justifyContent: "center" },
});
