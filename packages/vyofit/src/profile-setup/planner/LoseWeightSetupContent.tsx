/*
 * Lays out the weight loss planner from a single plan object, which every card reads and which is
 * worked out elsewhere. The target card is always there. The timeline, the trajectory, the warning
 * and the explanation follow only when the plan loses weight; otherwise a verdict on the BMI takes
 * their place.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { background, content, stroke } from "../../shared-core/tokens/FitColors";
import { FitText, Strong } from "../../shared-core/ui/FitText";
import { InfoCircleIcon, ChevronDownIcon } from "../../shared-core/ui/icons";
import { Card, Fill, Row } from "../../shared-core/ui/layout";
import { getVerdict } from "../bodyMetrics";
import { StepHeading } from "../ProfileSetupLayout";
import { TargetCard } from "./TargetCard";
import { TimelineCard } from "./TimelineCard";
import { TrajectoryCard } from "./TrajectoryCard";
import type { PlanProps } from "./useProfileSetupLoseWeight";

/** The planner, for a scrolling body. Its host brings the header and the button that saves. */
export function LoseWeightSetupContent({ plan }: PlanProps) {
  return (
    <>
      <StepHeading title="Let's plan your weight loss">let's set your target weight and timeline.</StepHeading>
      <TargetCard plan={plan} />
      {plan.losesWeight ? (
        <>
          <TimelineCard plan={plan} />
          <TrajectoryCard plan={plan} />
          {plan.isRisky && <WarningBox plan={plan} />}
          <Explainer plan={plan} />
        </>
      ) : (
        <Verdict bmi={plan.bmi} />
      )}
    </>
  );
}

/** In place of a plan for a user who is light already. */
function Verdict({ bmi }: { bmi: number }) {
  const { title, sub } = getVerdict(bmi);
  return (
    <Card>
      <FitText variant="body2SemiBold">{title}</FitText>
      <FitText color={content.gray.secondary}>{sub}</FitText>
    </Card>
  );
}

function WarningBox({ plan }: PlanProps) {
  // Gives a single reason even when several apply. A target below the healthy range comes first,
  // as a longer timeline would not cure it, then a pace that is too fast. The last text covers
  // whatever else makes the plan risky.
  function reason() {
    if (plan.isUnrealistic) {
      return (
        <>
          <Strong>{plan.selTarget} kg</Strong> is below the healthy weight range for your height (minimum{" "}
          <Strong>{plan.bmi185Floor} kg</Strong>). We don't recommend it.
        </>
      );
    }
    // The pace depends on the time allowed, so this text names the number of weeks from which the
    // same target becomes reasonable.
    if (plan.isDangerous) {
      return (
        <>
          That's <Strong>{plan.pace.toFixed(1)} kg/week</Strong> — we don't recommend it.{"\n"}A safer pace would be{" "}
          <Strong>{plan.realisticWeeksForTarget} weeks</Strong> or longer.
        </>
      );
    }
    return "This plan would leave you too little to eat. Please pick a longer timeline.";
  }

  return (
    <Card style={styles.warning}>
      <FitText color={content.danger.emphasis}>{reason()}</FitText>
    </Card>
  );
}

/**
 * Takes the figures from the plan and only subtracts here. By the rule of 7,700 kcal per kg, a
 * pace of 0.5 kg/week means 0.5 * 7700 / 7 = 550 kcal a day, and a need of 1941 would leave a
 * limit of 1391.
 */
function Explainer({ plan: { pace, deficit, tdee, leavesTooLittle } }: PlanProps) {
  // Starts closed and stays as the user left it while the plan's numbers change. It is lost when
  // the plan stops losing weight, since the card is then unmounted.
  const [expanderOpen, setExpanderOpen] = useState(false);

  // Without a known energy need, the sentence about the profile is left out and the rest still
  // reads on. When too little would be left to eat, words replace the limit, so that no such
  // number is offered as advice.
  return (
    <Card>
      <Touchable aria-expanded={expanderOpen} onPress={() => setExpanderOpen(!expanderOpen)}>
        <Row>
          <InfoCircleIcon />
          <Fill>
            <FitText variant="body3Medium">Why this target?</FitText>
          </Fill>
          <View style={expanderOpen && styles.turned}>
            <ChevronDownIcon />
          </View>
        </Row>
      </Touchable>
      {expanderOpen && (
        <FitText>
          Your plan targets <Strong>{pace.toFixed(1)} kg/week</Strong>, which needs a daily calorie deficit of about{" "}
          <Strong>{deficit} kcal</Strong>.
          {tdee !== undefined && (
            <>
              {" "}
              Your body burns around <Strong>{tdee.toLocaleString()} kcal/day</Strong> based on your profile, so{" "}
              {leavesTooLittle ? (
                "this plan would leave you too little to eat"
              ) : (
                <>
                  your eating limit would be <Strong>{tdee - deficit} kcal/day</Strong>
                </>
              )}
              .
            </>
          )}
          {"\n\n"}The math: 1 kg of body fat ≈ 7,700 kcal. Most experts recommend a pace of 0.5–1 kg/week (a 550–1,100
          kcal/day deficit).
        </FitText>
      )}
    </Card>
  );
}

/**
 * The same chevron is turned by half a circle to point up while the card is open.
 */
const styles = StyleSheet.create({
  turned: { transform: [{ rotate: "180deg" }] },
  warning: { borderColor: stroke.danger.default, backgroundColor: background.danger.light },
});
