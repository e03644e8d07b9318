import { StyleSheet } from "react-native";

import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import { overlays } from "@/components/tokens/overlays";

const { regularTextStyle, semiBoldStyle } = commonStyles;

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
  title: { ...semiBoldStyle, fontSize: 16, color: ClassicColors.title_color },
  strong: { ...semiBoldStyle, fontSize: 14, color: ClassicColors.title_color },
  body: { ...regularTextStyle, fontSize: 14, color: ClassicColors.neutral_dark },
  muted: { ...regularTextStyle, color: ClassicColors.neutral_Gray },
  link: { ...semiBoldStyle, color: ClassicColors.link_color },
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
