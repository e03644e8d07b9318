/*
 * Draws the BMI gradient bar with a marker at the given BMI, a row of boundary numbers below it
 * and a row of category names below those. The marker and the numbers are both placed by
 * bmiToPercent, so they share one scale. The bar measures its own width on layout, and the marker
 * is mounted only once that width is above zero, because its place is a fraction of it.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { useAnimatedStyle, withSpring } from "react-native-reanimated";

import { useAnimation } from "@foundation/motion/useAnimation";

import { background } from "../../shared-core/tokens/FitColors";
import { Caption } from "../../shared-core/ui/FitText";
import { Row } from "../../shared-core/ui/layout";
import { useSize } from "../../shared-core/ui/useSize";
import { bmiToPercent } from "../bodyMetrics";

/**
 * The flex weights are widths in BMI units, matching the gaps between NUMBERS: 18.5 - 15 = 3.5, 25
 * - 18.5 = 6.5, and so on up to 40 - 30 = 10. Change the two lists together, or the names drift
 * from their ranges.
 */
const BMI_SEGMENTS = [
  { flex: 3.5, label: "Underweight" },
  { flex: 6.5, label: "Healthy" },
  { flex: 5, label: "Overweight" },
  { flex: 10, label: "Obese" },
];
/**
 * The shift pulls a number left of its exact position, so the last one does not start at the bar's
 * right end and run past it.
 */
const NUMBERS = [
  { value: 15, shift: 0 },
  { value: 18.5, shift: 10 },
  { value: 25, shift: 10 },
  { value: 30, shift: 10 },
  { value: 40, shift: 20 },
];
const GRADIENT = {
  colors: ["#85B7EB", "#4B9B78", "#EF9F27", "#E24B4A", "#E24B4A"],
  locations: [0, 0.266, 0.462, 0.8, 1],
} as const;
/**
 * Two points more than the bar's height of 14, hence the marker's top of -1.
 */
const MARKER = 16;

const arrive = () => withSpring(1, { damping: 14, stiffness: 120, mass: 1 });

export function BMIScale({ bmi, color }: { bmi: number; color: string }) {
  return (
    <View style={styles.scale}>
      <BMIGradientBar bmiPercent={bmiToPercent(bmi)} verdictColor={color} />
      <View style={styles.numbers}>
        {NUMBERS.map(({ value, shift }) => (
          <Caption
            key={value}
            numberOfLines={1}
            style={[styles.number, { left: `${bmiToPercent(value) * 100}%`, marginLeft: -shift }]}
          >
            {value}
          </Caption>
        ))}
      </View>
      <Row gap={0}>
        {BMI_SEGMENTS.map(({ flex, label }) => (
          <View key={label} style={[styles.segment, { flex }]}>
            <Caption variant="caption2Medium" allowFontScaling={false} align="center" style={styles.label}>
              {label}
            </Caption>
          </View>
        ))}
      </Row>
    </View>
  );
}

function BMIGradientBar({ bmiPercent, verdictColor }: { bmiPercent: number; verdictColor: string }) {
  const { width, onLayout } = useSize();

  return (
    <View onLayout={onLayout}>
      <LinearGradient {...GRADIENT} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.bar} />
      {width > 0 && <Marker x={bmiPercent * width} color={verdictColor} />}
    </View>
  );
}

/** Springs from the bar's left end to its place. */
function Marker({ x, color }: { x: number; color: string }) {
  const progress = useAnimation(0, arrive);
  // This spring is underdamped and runs past 1 before it settles, so the marker overshoots
  // slightly while the opacity is capped at 1.
  const motion = useAnimatedStyle(() => ({
    opacity: Math.min(1, progress.get()),
    transform: [{ translateX: progress.get() * x }],
  }));
  return <Animated.View style={[styles.marker, { borderColor: color }, motion]} />;
}

/**
 * The marker's left is minus half its size, so translateX gives the place of its center: at 0 the
 * center lies on the bar's left end.
 */
const styles = StyleSheet.create({
  scale: { gap: 6 },
  bar: { height: 14, borderRadius: 4 },
  marker: {
    position: "absolute",
    top: -1,
    left: -MARKER / 2,
    width: MARKER,
    height: MARKER,
    borderRadius: MARKER / 2,
    borderWidth: 3,
    backgroundColor: background.gray.white,
  },
  numbers: { height: 16 },
  number: { position: "absolute", width: 40 },
  segment: { alignItems: "center" },
  // Wider than the narrowest cell, so that no word is broken.
  label: { width: 72, maxWidth: 72 },
});
