/*
 * A horizontal ruler built on SnapList, with one tick for each whole number from min to max. The
 * list works in tick indexes counted from 0, so min is taken off the value on the way in and added
 * back in onSelect and in the labels. The parent holds the value.
 */
import { StyleSheet, View } from "react-native";

import { SnapList } from "@foundation/scroll/SnapList";

import { background } from "../../shared-core/tokens/FitColors";
import { Caption } from "../../shared-core/ui/FitText";
import { useSize } from "../../shared-core/ui/useSize";

const CELL = 9;
const TICKS = { minor: "#E6E8EC", major: "#9AA3AF" };

/**
 * Shared by the ruler and the slider. The value is expected to lie within min and max, both of
 * which can be chosen.
 */
export interface ScaleProps {
  label: string;
  value: number;
  /** The value as a screen reader says it. */
  valueText: string;
  min: number;
  max: number;
  onChange: (value: number) => void;
}

/** Whole numbers on a ruler that slides under a fixed mark. */
export function RulerPicker({
  value,
  min,
  max,
  formatLabel,
  onChange,
  ...names
}: ScaleProps & { formatLabel: (value: number) => string }) {
  const { width, onLayout } = useSize();

  // Every fifth tick counted from min is long and labelled, not every multiple of five: a ruler
  // from 48 has labels at 48, 53 and 58.
  const renderTick = (tick: number) => (
    <View style={styles.cell}>
      <View style={tick % 5 === 0 ? styles.major : styles.minor} />
      {tick % 5 === 0 && (
        <Caption allowFontScaling={false} align="center" style={styles.label}>
          {formatLabel(min + tick)}
        </Caption>
      )}
    </View>
  );

  // The list waits for a measured width, which it needs as its length. A range of 120 to 220 has
  // 101 ticks, both ends included, and 170 is tick 50.
  return (
    <View style={styles.ruler} onLayout={onLayout}>
      {width > 0 && (
        <SnapList
          {...names}
          horizontal
          count={max - min + 1}
          index={value - min}
          itemSize={CELL}
          length={width}
          renderItem={renderTick}
          onSelect={(tick) => onChange(min + tick)}
        />
      )}
      <View style={styles.indicator}>
        <View style={styles.diamond} />
        <View style={styles.diamond} />
      </View>
    </View>
  );
}

/**
 * A label is 30 wide in a cell of 9, so it spreads over its neighbours, which have no label of
 * their own.
 */
const styles = StyleSheet.create({
  ruler: { height: 60 },
  cell: { width: CELL, height: 60, paddingBottom: 20, alignItems: "center", justifyContent: "flex-end" },
  minor: { width: 1, height: 14, backgroundColor: TICKS.minor },
  major: { width: 1, height: 24, backgroundColor: TICKS.major },
  label: { position: "absolute", bottom: 2, width: 30, maxWidth: 30, fontSize: 10, pointerEvents: "none" },
  indicator: {
    position: "absolute",
    top: 0,
    bottom: 0,
    left: "50%",
    marginLeft: -1,
    width: 2,
    alignItems: "center",
    justifyContent: "space-between",
    backgroundColor: background.accent.default,
    pointerEvents: "none",
  },
  diamond: {
    width: 10,
    height: 10,
    marginVertical: -5,
    backgroundColor: background.accent.default,
    transform: [{ rotate: "45deg" }],
  },
});
