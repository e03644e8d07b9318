/*
 * Wraps the platform `Text` with the app's typography, colour and font scaling, and passes the
 * same props to `useLiveText` for announcements.
 */
import { Text, type TextProps, type TextStyle } from "react-native";

import { useLiveText } from "@foundation/text/announce";
import { linesWhenEnlarged } from "@foundation/text/linesWhenEnlarged";
import { MAX_FONT_SCALE, withFace } from "@foundation/text/withFace";

import { Colors } from "../tokens/Colors";
import { typography, type TypographyVariant } from "../tokens/typography";

type Props = TextProps & { variant?: TypographyVariant; color?: string; align?: TextStyle["textAlign"] };

/** The text of the redesigned screens. */
export function AppText({
  variant = "body3Regular",
  color = Colors.content.gray.default,
  align,
  style,
  ...props
}: Props) {
  useLiveText(props);
  // Order matters: a caller may override `maxFontSizeMultiplier`, but `numberOfLines` and `style`
  // come after the spread, so the computed values stand. The caller's style is last in its list.
  return (
    <Text
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      {...props}
      numberOfLines={linesWhenEnlarged(props)}
      style={withFace([typography[variant], { color, textAlign: align }, style])}
    />
  );
}
