import { useState } from "react";
import { StyleSheet } from "react-native";

import { Segments } from "../../shared-core/ui/Segments";
import { convertTo } from "../answerRules";
import { WeightPicker } from "../controls/WeightPicker";
import { ProfileSetupLayout, StepHeading, type StepProps } from "../ProfileSetupLayout";
import { saveAnswers, useProfileSetupStore } from "../useProfileSetupStore";

const UNITS = [
  { value: "kg", label: "kg" },
  { value: "lb", label: "lb" },
] as const;

export function ProfileSetupWeightScreen({ onComplete, onBack }: StepProps) {
  const stored = useProfileSetupStore();
  const [{ value, unit }, setWeight] = useState({ value: Math.round(stored.weightValue), unit: stored.weightUnit });

  function handleContinue() {
    saveAnswers({ weightValue: value, weightUnit: unit });
    onComplete();
  }

  return (
    <ProfileSetupLayout currentStep={5} onBack={onBack} onCta={handleContinue}>
      <StepHeading title="What's your weight?">Drag the slider to set your current weight.</StepHeading>
      <Segments
        strong
        label="Unit"
        options={UNITS}
        selected={unit}
        onSelect={(next) => setWeight({ value: convertTo(next, value), unit: next })}
        style={styles.units}
      />
      <WeightPicker value={value} unit={unit} onChange={(next) => setWeight({ value: next, unit })} />
    </ProfileSetupLayout>
  );
}

const styles = StyleSheet.create({
  units: { alignSelf: "flex-end" },
});
