import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Segments } from "../../shared-core/ui/Segments";
import { RANGES, convertTo, formatInches } from "../answerRules";
import { BigFigure } from "../controls/BigFigure";
import { RulerPicker } from "../controls/RulerPicker";
import { ProfileSetupLayout, StepHeading, type StepProps } from "../ProfileSetupLayout";
import { saveAnswers, useProfileSetupStore } from "../useProfileSetupStore";

const UNITS = [
  { value: "ft", label: "ft" },
  { value: "cm", label: "cm" },
] as const;

const DISPLAYS = {
  ft: { figure: formatInches, suffix: "in", tick: (inches: number) => `${Math.floor(inches / 12)}.${inches % 12}` },
  cm: { figure: String, suffix: "cm", tick: String },
};

function storedHeight() {
  const { heightValue, heightUnit: unit } = useProfileSetupStore.getState();
  return { value: unit === "ft" ? Math.round(heightValue * 12) : heightValue, unit };
}

export function ProfileSetupHeightScreen({ onComplete, onBack }: StepProps) {
  const [{ value, unit }, setHeight] = useState(storedHeight);
  const { figure, suffix, tick } = DISPLAYS[unit];

  function handleContinue() {
    saveAnswers({ heightValue: unit === "ft" ? value / 12 : value, heightUnit: unit });
    onComplete();
  }

  return (
    <ProfileSetupLayout currentStep={4} onBack={onBack} onCta={handleContinue}>
      <StepHeading title="How tall are you?">Drag the slider to set your height.</StepHeading>
      <Segments
        label="Unit"
        options={UNITS}
        selected={unit}
        onSelect={(next) => setHeight({ value: convertTo(next, value), unit: next })}
      />
      <BigFigure unit={suffix}>{figure(value)}</BigFigure>
      <View style={styles.edgeToEdge}>
        <RulerPicker
          key={unit}
          label="Height"
          value={value}
          valueText={`${figure(value)} ${suffix}`}
          {...RANGES[unit]}
          formatLabel={tick}
          onChange={(next) => setHeight({ value: next, unit })}
        />
      </View>
    </ProfileSetupLayout>
  );
}

const styles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: -16, marginVertical: 12 },
});
