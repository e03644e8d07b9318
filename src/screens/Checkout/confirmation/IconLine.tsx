/*
 * Draws an icon beside a short text, with one size and colour for the confirmation cards that use
 * it.
 */
import type { LucideIcon } from "lucide-react-native";
import { StyleSheet, View } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";

/**
 * The prop is renamed with a capital because JSX reads a lower-case tag as a built-in element.
 */
export function IconLine({ icon: Icon, text }: { icon: LucideIcon; text: string }) {
  return (
    <View style={styles.line}>
      <Icon size={18} color={Colors.content.primary.default} />
      <AppText variant="body3Medium">{text}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
});
