import type { ReactNode } from "react";
import { StyleSheet, View, type StyleProp, type TextStyle } from "react-native";

import { Picture, type PictureSource, type PictureStyle } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { ClassicDimensions } from "../tokens/ClassicDimensions";
import { CustomFontTextView } from "./CustomFontTextView";

type Props = {
  children?: ReactNode;
  img?: PictureSource;
  /** Puts the picture after the text. */
  right?: boolean;
  /** Tints the picture, only when it stands on the right. */
  tintColor?: string;
  drawableStyle?: PictureStyle;
  numberOfLines?: number;
  /** Applied to both the row and the text. */
  style?: StyleProp<TextStyle>;
  onPress?: () => void;
};

/** A text with a picture beside it. It is a button only when it has an action. @public */
export function DrawableTextView({
  children,
  img,
  right,
  tintColor,
  drawableStyle,
  numberOfLines,
  style,
  onPress,
}: Props) {
  const picture = img ? (
    <Picture source={img} size={16} tintColor={right ? tintColor : undefined} style={drawableStyle} />
  ) : null;
  const content = (
    <>
      {!right && picture}
      <CustomFontTextView
        allowFontScaling={false}
        numberOfLines={numberOfLines}
        style={[styles.text, style, styles.noUnderline]}
      >
        {children}
      </CustomFontTextView>
      {right && picture}
    </>
  );

  if (!onPress) return <View style={[styles.row, style]}>{content}</View>;
  return (
    <Touchable onPress={() => onPress()} pressedOpacity={1} style={[styles.row, style]}>
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  text: { flexShrink: 1, marginHorizontal: ClassicDimensions.small },
  noUnderline: { borderBottomWidth: 0 },
});
