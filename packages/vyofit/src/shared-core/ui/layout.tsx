import { type ViewProps, StyleSheet, View } from "react-native";

import { background, stroke } from "../tokens/FitColors";

type Props = ViewProps & { gap?: number };

/** `spread` pushes the first and last child to the ends. */
export function Row({ gap = 8, spread = false, style, ...props }: Props & { spread?: boolean }) {
  return <View {...props} style={[styles.row, { gap }, spread && styles.spread, style]} />;
}

/** A column that takes the room its neighbours leave. */
export function Fill({ gap, style, ...props }: Props) {
  return <View {...props} style={[styles.fill, { gap }, style]} />;
}

export function Card({ gap = 12, style, ...props }: Props) {
  return <View {...props} style={[cardStyle, { gap }, style]} />;
}

export function Disc({ size, color, style, ...props }: ViewProps & { size: number; color?: string }) {
  return (
    <View
      {...props}
      style={[styles.disc, { width: size, height: size, borderRadius: size / 2, backgroundColor: color }, style]}
    />
  );
}

// Registered, because in the browser a plain style would win over the registered ones that follow it.
export const { cardStyle } = StyleSheet.create({
  cardStyle: {
    padding: 16,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: stroke.gray.light,
    backgroundColor: background.gray.white,
  },
});

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  spread: { justifyContent: "space-between" },
  fill: { flex: 1 },
  disc: { alignItems: "center", justifyContent: "center" },
});
