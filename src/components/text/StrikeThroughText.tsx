import { useState, type ReactNode } from "react";
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from "react-native";

import { Colors } from "../tokens/Colors";
import { type TypographyVariant } from "../tokens/typography";
import { AppText } from "./AppText";

type Props = {
  children?: ReactNode;
  typographyStyle?: TypographyVariant;
  textAlign?: keyof typeof ALIGNMENTS;
  textStyle?: StyleProp<TextStyle>;
  lineColor?: string;
  /** The thickness of the strike. */
  lineHeight?: number;
  style?: StyleProp<ViewStyle>;
};

const ALIGNMENTS = { left: "flex-start", center: "center", right: "flex-end" } as const;

/** An old price: one coloured line across the middle of the text, as long as its widest line. */
export function StrikeThroughText({
  children,
  typographyStyle = "captionRegular",
  textAlign = "left",
  textStyle,
  lineColor = Colors.content.danger.emphasis,
  lineHeight = 1,
  style,
}: Props) {
  // The browser reports no text layout. There the line spans the text's box, which hugs it unless it wraps.
  const [widestLine, setWidestLine] = useState<number>();
  const alignItems = ALIGNMENTS[textAlign];

  return (
    <View style={[{ alignItems }, style]}>
      <View style={[styles.hug, { alignItems }]}>
        <AppText
          variant={typographyStyle}
          align={textAlign}
          style={textStyle}
          onTextLayout={({ nativeEvent }) => setWidestLine(Math.max(0, ...nativeEvent.lines.map((line) => line.width)))}
        >
          {children}
        </AppText>
        <View
          testID="strike"
          style={[styles.strike, { width: widestLine ?? "100%", height: lineHeight, backgroundColor: lineColor }]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  hug: { maxWidth: "100%" },
  strike: { position: "absolute", top: "50%", pointerEvents: "none" },
});
