/*
 * Builds the variants in two layers: shared fragments pair a face from `commonStyles` with a
 * colour, and each variant spreads one of them and adds its size. `CustomFontTextView` looks a
 * variant up by its key and lists it after the inherited face and before the caller's style.
 */
import { StyleSheet } from "react-native";

import { ClassicColors } from "./ClassicColors";
import { commonStyles } from "./commonStyles";

const strong = { ...commonStyles.semiBoldStyle, color: ClassicColors.title_color };
const body = { ...commonStyles.regularTextStyle, color: ClassicColors.neutral_dark };
const quiet = { ...commonStyles.regularTextStyle, color: ClassicColors.neutral_Gray };
/**
 * The colour has to follow the spread, because the later key wins: put first, it would be replaced
 * by the `title_color` that `strong` carries.
 */
const link = { ...strong, color: ClassicColors.link_color };

/** The type scale of the classic screens: the variants of `CustomFontTextView`. */
export const classicTypography = StyleSheet.create({
  heading: { ...strong, flexShrink: 1, fontSize: 18 },
  title: { ...strong, fontSize: 16 },
  titleSmall: { ...strong, fontSize: 15 },
  strong: { ...strong, fontSize: 14 },
  strongSmall: { ...strong, fontSize: 13, lineHeight: 19 },
  label: { ...strong, fontSize: 12 },
  text: { ...body, fontSize: 14, color: ClassicColors.title_color },
  body: { ...body, fontSize: 14 },
  bodySmall: { ...body, fontSize: 13, lineHeight: 19 },
  caption: { ...body, fontSize: 12 },
  note: { ...quiet, fontSize: 13 },
  muted: { ...quiet, fontSize: 12 },
  struck: { ...quiet, fontSize: 13, textDecorationLine: "line-through" },
  link: { ...link, fontSize: 14, textDecorationLine: "underline" },
  linkSmall: { ...link, fontSize: 12 },
});
