import { createContext, use } from "react";
import { StyleSheet, Text, type TextProps } from "react-native";

import { useLiveText } from "@foundation/text/announce";
import { linesWhenEnlarged } from "@foundation/text/linesWhenEnlarged";
import { MAX_FONT_SCALE, withFace } from "@foundation/text/withFace";

import { ClassicColors } from "../tokens/ClassicColors";
import { ClassicDimensions } from "../tokens/ClassicDimensions";
import { classicTypography } from "../tokens/classicTypography";

/** Lets a bold span find the bold sibling of the face it inherits. */
const EnclosingFace = createContext<string | undefined>(undefined);

type Props = TextProps & { variant?: keyof typeof classicTypography };

/** The text of the classic screens: black, size 12, in the platform's face unless a variant or style names one. */
export function CustomFontTextView({ variant, style, ...props }: Props) {
  const { children } = props;
  useLiveText(props);
  const drawn = withFace([
    styles.text,
    { fontFamily: use(EnclosingFace) },
    variant && classicTypography[variant],
    style,
  ]);
  const mayHoldSpans = typeof children === "object";

  return (
    <Text
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      textBreakStrategy="highQuality"
      {...props}
      numberOfLines={linesWhenEnlarged(props)}
      style={drawn}
    >
      {mayHoldSpans ? (
        <EnclosingFace value={StyleSheet.flatten(drawn)?.fontFamily}>{children}</EnclosingFace>
      ) : (
        children
      )}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { color: ClassicColors.black, fontSize: ClassicDimensions.small_font_size },
});
