/*
 * Shows a fixed notice about the usual time to reach a doctor; it takes no props and keeps no
 * state, so the wording stays the same however long the wait really lasts.
 */
import { StyleSheet } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";

export function ConnectionInfoCard() {
  return (
    <CustomFontTextView variant="label" style={styles.card}>
      Usually, it takes 2-3 minutes to connect with the doctor. Please be patient while we connect you.
    </CustomFontTextView>
  );
}

const styles = StyleSheet.create({
  card: {
    zIndex: 1,
    padding: 16,
    borderRadius: 16,
    textAlign: "center",
    color: ClassicColors.orange_text,
    backgroundColor: ClassicColors.transparent_orange,
  },
});
