/*
 * Layout styles that the order widgets share.
 */
import { StyleSheet } from "react-native";

import { ClassicColors } from "@/components/tokens/ClassicColors";
import { overlays } from "@/components/tokens/overlays";

/**
 * In a row, `fill` takes up the space that is left, while `shrink` keeps its natural width and
 * gives way only when room is short.
 */
export const orderStyles = StyleSheet.create({
  page: { width: "100%", maxWidth: 600, alignSelf: "center", gap: 12, padding: 16 },
  card: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: ClassicColors.white, boxShadow: overlays.cardShadow },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  spread: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
  fill: { flex: 1 },
  shrink: { flexShrink: 1 },
});
