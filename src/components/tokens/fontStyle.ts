/*
 * Joins face, weight and colour in two bases, which the entries spread before adding a size.
 */
import { StyleSheet } from "react-native";

import { ClassicColors } from "./ClassicColors";
import { commonStyles } from "./commonStyles";

/**
 * `as const` keeps "600" a literal type; widened to a plain string it would not fit `fontWeight`.
 */
const heading = { ...commonStyles.semiBoldStyle, fontWeight: "600", color: ClassicColors.title_color } as const;
/**
 * `normalXLarge` sets its colour after this spread and so replaces `neutral_dark`.
 */
const normal = { ...commonStyles.regularTextStyle, fontWeight: "600", color: ClassicColors.neutral_dark } as const;

/** The text styles of the pharmacy and claim forms. */
export const fontStyle = StyleSheet.create({
  heading1: { ...heading, fontSize: 24 },
  heading2: { ...heading, fontSize: 16 },
  heading3: { ...heading, fontSize: 14 },
  normalSmall: { ...normal, fontSize: 12 },
  normalLarge: { ...normal, fontSize: 14 },
  normalXLarge: { ...normal, fontSize: 16, color: ClassicColors.title_color },
});
