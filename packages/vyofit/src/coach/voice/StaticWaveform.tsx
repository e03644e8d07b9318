/*
 * Draws a fixed waveform whose filled part shows progress. The width decides how many bars appear,
 * and the height scales them.
 */
import { StyleSheet, View } from "react-native";

import { content } from "../../shared-core/tokens/FitColors";
import { Row } from "../../shared-core/ui/layout";

const BAR = 2;
const GAP = 2;

// prettier-ignore
const BAR_HEIGHTS = [
  0.6, 0.35, 0.85, 0.5, 0.7, 0.4, 0.95, 0.55, 0.3, 0.75, 0.5, 0.6, 0.45, 0.8, 0.35, 0.7, 0.55, 0.95, 0.4, 0.65,
  0.5, 0.85, 0.3, 0.6, 0.7, 0.45, 0.8, 0.35, 0.55, 0.65, 0.4, 0.75, 0.5, 0.9, 0.35, 0.6, 0.7, 0.45, 0.55, 0.8,
];

type Props = { width?: number; height?: number; color?: string; activeColor?: string; progress?: number };

/** The same bars for every clip. They fill from the left as `progress` goes from 0 to 1. */
export function StaticWaveform({
  width = 120,
  height = 24,
  color = content.gray.white,
  activeColor,
  progress = 1,
}: Props) {
  // A bar and its gap take 4, so a width of 120 gives 30 bars. At least one is drawn, and from a
  // width of 160 on all 40 are.
  const bars = BAR_HEIGHTS.slice(0, Math.max(1, Math.floor(width / (BAR + GAP))));
  // At half progress 15 of 30 bars are filled; the others are dimmed.
  const filled = Math.round(bars.length * progress);

  return (
    <Row gap={GAP} style={{ width, height }}>
      {bars.map((share, bar) => (
        <View
          key={bar}
          style={[
            styles.bar,
            { height: share * height },
            bar < filled ? { backgroundColor: activeColor ?? color } : { backgroundColor: color, opacity: 0.45 },
          ]}
        />
      ))}
    </Row>
  );
}

/**
 * The minimum keeps bars visible at small heights, where a share of 0.3 could shrink below the
 * bar's width.
 */
const styles = StyleSheet.create({
  bar: { width: BAR, minHeight: BAR, borderRadius: 1 },
});
