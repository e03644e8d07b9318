/*
 * Stacks optional children above one full-width button on a white, shadowed strip.
 */
import type { ComponentProps, ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Pressable } from "../buttons/Pressable";
import { ClassicColors } from "../tokens/ClassicColors";
import { overlays } from "../tokens/overlays";

/** The foot of a classic form: its one wide button. */
export function ButtonBar({ children, ...button }: ComponentProps<typeof Pressable> & { children?: ReactNode }) {
  // `style` comes after the spread, so a style passed by the caller is replaced and the button
  // stays full width. `children` go above the button, not into it.
  return (
    <View style={styles.bar}>
      {children}
      <Pressable {...button} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 12, padding: 16, backgroundColor: ClassicColors.white, boxShadow: overlays.barShadow },
  button: { width: "100%" },
});
