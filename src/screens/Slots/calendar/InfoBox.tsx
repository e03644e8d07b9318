/*
 * Shows a titled box with one check-marked row for each term, and nothing when the list is empty,
 * so the title does not stand alone.
 */
import Check from "lucide-react-native/icons/check";
import Info from "lucide-react-native/icons/info";
import { StyleSheet, View } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";

const ICON_COLOR = Colors.content.info.emphasis;

export function InfoBox({ title, termsAndConditions }: { title: string; termsAndConditions: readonly string[] }) {
  if (termsAndConditions.length === 0) return null;

  // The position serves as key, which copes with two equal terms and suits rows that hold no state
  // of their own.
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <Info size={18} color={ICON_COLOR} />
        <AppText variant="body3Bold" color={Colors.content.gray.emphasis} style={styles.text}>
          {title}
        </AppText>
      </View>
      {termsAndConditions.map((term, position) => (
        <View key={position} style={styles.row}>
          <Check size={18} color={ICON_COLOR} />
          <AppText style={styles.text}>{term}</AppText>
        </View>
      ))}
    </View>
  );
}

/**
 * text fills the width beside the icon, so a long term wraps inside the box.
 */
const styles = StyleSheet.create({
  box: { gap: 10, padding: 12, borderRadius: 16, backgroundColor: Colors.background.info.default },
  row: { flexDirection: "row", gap: 8 },
  text: { flex: 1 },
});
