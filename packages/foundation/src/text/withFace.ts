import { StyleSheet, type StyleProp, type TextStyle } from "react-native";

/** Beyond this, enlarged system text no longer fits the controls. */
export const MAX_FONT_SCALE = 1.5;

const SHIPPED_FACE = /^(DMSans|Montserrat|OpenSans)-/;

const isBold = (weight: TextStyle["fontWeight"]) => weight === "bold" || Number(weight) >= 700;

/**
 * Each shipped face is a family of one weight. Given a weight as well, the browser smears it into a false bold and
 * Android falls back to the system font. So the weight is dropped, and bold is drawn with the real bold face.
 */
export function withFace(style: StyleProp<TextStyle>): StyleProp<TextStyle> {
  const { fontWeight, ...rest } = StyleSheet.flatten(style) ?? {};
  const family = rest.fontFamily?.match(SHIPPED_FACE)?.[1];
  if (!family || fontWeight === undefined) return style;
  return isBold(fontWeight) ? { ...rest, fontFamily: `${family}-Bold` } : rest;
}
