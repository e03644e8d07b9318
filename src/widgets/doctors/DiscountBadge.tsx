/*
 * Shows a discount text as a small tinted label of at most two lines, or nothing when the text is
 * undefined or empty.
 */
import { type StyleProp, StyleSheet, type TextStyle } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";

export function DiscountBadge({ text, style }: { text: string | undefined; style?: StyleProp<TextStyle> }) {
  if (!text) return null;
  // The caller's style comes last, so it can override the badge's own, such as its radius of 2.
  return (
    <AppText
      variant="caption2Medium"
      color={Colors.content.accent.emphasis}
      numberOfLines={2}
      style={[styles.badge, style]}
    >
      {text}
    </AppText>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexShrink: 1,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 2,
    backgroundColor: Colors.background.accent.tertiary,
  },
});
