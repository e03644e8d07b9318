/*
 * Asks for a height on a ruler in whole inches or whole centimeters, with a switch between the
 * units. Unit and value live in local state and reach the store only on continue. In the ft unit
 * the store holds feet while the ruler counts inches, so the value is multiplied by 12 when read
 * and divided by 12 when saved.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Segments } from "../../shared-core/ui/Segments";
import { RANGES, convertTo, formatInches } from "../answerRules";
import { BigFigure } from "../controls/BigFigure";
import { RulerPicker } from "../controls/RulerPicker";
import { ProfileSetupLayout, StepHeading, type StepProps } from "../ProfileSetupLayout";
import { useProfileSetupStore } from "../useProfileSetupStore";

const UNITS = [
  { value: "ft", label: "ft" },
  { value: "cm", label: "cm" },
] as const;

/**
 * A tick label is feet and inches joined by a dot, not a decimal: 71 inches gives "5.11".
 */
const DISPLAYS = {
  ft: { figure: formatInches, suffix: "in", tick: (inches: number) => `${Math.floor(inches / 12)}.${inches % 12}` },
  cm: { figure: String, suffix: "cm", tick: String },
};

function useProfileSetupHeight(onComplete: () => void) {
  const stored = useProfileSetupStore();
  const [heightUnit, setUnit] = useState(stored.heightUnit);
  // A stored 5.5 ft becomes 66 inches. Rounding also removes the fraction left over from an
  // earlier division by 12.
  const [heightValue, setValue] = useState(Math.round(stored.heightValue * (stored.heightUnit === "ft" ? 12 : 1)));

  return {
    heightValue,
    heightUnit,
    ...RANGES[heightUnit],
    displayValue: DISPLAYS[heightUnit].figure(heightValue),
    handleValueChange: setValue,
    // Ignores the value that Segments passes and flips to the other unit, so it relies on having
    // exactly two units and on being called just for a real change.
    toggleUnit() {
      const other = heightUnit === "ft" ? "cm" : "ft";
      setUnit(other);
      setValue(convertTo(other, heightValue));
    },
    handleContinue() {
      stored.setHeight(heightUnit === "ft" ? heightValue / 12 : heightValue, heightUnit);
      onComplete();
    },
  };
}

export function ProfileSetupHeightScreen({ onComplete, onBack }: StepProps) {
  const { heightValue, heightUnit, min, max, displayValue, handleValueChange, toggleUnit, handleContinue } =
    useProfileSetupHeight(onComplete);
  const { suffix, tick } = DISPLAYS[heightUnit];

  // Keying the ruler by unit mounts a new one on a switch, so nothing kept for the old range
  // carries over.
  return (
    <ProfileSetupLayout currentStep={4} onBack={onBack} onCta={handleContinue}>
      <StepHeading title="How tall are you?">Drag the slider to set your height.</StepHeading>
      <Segments label="Unit" options={UNITS} selected={heightUnit} onSelect={toggleUnit} />
      <BigFigure unit={suffix}>{displayValue}</BigFigure>
      <View style={styles.edgeToEdge}>
        <RulerPicker
          key={heightUnit}
          label="Height"
          value={heightValue}
          valueText={`${displayValue} ${suffix}`}
          min={min}
          max={max}
          formatLabel={tick}
          onChange={handleValueChange}
        />
      </View>
    </ProfileSetupLayout>
  );
}

const styles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: -16, marginVertical: 12 },
});
