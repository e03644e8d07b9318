/*
 * Lays out a bordered strip of buttons side by side. The bar sets the gaps, and the `flex: 1` of
 * each button splits the width evenly.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Button, type ButtonProps } from "@/components/buttons/Button";
import { ClassicColors } from "@/components/tokens/ClassicColors";

/** Holds buttons of equal width at the foot of a screen. */
export const ActionBar = ({ children }: { children: ReactNode }) => <View style={styles.bar}>{children}</View>;

/**
 * Props are spread last, so a caller's `look`, `size` or `style` replaces the default; a caller's
 * own `style` must repeat `flex: 1`.
 */
export const ActionBarButton = (props: ButtonProps) => (
  <Button look="navy" size="large" style={styles.button} {...props} />
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: ClassicColors.separator_color,
    backgroundColor: ClassicColors.white,
  },
  button: { flex: 1 },
});
