/*
 * Lets the user tick goals from a list loaded with fetchGoals. The hook holds the load state and
 * the ticked slugs, and the screen shows a skeleton, a failure step with a retry, or the cards
 * accordingly. Ticks stay in local state until the button is pressed; then the slugs and their ids
 * go to the store, and the slugs alone go to onComplete.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";

import { useLoad } from "@foundation/loading/useLoad";

import { GoalIcon } from "../../goals/GoalIcon";
import type { FitGoalRecord } from "../../goals/model";
import { fetchGoals } from "../../goals/requests";
import { background, content } from "../../shared-core/tokens/FitColors";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { Fill, Row } from "../../shared-core/ui/layout";
import { toggled } from "../answerRules";
import { OptionCard, OptionMark } from "../controls/OptionCard";
import { ProfileSetupLayout, StepHeading } from "../ProfileSetupLayout";
import { FailedStep, ProfileSetupSkeleton } from "../ProfileSetupSkeleton";
import { useProfileSetupStore } from "../useProfileSetupStore";

/**
 * Ticking the goal with this slug raises the step total from 9 to 10, as the weight setup screen
 * shows itself as step 10.
 */
export const LOSE_WEIGHT_SLUG = "lose-weight";

type Props = { onComplete: (slugs: string[]) => void; onBack: () => void };

function useProfileSetupGoals(onComplete: Props["onComplete"]) {
  const { setSelectedGoals } = useProfileSetupStore();
  const { data, error, loading, reload } = useLoad(fetchGoals, []);
  // Starts empty on each mount: no goal is ticked in advance, not even a recommended one.
  const [selected, setSelected] = useState<string[]>([]);
  const goals = data?.goals;

  return {
    goals,
    error,
    loading,
    reload,
    selected,
    canContinue: selected.length > 0,
    totalSteps: selected.includes(LOSE_WEIGHT_SLUG) ? 10 : 9,
    toggleGoal: (slug: string) => setSelected(toggled(selected, slug)),
    handleContinue() {
      // The ids follow the order of the loaded list, while the slugs keep the order of the
      // selection, so the two must not be paired by position.
      const ids = goals?.filter(({ slug }) => selected.includes(slug)).map(({ id }) => id);
      // The store is written before onComplete, so that whatever runs next can already read the
      // new goals.
      setSelectedGoals(selected, ids);
      onComplete(selected);
    },
  };
}

export function GoalSelectionScreen({ onComplete, onBack }: Props) {
  const { goals, error, loading, reload, selected, canContinue, totalSteps, toggleGoal, handleContinue } =
    useProfileSetupGoals(onComplete);

  // Tested before the goals, since they can be undefined while loading; the other way round, the
  // failure step would show during the first load.
  if (loading) return <ProfileSetupSkeleton currentStep={9} onBack={onBack} />;
  // Only a missing list counts as a failure. An empty one is truthy, so it reaches the layout,
  // with no cards and the button disabled.
  if (!goals) {
    return <FailedStep currentStep={9} onBack={onBack} error={error} message="Failed to load goals" onRetry={reload} />;
  }

  return (
    <ProfileSetupLayout
      title="Pick your goals"
      currentStep={9}
      totalSteps={totalSteps}
      onBack={onBack}
      ctaLabel="Let's go"
      ctaDisabled={!canContinue}
      onCta={handleContinue}
    >
      <StepHeading title="What do you want to focus on?">
        Based on what you told us, we've highlighted a few goals for you. Add any others too.
      </StepHeading>
      {goals.map((goal) => (
        <GoalChoiceCard
          key={goal.id}
          goal={goal}
          checked={selected.includes(goal.slug)}
          onPress={() => toggleGoal(goal.slug)}
        />
      ))}
    </ProfileSetupLayout>
  );
}

/**
 * Keeps no state of its own. The badge depends on is_recommended and the italic reason on
 * recommendation_tag, so either can appear without the other.
 */
function GoalChoiceCard({ goal, checked, onPress }: { goal: FitGoalRecord; checked: boolean; onPress: () => void }) {
  return (
    <OptionCard role="checkbox" checked={checked} onPress={onPress}>
      <GoalIcon icon={goal.icon} color_rgb={goal.color_rgb} />
      <Fill gap={4}>
        <Row gap={6} style={styles.title}>
          <FitText variant="body2SemiBold">{goal.title}</FitText>
          {goal.is_recommended ? (
            <FitText variant="caption2Medium" color={content.accent.emphasis} style={styles.badge}>
              Recommended
            </FitText>
          ) : null}
        </Row>
        <Caption>{goal.description}</Caption>
        {goal.recommendation_tag ? (
          <Caption color={content.accent.default} style={styles.reason}>
            {goal.recommendation_tag}
          </Caption>
        ) : null}
      </Fill>
      <OptionMark role="checkbox" checked={checked} />
    </OptionCard>
  );
}

/**
 * Wrapping lets the badge drop below a long title instead of squeezing it.
 */
const styles = StyleSheet.create({
  title: { flexWrap: "wrap" },
  badge: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 9, backgroundColor: background.accent.secondary },
  reason: { fontStyle: "italic" },
});
