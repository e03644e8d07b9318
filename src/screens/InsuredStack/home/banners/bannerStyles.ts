import { PixelRatio, StyleSheet } from "react-native";

import { ClassicColors } from "@/components/tokens/ClassicColors";
import { colorScheme } from "@/components/tokens/colorScheme";
import { MAX_FONT_SCALE } from "@foundation/text/withFace";

const fontScale = Math.min(PixelRatio.getFontScale(), MAX_FONT_SCALE);

/** Enough for any card, also while the system's setting enlarges its texts. */
export const CARD_HEIGHT = 180 * Math.max(fontScale, 1);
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
