import type { PropsWithChildren } from "react";
import { Text, type TextProps, type TextStyle } from "react-native";

import { useLiveText } from "@foundation/text/announce";
import { linesWhenEnlarged } from "@foundation/text/linesWhenEnlarged";
import { MAX_FONT_SCALE, withFace } from "@foundation/text/withFace";

import { content } from "../tokens/FitColors";
import { fitTypography } from "../tokens/fitTypography";

export type FitTextProps = TextProps & {
  variant?: keyof typeof fitTypography;
  color?: string;
  align?: TextStyle["textAlign"];
};

export function FitText({
  variant = "body3Regular",
  color = content.gray.default,
  align,
  style,
  ...props
}: FitTextProps) {
  useLiveText(props);
  return (
    <Text
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      {...props}
      numberOfLines={linesWhenEnlarged(props)}
      style={withFace([fitTypography[variant], { color, textAlign: align }, style])}
    />
  );
}

/** Bold words inside a text, in its size and colour. */
export function Strong({ color, children }: PropsWithChildren<{ color?: string }>) {
  return <Text style={[{ fontFamily: "DMSans-Bold" }, color !== undefined && { color }]}>{children}</Text>;
}

/** Small print in the secondary grey. */
export function Caption(props: FitTextProps) {
  return <FitText variant="captionRegular" color={content.gray.secondary} {...props} />;
}
