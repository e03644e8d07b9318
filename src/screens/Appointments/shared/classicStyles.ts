import { StyleSheet } from "react-native";

import { ClassicColors } from "@/components/tokens/ClassicColors";
import { overlays } from "@/components/tokens/overlays";

/** The look that the older appointment screens share. */
export const classic = StyleSheet.create({
  card: {
    gap: 14,
    padding: 16,
    borderRadius: 12,
    backgroundColor: ClassicColors.white,
    boxShadow: overlays.cardShadow,
  },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  fill: { flex: 1 },
  centred: { textAlign: "center" },
  badge: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 4,
  },
});
