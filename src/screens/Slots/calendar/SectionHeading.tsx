/*
 * Draws an icon and a title in a row; the title has the heading role for screen readers.
 * DateSection and TimeSection put it above their content.
 */
import type { LucideIcon } from "lucide-react-native";
import { StyleSheet, View } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";

/**
 * The prop is renamed with a capital because JSX takes a lowercase tag for a built-in element.
 */
export function SectionHeading({ icon: Icon, title }: { icon: LucideIcon; title: string }) {
  return (
    <View style={styles.heading}>
      <Icon size={20} color={Colors.content.primary.default} />
      <AppText role="heading" variant="body2Bold" color={Colors.content.gray.emphasis}>
        {title}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: "row", alignItems: "center", gap: 8, marginHorizontal: 16, marginBottom: 12 },
});
