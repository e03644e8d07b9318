/*
 * Wraps its children in a padded white strip with a line on top. It doesn't position itself, so
 * the screen has to place it.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Colors } from "../tokens/Colors";

/** The white strip that holds a redesigned screen's button. */
export function FooterBar({ children }: { children: ReactNode }) {
  return <View style={styles.bar}>{children}</View>;
}

const styles = StyleSheet.create({
  bar: {
    padding: 16,
    borderTopWidth: 1,
    borderTopColor: Colors.stroke.gray.disable,
    backgroundColor: Colors.background.additional.white,
  },
});
