import { StyleSheet } from "react-native";

import { Colors } from "@/components/tokens/Colors";

export const labStyles = StyleSheet.create({
  fill: { flex: 1 },
  /** The texts beside a card's picture. */
  texts: { flex: 1, gap: 4 },
  inline: { flexDirection: "row", alignItems: "center", gap: 6 },
  wrapping: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 6 },
  stack: { gap: 12 },
  page: { gap: 16, padding: 16 },
  list: { paddingHorizontal: 16, paddingBottom: 16 },
  spaced: { marginBottom: 12 },
  chosen: { borderColor: Colors.stroke.primary.default, backgroundColor: Colors.background.primary.light },
  dimmed: { opacity: 0.5 },
});
