/*
 * Frame and row styles shared by the cards of the profile tabs, so that borders, padding and
 * spacing match.
 */
import { StyleSheet } from "react-native";

import { Colors } from "@/components/tokens/Colors";

export const cardStyles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderWidth: 1, borderRadius: 12, borderColor: Colors.stroke.gray.disable },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  spread: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 8 },
});
