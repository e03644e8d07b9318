/*
 * Draws a score as a coloured arc over a paler full ring, with the figure and label in the middle.
 * The arc has the ring's full length and is shown short by `lag`, which the effect animates down
 * to the part that must stay empty.
 */
import { useEffect } from "react";
import { StyleSheet, useWindowDimensions } from "react-native";
import { Easing, useSharedValue, withTiming } from "react-native-reanimated";

import { formatKcal, leadingNumber, within } from "../shared-core/format/numbers";
import { background, content } from "../shared-core/tokens/FitColors";
import { Caption, FitText } from "../shared-core/ui/FitText";
import { Row } from "../shared-core/ui/layout";
import type { Score } from "./model";
import { Arc, Ring, circumferenceOf } from "./Ring";

const SWEEP = { duration: 1000, easing: Easing.inOut(Easing.quad) };

/** A score in a ring that sweeps to its progress. */
export function AnimatedCircularProgress({ progress, label, value, maxValue }: Score) {
  const { width } = useWindowDimensions();
  // Both sizes follow the window: a width of 400 gives a ring of 136 with a stroke of 13.6.
  const shape = { size: 0.34 * width, strokeWidth: 0.034 * width };
  const whole = circumferenceOf(shape);
  // Clamped so that the arc can neither run backwards nor pass a full turn; the figure in the
  // middle is not clamped.
  const share = within(leadingNumber(progress), 0, 100) / 100;
  const figure = formatKcal(value ?? progress);
  // Starting a whole turn short keeps the arc out of sight until the sweep begins.
  const lag = useSharedValue(whole);

  // A share of 0.75 ends with a quarter of the ring as lag. New progress or a new window width
  // sweeps on from wherever the arc then stands.
  useEffect(() => lag.set(withTiming(whole * (1 - share), SWEEP)), [lag, whole, share]);

  return (
    <Ring
      size={shape.size}
      label={[figure, maxValue && `of ${maxValue}`, label].filter(Boolean).join(" ")}
      arcs={
        <>
          <Arc shape={shape} color={background.primary.quaternary} />
          {share > 0 && <Arc shape={shape} color={background.primary.default} lag={lag} />}
        </>
      }
    >
      <Row gap={3} style={styles.figures}>
        <FitText variant="h1Bold" color={content.gray.emphasis}>
          {figure}
        </FitText>
        {maxValue ? <Caption maxFontSizeMultiplier={1.2}>/ {maxValue}</Caption> : null}
      </Row>
      {label ? (
        <Caption align="center" maxFontSizeMultiplier={1.3} style={styles.label}>
          {label}
        </Caption>
      ) : null}
    </Ring>
  );
}

const styles = StyleSheet.create({
  figures: { maxWidth: "76%", flexWrap: "wrap", alignItems: "baseline", justifyContent: "center", rowGap: 0 },
  label: { maxWidth: "66%" },
});
