/*
 * Draws the columns as a smooth line over a fading area, in a strip that scrolls sideways when it
 * is wider than the screen. The measured size of the strip gives each value a spot, and the curve,
 * the fill and the bubble all use those spots. The dots are laid out by the columns instead, so
 * both ways of placing must keep agreeing.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import Svg, { Defs, LinearGradient, Path, Stop } from "react-native-svg";

import { within } from "../shared-core/format/numbers";
import { background, content } from "../shared-core/tokens/FitColors";
import { Caption } from "../shared-core/ui/FitText";
import { Disc } from "../shared-core/ui/layout";
import { useSize } from "../shared-core/ui/useSize";
import { LABEL_BAND, PlotColumn, type PlotProps } from "./plot";

/**
 * The least width of a column: 30 of them make a strip of 1500 that scrolls, while a few stretch
 * to fill the view.
 */
const COLUMN_WIDTH = 50;
const DOT = 17;
/**
 * `rise` is how far the bubble's top lies above its spot, and `margin` how close it may come to
 * the strip's edges.
 */
const BUBBLE = { width: 110, rise: 50, margin: 4 };

type Spot = { x: number; y: number };

/** A curve through the spots that is level at each of them. */
function curveThrough(spots: Spot[]) {
  const steps = spots.map(({ x, y }, index) => {
    const from = spots[index - 1];
    // The first spot has nothing before it, so the pen only moves there.
    if (!from) return `M${x},${y}`;
    // Two quadratic curves meet halfway, each with its control point level with its own end. From
    // (0,0) to (100,40) they meet at (50,20), with controls at (25,0) and (75,40), which lie on
    // one line through the middle and so leave no kink.
    const middle = { x: (from.x + x) / 2, y: (from.y + y) / 2 };
    return `Q${(middle.x + from.x) / 2},${from.y} ${middle.x},${middle.y} Q${(middle.x + x) / 2},${y} ${x},${y}`;
  });
  return steps.join(" ");
}

/** The area under the curve, fading towards the baseline. */
function renderFillDecorator(spots: Spot[], baseline: number, color: string) {
  // A single spot encloses no area, so nothing is filled.
  const [first, second] = spots;
  if (!first || !second) return null;
  return (
    <>
      <Defs>
        <LinearGradient id="activity-fill" x1="0" y1="0" x2="0" y2="1">
          <Stop offset={0} stopColor={color} stopOpacity={0.25} />
          <Stop offset={0.9555} stopColor={color} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Path d={`${curveThrough(spots)} V${baseline} H${first.x} Z`} fill="url(#activity-fill)" />
    </>
  );
}

export function LinePlot({ columns, heightOf, color, unit }: PlotProps) {
  const { width, height, onLayout } = useSize();
  // No spot has the index -1, so there is no bubble before the first press. Pressing the same
  // column again keeps it open, unlike in the bar form.
  const [selected, setSelected] = useState(-1);
  // SVG counts y downwards, so heights are subtracted from this line.
  const baseline = height - LABEL_BAND;
  const step = width / columns.length;
  // The half step puts a spot in the middle of its column, under the dot: seven columns on a width
  // of 350 have their spots at 25, 75 and so on to 325.
  const spots = columns.map((column, index) => ({
    ...column,
    x: step * (index + 0.5),
    y: baseline - heightOf(column.value),
  }));
  const chosen = spots[selected];

  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      <View onLayout={onLayout} style={[styles.plot, { minWidth: columns.length * COLUMN_WIDTH }]}>
        <Svg width={width} height={height} style={StyleSheet.absoluteFill}>
          {renderFillDecorator(spots, baseline, color)}
          <Path d={curveThrough(spots)} fill="none" stroke={color} strokeWidth={2} />
        </Svg>
        {columns.map((column, index) => (
          <PlotColumn key={index} column={column} unit={unit} selected={false} onPress={() => setSelected(index)}>
            <Disc size={DOT} color={color} style={[styles.dot, { bottom: heightOf(column.value) - DOT / 2 }]} />
          </PlotColumn>
        ))}
        {chosen && (
          <View
            style={[
              styles.bubble,
              {
                backgroundColor: color,
                left: within(chosen.x - BUBBLE.width / 2, BUBBLE.margin, width - BUBBLE.width - BUBBLE.margin),
                top: Math.max(BUBBLE.margin, chosen.y - BUBBLE.rise),
              },
            ]}
          >
            <Caption variant="caption2Medium" color={content.gray.white}>
              {chosen.name}
            </Caption>
            <Caption color={content.gray.white}>
              {chosen.value} {unit}
            </Caption>
          </View>
        )}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 1 },
  plot: { flexGrow: 1, flexDirection: "row" },
  dot: { borderWidth: 3, borderColor: background.gray.white },
  bubble: {
    position: "absolute",
    width: BUBBLE.width,
    alignItems: "center",
    padding: 5,
    borderRadius: 8,
    pointerEvents: "none",
  },
});
