/*
 * Asks for the current weight in kg or lb. Unit and value are local until continue, which stores
 * them together and then calls onComplete. The value is kept in the selected unit, with no scaling
 * between the picker and the store.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";

import { Segments } from "../../shared-core/ui/Segments";
import { convertTo } from "../answerRules";
import { WeightPicker } from "../controls/WeightPicker";
import { ProfileSetupLayout, StepHeading, type StepProps } from "../ProfileSetupLayout";
import { useProfileSetupStore } from "../useProfileSetupStore";

const UNITS = [
  { value: "kg", label: "kg" },
  { value: "lb", label: "lb" },
] as const;

function useProfileSetupWeight(onComplete: () => void) {
  const stored = useProfileSetupStore();
  const [weightUnit, setUnit] = useState(stored.weightUnit);
  // The picker starts from a whole number, so a stored 70.4 shows as 70 and is saved as 70 if left
  // alone.
  const [weightValue, setValue] = useState(Math.round(stored.weightValue));

  return {
    weightValue,
    weightUnit,
    handleValueChange: setValue,
    // Flips between the two units whatever Segments passes. Both updates land in one render, so
    // the picker does not get the old number with the new unit.
    toggleUnit() {
      const other = weightUnit === "kg" ? "lb" : "kg";
      setUnit(other);
      setValue(convertTo(other, weightValue));
    },
    handleContinue() {
      stored.setWeight(weightValue, weightUnit);
      onComplete();
    },
  };
}

export function ProfileSetupWeightScreen({ onComplete, onBack }: StepProps) {
  const { weightValue, weightUnit, handleValueChange, toggleUnit, handleContinue } = useProfileSetupWeight(onComplete);

  return (
    <ProfileSetupLayout currentStep={5} onBack={onBack} onCta={handleContinue}>
      <StepHeading title="What's your weight?">Drag the slider to set your current weight.</StepHeading>
      <Segments
        separate
        label="Unit"
        options={UNITS}
        selected={weightUnit}
        onSelect={toggleUnit}
        style={styles.units}
      />
      <WeightPicker value={weightValue} unit={weightUnit} onChange={handleValueChange} />
    </ProfileSetupLayout>
  );
}

const styles = StyleSheet.create({
  units: { alignSelf: "flex-end" },
});
