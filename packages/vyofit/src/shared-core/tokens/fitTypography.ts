/** Each face is a family of one weight, so a style names no weight. */
const face = (weight: "Regular" | "Medium" | "SemiBold" | "Bold", fontSize: number, lineHeight: number) => ({
  fontFamily: `DMSans-${weight}`,
  fontSize,
  lineHeight,
});

export const fitTypography = {
  h1Bold: face("Bold", 24, 28),
  h1SemiBold: face("SemiBold", 24, 28),
  h1Regular: face("Regular", 24, 28),
  h2SemiBold: face("SemiBold", 20, 24),
  h2Medium: face("Medium", 20, 24),
  h2Regular: face("Regular", 20, 24),
  body1SemiBold: face("SemiBold", 18, 22),
  body1Medium: face("Medium", 18, 22),
  body1Regular: face("Regular", 18, 22),
  body2Regular: face("Regular", 16, 20),
  body2Medium: face("Medium", 16, 20),
  body2SemiBold: face("SemiBold", 16, 20),
  body2Bold: face("Bold", 16, 20),
  body3Medium: face("Medium", 14, 18),
  body3Bold: face("Bold", 14, 20),
  body3Regular: face("Regular", 14, 18),
  captionRegular: face("Regular", 12, 14),
  captionMedium: face("Medium", 12, 14),
  caption2Medium: face("Medium", 10, 14),
  caption3Regular: face("Regular", 11, 14),
  caption3SemiBold: face("SemiBold", 11, 14),
};
