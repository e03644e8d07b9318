/**
 * Ties each DM Sans face to its weight in four bases, and builds the scale by spreading one base
 * and adding a size and a line height. The keys of the scale then become the variant names that
 * components accept.
 */
const regular = { fontFamily: "DMSans-Regular", fontWeight: "400" } as const;
const medium = { fontFamily: "DMSans-Medium", fontWeight: "500" } as const;
const semiBold = { fontFamily: "DMSans-SemiBold", fontWeight: "600" } as const;
const bold = { fontFamily: "DMSans-Bold", fontWeight: "700" } as const;

/**
 * As a union of the four bases, it refuses a mixed pair such as the bold face with weight "400".
 * That works only while the bases are `as const`; widened to strings, any pair would pass.
 */
type TypographyStyle = (typeof regular | typeof medium | typeof semiBold | typeof bold) & {
  fontSize: number;
  lineHeight: number;
};

/** The redesigned type scale. It carries no colour: add one from `Colors.content`. */
export const typography = {
  h1Bold: { ...bold, fontSize: 24, lineHeight: 28 },
  h2SemiBold: { ...semiBold, fontSize: 20, lineHeight: 24 },
  h2Medium: { ...medium, fontSize: 20, lineHeight: 24 },
  body1SemiBold: { ...semiBold, fontSize: 18, lineHeight: 22 },
  body1Medium: { ...medium, fontSize: 18, lineHeight: 22 },
  body1Regular: { ...regular, fontSize: 18, lineHeight: 22 },
  body2Regular: { ...regular, fontSize: 16, lineHeight: 20 },
  body2Medium: { ...medium, fontSize: 16, lineHeight: 20 },
  body2Bold: { ...bold, fontSize: 16, lineHeight: 20 },
  body3Medium: { ...medium, fontSize: 14, lineHeight: 18 },
  body3Bold: { ...bold, fontSize: 14, lineHeight: 20 },
  body3Regular: { ...regular, fontSize: 14, lineHeight: 18 },
  captionRegular: { ...regular, fontSize: 12, lineHeight: 14 },
  captionMedium: { ...medium, fontSize: 12, lineHeight: 14 },
  caption2Medium: { ...medium, fontSize: 10, lineHeight: 14 },
} satisfies Record<string, TypographyStyle>;

/**
 * The names stay exact because the scale uses `satisfies`; annotated as a `Record<string, ...>`,
 * it would make this type plain `string`.
 */
export type TypographyVariant = keyof typeof typography;
