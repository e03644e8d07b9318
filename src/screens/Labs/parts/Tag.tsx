/*
 * Draws a short text as a small rounded label whose tone sets the text colour and the ground
 * behind it together.
 */
import { StyleSheet } from "react-native";

import { AppText } from "@/components/text/AppText";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Colors } from "@/components/tokens/Colors";

/**
 * Tag takes its tone type from these keys, so a tone added here can be used at once, and removing
 * one fails type checking wherever it is passed.
 */
const TONES = {
  saving: { color: ClassicColors.white, ground: ClassicColors.green_color },
  success: { color: Colors.content.success.emphasis, ground: Colors.background.success.light },
  accent: { color: Colors.content.accent.emphasis, ground: Colors.background.accent.secondary },
};

export function Tag({ tone, children }: { tone: keyof typeof TONES; children: string }) {
  const { color, ground } = TONES[tone];
  return (
    <AppText variant="captionMedium" color={color} style={[styles.tag, { backgroundColor: ground }]}>
      {children}
    </AppText>
  );
}

const styles = StyleSheet.create({ tag: { paddingHorizontal: 8, paddingVertical: 4, borderRadius: 11 } });
