import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { ClassicColors } from "@/components/tokens/ClassicColors";

const BARS = [
  { width: "70%", height: 32 },
  { width: "45%", height: 18 },
  { width: "100%", height: 1 },
  { width: "60%", height: 18 },
  { width: "50%", height: 18 },
] as const;

/** Stands in for a plan that has not loaded, or that came without its names. */
export function PlanPlaceholder({ style }: { style: StyleProp<ViewStyle> }) {
  return (
    <View style={[style, styles.frame]}>
      <View style={styles.pair}>
        <View style={[styles.bar, styles.short]} />
        <View style={[styles.bar, styles.short]} />
      </View>
      {BARS.map((size) => (
        <View key={size.width} style={[styles.bar, size]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { justifyContent: "space-between" },
  pair: { flexDirection: "row", justifyContent: "space-between" },
  bar: { borderRadius: 6, backgroundColor: ClassicColors.listing_separator },
  short: { width: "25%", height: 18 },
});
