import { StyleSheet } from "react-native";

import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";

/** What the cards of both carousels have in common. */
export const carouselStyles = StyleSheet.create({
  card: { padding: 16, borderRadius: 8, backgroundColor: ClassicColors.white },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  texts: { flex: 1, gap: 2 },
  name: { ...commonStyles.semiBoldStyle, fontSize: 14, color: ClassicColors.dark_color },
  detail: { ...commonStyles.regularTextStyle, color: ClassicColors.dark_color },
});
