import { StyleSheet, Text, type TextProps } from "react-native";

import { ClassicColors } from "../tokens/ClassicColors";
import { ClassicDimensions } from "../tokens/ClassicDimensions";
import { MAX_FONT_SCALE, withFace } from "./withFace";

/** The text of the classic screens: black, size 12, in the platform's face unless the style names one. */
export function CustomFontTextView({ style, numberOfLines, ...props }: TextProps) {
  return (
    <Text
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      textBreakStrategy="highQuality"
      {...props}
      numberOfLines={numberOfLines || undefined}
      style={withFace([styles.text, style])}
    />
  );
}

const styles = StyleSheet.create({
  text: { color: ClassicColors.black, fontSize: ClassicDimensions.small_font_size },
});
