import type { ReactNode } from "react";
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { Loader } from "../feedback/Loader";
import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicColors } from "../tokens/ClassicColors";
import { ClassicDimensions } from "../tokens/ClassicDimensions";
import { OPEN_SANS } from "../tokens/commonStyles";

type Props = {
  children?: ReactNode;
  onPress?: () => void;
  /** Ignores presses. The look stays: grey the box through `style`. */
  disabled?: boolean;
  /** Shows a spinner in place of the label. Presses still count unless `disabled`. */
  loading?: boolean;
  loaderSize?: number;
  /** What a screen reader says, where the text alone is not enough. */
  label?: string;
  pressedOpacity?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  adjustsFontSizeToFit?: boolean;
  allowFontScaling?: boolean;
};

/** The filled button of the classic screens. Its size comes from `style`. */
export function Button({
  children,
  onPress,
  disabled,
  loading,
  loaderSize,
  label,
  pressedOpacity = 1,
  style,
  textStyle,
  ...textProps
}: Props) {
  return (
    <Touchable
      label={label ?? (typeof children === "string" ? children : undefined)}
      aria-busy={loading}
      disabled={disabled}
      onPress={() => onPress?.()}
      pressedOpacity={pressedOpacity}
      style={[styles.box, style]}
    >
      {loading ? (
        <Loader size={loaderSize} color={ClassicColors.white} />
      ) : (
        <CustomFontTextView numberOfLines={1} style={[styles.label, textStyle]} {...textProps}>
          {children}
        </CustomFontTextView>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: ClassicColors.app_orange,
    borderRadius: ClassicDimensions.border_radius,
  },
  label: {
    fontFamily: OPEN_SANS,
    color: ClassicColors.white,
    textAlign: "center",
    paddingHorizontal: ClassicDimensions.medium,
  },
});
