import { PixelRatio, type TextProps } from "react-native";

/** What may take more lines, such as a description, is no name: it is cut on purpose, and opens as a whole elsewhere. */
const LINES_OF_A_NAME = 2;

/**
 * The lines that a text may take. A name takes up to twice as many while the system's setting enlarges it; a text that has
 * a cap of its own, or shrinks to fit, keeps to its lines.
 */
export function linesWhenEnlarged(text: TextProps) {
  const { numberOfLines, allowFontScaling = true, maxFontSizeMultiplier, adjustsFontSizeToFit } = text;
  if (!numberOfLines) return undefined;
  const grows = allowFontScaling && !maxFontSizeMultiplier && !adjustsFontSizeToFit && PixelRatio.getFontScale() > 1;
  return grows && numberOfLines <= LINES_OF_A_NAME ? 2 * numberOfLines : numberOfLines;
}
