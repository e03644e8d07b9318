/*
 * Draws the white, fading-in card that the sections of the visit form have in common. The title is
 * a node and not just a string, so a caller can put a smaller note inside the heading; spacing
 * between children comes from the card's gap.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";

import { FadeInView } from "@/components/animations/FadeInView";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { overlays } from "@/components/tokens/overlays";

export function FeedbackCard({ title, children }: { title: ReactNode; children: ReactNode }) {
  return (
    <FadeInView style={styles.card}>
      <CustomFontTextView role="heading" variant="heading">
        {title}
      </CustomFontTextView>
      {children}
    </FadeInView>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: ClassicColors.white,
    boxShadow: overlays.cardShadow,
  },
});
