/*
 * Draws a row of dots with the active one wider and fully opaque, and presents the row to
 * assistive technology as a single progress bar.
 */
import { StyleSheet, View } from "react-native";

import { Colors } from "@/components/tokens/Colors";

import { DOT, RADIUS } from "./constants";

/**
 * activeIndex counts from 0 but is announced from 1: index 2 with a total of 5 reads "Slide 3 of
 * 5".
 */
export function ProgressDots({ total, activeIndex }: { total: number; activeIndex: number }) {
  return (
    <View
      accessible
      role="progressbar"
      aria-label={`Slide ${activeIndex + 1} of ${total}`}
      aria-valuemin={1}
      aria-valuemax={total}
      aria-valuenow={activeIndex + 1}
      style={styles.row}
    >
      {Array.from({ length: total }, (_, index) => (
        <View key={index} style={[styles.dot, index === activeIndex && styles.active]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "center", gap: DOT.gap },
  dot: {
    width: DOT.size,
    height: DOT.size,
    borderRadius: RADIUS.pill,
    backgroundColor: Colors.background.additional.white,
    opacity: 0.4,
  },
  active: { width: DOT.activeWidth, opacity: 1 },
});
