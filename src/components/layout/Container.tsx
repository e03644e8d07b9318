/*
 * Wraps its children in a padded white card with rounded corners.
 */
import type { ReactNode } from "react";
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { ClassicColors } from "../tokens/ClassicColors";

/** The white card of the pharmacy and claim forms. */
export function Container({ children, style }: { children?: ReactNode; style?: StyleProp<ViewStyle> }) {
  // The caller's style comes last, so it can override the card's padding, corners or colour.
  return <View style={[styles.card, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  card: { paddingVertical: 24, paddingHorizontal: 16, borderRadius: 12, backgroundColor: ClassicColors.white },
});
