/*
 * Shows the BMI that the hook provides: a number counting up with its verdict in the sticky
 * header, then the scale and the healthy weight range in the body. The verdict's color is used for
 * both the number and the scale's marker, so the two match. Continuing is left to the hook, whose
 * submitting flag puts the button in its loading state.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import { background, content } from "../../shared-core/tokens/FitColors";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { InfoCircleIcon } from "../../shared-core/ui/icons";
import { Card, Fill, Row } from "../../shared-core/ui/layout";
import { BigFigure } from "../controls/BigFigure";
import { ProfileSetupLayout, type StepProps } from "../ProfileSetupLayout";
import { BMIScale } from "./BMIScale";
import { useProfileSetupBMI } from "./useProfileSetupBMI";

export function ProfileSetupBMIScreen({ onComplete, onBack }: StepProps) {
  const { bmi, verdict, minKg, maxKg, submitting, handleContinue } = useProfileSetupBMI(onComplete);

  const result = (
    <View style={styles.result}>
      <Caption variant="captionMedium">YOUR BMI</Caption>
      <BMINumber targetBMI={bmi} color={verdict.color} />
      <FitText role="heading" variant="body1SemiBold" align="center">
        {verdict.title}
      </FitText>
      <FitText color={content.gray.secondary} align="center">
        {verdict.sub}
      </FitText>
    </View>
  );

  return (
    <ProfileSetupLayout
      title="Your results"
      currentStep={8}
      onBack={onBack}
      stickyHeader={result}
      ctaLabel="Continue to my goals"
      ctaLoading={submitting}
      onCta={handleContinue}
    >
      <Card>
        <FitText variant="body2SemiBold">Where you sit</FitText>
        <BMIScale bmi={bmi} color={verdict.color} />
      </Card>
      <Row style={styles.note}>
        <InfoCircleIcon size={20} />
        <Fill>
          <FitText>
            A healthy BMI is 18.5–24.9. For your height and gender, that's roughly{" "}
            <FitText variant="body3Medium">{`${minKg}–${maxKg} kg`}</FitText>.
          </FitText>
        </Fill>
      </Row>
    </ProfileSetupLayout>
  );
}

const TICK_MS = 16;
/**
 * 59.375 ticks of 16 ms make 950 ms. As the tick is a whole number, counting stops at 60, the
 * first one not below this.
 */
const TICKS = 59.375;

/** Counts up to the target, quickly at first. */
function BMINumber({ targetBMI, color }: { targetBMI: number; color: string }) {
  const [tick, setTick] = useState(0);
  const isCounting = tick < TICKS;

  // Depends on isCounting and not on the tick, so one interval serves the whole count and is
  // cleared when it ends or the number unmounts.
  useEffect(() => {
    if (!isCounting) return undefined;
    const timer = setInterval(() => setTick((current) => current + 1), TICK_MS);
    return () => clearInterval(timer);
  }, [isCounting]);

  // The remaining distance shrinks with the fifth power. For a target of 24, tick 30 gives 24 * (1
  // - 0.495 ** 5), shown as 23.3, about halfway through the time. The end shows the target itself.
  return (
    <BigFigure color={color}>
      {(isCounting ? targetBMI * (1 - (1 - tick / TICKS) ** 5) : targetBMI).toFixed(1)}
    </BigFigure>
  );
}

const styles = StyleSheet.create({
  result: { alignItems: "center", gap: 4 },
  note: { padding: 12, borderRadius: 12, backgroundColor: background.gray.secondary },
});
