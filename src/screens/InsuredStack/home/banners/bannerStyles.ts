import { PixelRatio, StyleSheet } from "react-native";

import { ClassicColors } from "@/components/tokens/ClassicColors";
import { colorScheme } from "@/components/tokens/colorScheme";

const fontScale = Math.max(PixelRatio.getFontScale(), 1);

/** Enough for any card. Enlarged texts are higher, and take more lines as well. */
export const CARD_HEIGHT = Math.min(180 * fontScale ** 2, 280);
export const ABOVE_CARDS = 20;

/** The frame that the carousel's cards share. Each fills the width that the carousel gives it. */
export const bannerStyles = StyleSheet.create({
  card: {
    flexGrow: 1,
    justifyContent: "space-between",
    gap: 8,
    padding: 12,
    overflow: "hidden",
    borderRadius: 16,
    backgroundColor: colorScheme.AppWhite,
  },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  texts: { flex: 1 },
  panel: { gap: 6, padding: 8, borderRadius: 12, backgroundColor: ClassicColors.transparent_orange },
  centred: { alignItems: "center" },
});
