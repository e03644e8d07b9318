/*
 * Draws a network level as a row of bars of growing height, and gives the same level in words to
 * screen readers.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { Colors } from "@/components/tokens/Colors";

type Props = {
  /**
   * Drawn from left to right. Each height is also its bar's key, so no two may be equal.
   */
  heights: number[];
  width: number;
  /**
   * A count: 2 of 4 colours positions 0 and 1 and dims 2 and 3.
   */
  lit: number;
  color: string;
  dimColor: string;
  style: StyleProp<ViewStyle>;
};

/** Rising bars on a white disc, the first `lit` of them coloured. */
export function SignalBars({ heights, width, lit, color, dimColor, style }: Props) {
  return (
    <View accessible role="img" aria-label={`Network: ${lit} of ${heights.length} bars`} style={[styles.disc, style]}>
      <View style={styles.bars}>
        {heights.map((height, position) => (
          <View
            key={height}
            style={{ width, height, borderRadius: 1, backgroundColor: position < lit ? color : dimColor }}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 22,
    backgroundColor: Colors.background.additional.white,
  },
  bars: { flexDirection: "row", alignItems: "flex-end", gap: 1.75 },
});
