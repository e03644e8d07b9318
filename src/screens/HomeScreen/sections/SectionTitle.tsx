/*
 * Renders a section's heading, marked as one for screen readers. Without text it renders nothing,
 * so its bottom margin goes too.
 */
import { StyleSheet } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";

export function SectionTitle({ children }: { children?: string }) {
  if (!children) return null;
  return (
    <AppText role="heading" variant="body2Bold" color={Colors.content.gray.emphasis} style={styles.title}>
      {children}
    </AppText>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 12 },
});
