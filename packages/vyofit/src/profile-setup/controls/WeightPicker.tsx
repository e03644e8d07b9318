/*
 * Shows a weight as a large figure over a slider, with the ends of the range below. The parent
 * holds the value.
 */
import { StyleSheet, View } from "react-native";

import { Caption } from "../../shared-core/ui/FitText";
import { Row } from "../../shared-core/ui/layout";
import { RANGES } from "../answerRules";
import type { WeightUnit } from "../model";
import { BigFigure } from "./BigFigure";
import { CustomSlider } from "./CustomSlider";

export function WeightPicker({
  value,
  unit,
  onChange,
}: {
  value: number;
  unit: WeightUnit;
  onChange: (value: number) => void;
}) {
  // The unit only picks the limits and the texts. Nothing is converted here, so the value must
  // already be in that unit: 30 to 180 for kg, 65 to 400 for lb.
  const { min, max } = RANGES[unit];

  return (
    <View style={styles.picker}>
      <BigFigure unit={unit}>{value}</BigFigure>
      <CustomSlider
        label="Weight"
        value={value}
        valueText={`${value} ${unit}`}
        min={min}
        max={max}
        onChange={onChange}
      />
      <Row spread>
        <Caption>{`${min}${unit}`}</Caption>
        <Caption>{`${max}${unit}`}</Caption>
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  picker: { gap: 12 },
});
