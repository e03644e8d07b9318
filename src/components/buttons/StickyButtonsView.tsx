/*
 * Lays out a padded, shadowed bar that holds optional caller content and then one button. The bar
 * keeps no state: the text, the press handler and the disabled flag all come from the caller on
 * each render. The bottom safe-area inset is the one value it reads for itself.
 */
import type { ReactNode } from "react";
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { ToastFreeZone } from "@foundation/overlays/ToastFreeZone";

import { ClassicColors } from "../tokens/ClassicColors";
import { ClassicDimensions } from "../tokens/ClassicDimensions";
import { commonStyles } from "../tokens/commonStyles";
import { Button, type ButtonProps } from "./Button";

type Props = {
  /**
   * Called as a plain function during render, not mounted as a component, so a hook inside it
   * would count as a hook of this bar.
   */
  renderTopView?: () => ReactNode;
  getButtonText?: string;
  onButtonPressed?: () => void;
  isDisabled?: boolean;
  commits?: ButtonProps["commits"];
  mainContainerStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
};

/** The bar at the foot of a screen: one full-width button, with free content above it. */
export function StickyButtonsView({
  renderTopView,
  getButtonText,
  onButtonPressed,
  isDisabled,
  commits,
  mainContainerStyle,
  buttonStyle,
  buttonTextStyle,
}: Props) {
  const { bottom } = useSafeAreaInsets();

  // Later styles win. A background in `buttonStyle` therefore replaces the disabled grey too, and
  // a `marginBottom` there replaces the inset, while `semiBoldStyle` comes last and overrides the
  // same keys in `buttonTextStyle`. With an inset of 34 the button ends 34 + 16 = 50 points above
  // the foot of the bar.
  return (
    <ToastFreeZone style={[styles.bar, mainContainerStyle]}>
      {renderTopView?.()}
      <Button
        onPress={onButtonPressed}
        disabled={isDisabled}
        commits={commits}
        pressedOpacity={0.7}
        allowFontScaling={false}
        style={[styles.button, { marginBottom: bottom }, isDisabled && styles.disabled, buttonStyle]}
        textStyle={[styles.label, buttonTextStyle, commonStyles.semiBoldStyle]}
      >
        {getButtonText}
      </Button>
    </ToastFreeZone>
  );
}

const styles = StyleSheet.create({
  bar: { padding: 16, backgroundColor: ClassicColors.white, boxShadow: "0 5px 13px rgba(0, 0, 0, 0.36)" },
  button: { width: "100%", borderRadius: 4 },
  disabled: { backgroundColor: ClassicColors.app_gray },
  label: { fontSize: ClassicDimensions.large_font_size, paddingVertical: 16 },
});
