/*
 * Draws the progress through a list of steps from their labels and one index. Each circle and line
 * compares its own position with `current`: lower is done, equal is under way, higher is still to
 * come. Screen readers get the row as a single element with a summary in words.
 */
import Check from "lucide-react-native/icons/check";
import { Fragment } from "react";
import { StyleSheet, View } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";

/**
 * `current` counts from 0. A value equal to the number of labels ticks them all and is read out as
 * "All steps done".
 */
type Props = { labels: readonly string[]; current: number };

const PRIMARY = Colors.background.primary.default;
const CIRCLE = 20;
/**
 * Fixed because the margins of the joining lines are computed from it.
 */
const STEP_WIDTH = 88;

/** A circle for each step, joined by lines: ticked when done, ringed while current. */
export function StepIndicator({ labels, current }: Props) {
  // With three labels and `current` at 1, the first circle is filled and ticked, the line to the
  // second is filled, the second is ringed with a dot, and the rest stays grey. The summary then
  // starts "Step 2 of 3". Labels double as React keys, so they must be distinct.
  return (
    <View
      accessible
      role="group"
      aria-label={
        current < labels.length ? `Step ${current + 1} of ${labels.length}: ${labels[current]}` : "All steps done"
      }
      style={styles.row}
    >
      {labels.map((label, index) => (
        <Fragment key={label}>
          {index > 0 && <View style={[styles.line, index <= current && styles.filled]} />}
          <View style={styles.step}>
            <View style={[styles.circle, index <= current && styles.reached, index < current && styles.filled]}>
              {index < current && <Check size={12} strokeWidth={3} color={Colors.content.additional.white} />}
              {index === current && <View style={[styles.dot, styles.filled]} />}
            </View>
            <AppText
              variant="captionMedium"
              color={index <= current ? PRIMARY : Colors.content.gray.secondary}
              maxFontSizeMultiplier={1.1}
            >
              {label}
            </AppText>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

/**
 * A circle of 20 centred in a step of 88 leaves 34 free on each side, and the line's margins of
 * (20 - 88) / 2 = -34 pull it across that gap. Its top margin of 20 / 2 - 1 = 9 puts the 2 high
 * line on the circles' centre. `filled` must come after `line` in the style array to replace the
 * grey.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", paddingHorizontal: 8, paddingTop: 20, paddingBottom: 12 },
  step: { width: STEP_WIDTH, alignItems: "center", gap: 6 },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 2,
    borderRadius: CIRCLE / 2,
    borderColor: Colors.stroke.gray.default,
  },
  reached: { borderColor: PRIMARY },
  dot: { width: 8, height: 8, borderRadius: 4 },
  // Reaches under the labels, up to the circles on either side.
  line: {
    flex: 1,
    height: 2,
    marginTop: CIRCLE / 2 - 1,
    marginHorizontal: (CIRCLE - STEP_WIDTH) / 2,
    backgroundColor: Colors.stroke.gray.default,
  },
  filled: { backgroundColor: PRIMARY },
});
