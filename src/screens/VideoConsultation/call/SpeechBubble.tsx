/*
 * Draws a coloured box around its children, with a small turned square half showing at one side as
 * its pointer. Touches pass through it.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { overlays } from "@/components/tokens/overlays";

type Props = { points: "left" | "right"; color: string; style?: StyleProp<ViewStyle>; children: ReactNode };

/** A hint that points at its neighbour. */
export function SpeechBubble({ points, color, style, children }: Props) {
  // Box and pointer share this fill to look like one shape; a background in `style` would recolour
  // the box alone.
  const fill = { backgroundColor: color };
  return (
    <View style={[styles.bubble, fill, style]}>
      <View style={[styles.point, fill, { [points]: -4 }]} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    justifyContent: "center",
    padding: 8,
    borderRadius: 8,
    boxShadow: overlays.barShadow,
    pointerEvents: "none",
  },
  point: { position: "absolute", width: 10, height: 10, transform: [{ rotate: "45deg" }] },
});
