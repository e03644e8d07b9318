import type { ReactNode } from "react";
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from "react-native";

import { Picture, type PictureSource, type PictureStyle } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { Loader } from "../feedback/Loader";
import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicColors } from "../tokens/ClassicColors";
import { ClassicDimensions } from "../tokens/ClassicDimensions";

type Props = {
  children?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  selected?: boolean;
  /** What a screen reader says, where the text alone is not enough. */
  label?: string;
  /** Shows a spinner in place of the left picture. */
  loading?: boolean;
  loadingStyle?: ViewStyle & { color?: string };
  img?: PictureSource;
  /** Whether `rightImg` is shown. */
  rightImage?: boolean;
  rightImg?: PictureSource;
  imgStyle?: PictureStyle;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** An orange button with a picture before or after its label. */
export function DrawableButton({
  children,
  onPress,
  loading,
  loadingStyle,
  img,
  rightImage,
  rightImg,
  imgStyle,
  style,
  textStyle,
  ...control
}: Props) {
  const picture = (source: PictureSource) => (source ? <Picture source={source} size={16} style={imgStyle} /> : null);

  return (
    <Touchable
      label={typeof children === "string" ? children : undefined}
      {...control}
      aria-busy={loading}
      onPress={() => onPress?.()}
      pressedOpacity={1}
      style={[styles.box, style]}
    >
      {loading ? <Loader color={loadingStyle?.color ?? ClassicColors.white} style={loadingStyle} /> : picture(img)}
      <CustomFontTextView numberOfLines={1} allowFontScaling={false} style={[styles.label, textStyle]}>
        {children}
      </CustomFontTextView>
      {rightImage && picture(rightImg)}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: ClassicColors.app_orange,
    borderColor: ClassicColors.app_orange,
    borderRadius: ClassicDimensions.border_radius,
  },
  label: { flexShrink: 1, color: ClassicColors.white, textAlign: "center", marginLeft: 2 },
});
