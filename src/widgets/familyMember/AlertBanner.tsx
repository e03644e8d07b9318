/*
 * Shows a short notice beside an info icon on a tinted, rounded background.
 */
import Info from "lucide-react-native/icons/info";
import { StyleSheet, View } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";

/**
 * Shared by the icon and the text so that the two keep the same colour.
 */
const INK = Colors.content.info.emphasis;

export function AlertBanner({ text }: { text: string }) {
  return (
    <View style={styles.banner}>
      <Info size={16} color={INK} />
      <AppText variant="captionRegular" color={INK} style={styles.text}>
        {text}
      </AppText>
    </View>
  );
}

/**
 * The text takes the width beside the icon, so a long notice wraps within the banner instead of
 * running past its edge.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Colors.background.info.default,
  },
  text: { flex: 1 },
});
