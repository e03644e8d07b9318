/*
 * Combines the shared font styles with the sizes and colours used for text on the insured profile.
 */
import { StyleSheet } from "react-native";

import { ClassicColors } from "@/components/tokens/ClassicColors";
import { ClassicDimensions } from "@/components/tokens/ClassicDimensions";
import { commonStyles } from "@/components/tokens/commonStyles";

/**
 * Spread after the common style in strong and body, so that its size wins; note keeps the common
 * style's own size.
 */
const line = { fontSize: ClassicDimensions.general_font_size, lineHeight: 19 };

/** The type of the insured profile's cards. */
export const classicText = StyleSheet.create({
  title: { ...commonStyles.semiBoldStyle, fontSize: 15, color: ClassicColors.title_color },
  strong: { ...commonStyles.semiBoldStyle, ...line, color: ClassicColors.title_color },
  body: { ...commonStyles.regularTextStyle, ...line, color: ClassicColors.neutral_dark },
  note: { ...commonStyles.regularTextStyle, color: ClassicColors.neutral_Gray },
});
