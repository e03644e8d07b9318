/*
 * Frames a section of the form: a coloured heading with a card of the section's content below it.
 */
import type { ReactNode } from "react";
import { type LayoutChangeEvent, StyleSheet, View } from "react-native";

import { Container } from "@/components/layout/Container";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";

type Props = { title: string; onLayout?: (event: LayoutChangeEvent) => void; children: ReactNode };

/**
 * onLayout sits on the outer view, so the reported position includes the heading, and a scroll to
 * it brings the heading into view too.
 */
export function FormSectionCard({ title, onLayout, children }: Props) {
  return (
    <View onLayout={onLayout} style={styles.section}>
      <CustomFontTextView role="heading" variant="title" style={styles.title}>
        {title}
      </CustomFontTextView>
      <Container style={styles.card}>{children}</Container>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 10 },
  title: { color: ClassicColors.link_color },
  card: { gap: 16 },
});
