/*
 * Wraps the shared `Button` so that its fill and label colours are worked out from animated values
 * instead of switching at once. `type` picks a palette, the handlers of `usePressProgress` move
 * `progress`, and `fill` and `ink` mix the palette's colours from it. `fill` also follows
 * `enabled`, while `ink` reads `disabled` directly.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import Animated, { interpolateColor, useAnimatedStyle, useDerivedValue, withTiming } from "react-native-reanimated";

import { ANIMATION_DURATION, usePressProgress } from "@foundation/press/usePressProgress";

import { Button, type ButtonProps } from "../buttons/Button";
import { CustomFontTextView } from "../text/CustomFontTextView";
import { Colors } from "../tokens/Colors";

const { background, content, stroke } = Colors;
const BLUE_LABEL = { TEXT_DEFAULT: content.primary.default, TEXT_PRESSED: content.primary.emphasis };

const ButtonColors = {
  primary: {
    DEFAULT: background.primary.default,
    PRESSED: background.primary.emphasis,
    DISABLED: stroke.gray.disable,
    TEXT_DEFAULT: content.additional.white,
    TEXT_PRESSED: content.additional.white,
  },
  outline: {
    DEFAULT: background.additional.white,
    PRESSED: background.gray.secondary,
    DISABLED: stroke.gray.disable,
    ...BLUE_LABEL,
  },
  ghost: { DEFAULT: "transparent", PRESSED: background.gray.secondary, DISABLED: "transparent", ...BLUE_LABEL },
};
const TEXT_DISABLED = content.gray.disable;

type Props = Pick<ButtonProps, "commits" | "disabled" | "onPress"> & {
  label: string;
  type?: keyof typeof ButtonColors;
  variation?: "default" | "full_width";
  style?: StyleProp<ViewStyle>;
};

/**
 * Made once at module level: a component created during a render would be a new type each time,
 * and React would remount the button in the middle of a press.
 */
const AnimatedButton = Animated.createAnimatedComponent(Button);
/**
 * `ink` is an animated style, so the text that `Button` draws must be an animated component too;
 * it is handed over as `Label`.
 */
const AnimatedLabel = Animated.createAnimatedComponent(CustomFontTextView);

/** The `Button` of the redesigned screens whose colours ease while a finger is on it. */
export function AnimatedPressable({
  label,
  disabled = false,
  type = "primary",
  variation = "full_width",
  style,
  ...control
}: Props) {
  const { DEFAULT, PRESSED, DISABLED, TEXT_DEFAULT, TEXT_PRESSED } = ButtonColors[type];
  const { progress, pressHandlers } = usePressProgress();
  // Disabling drops this to 0 at once, while enabling eases it up to 1.
  const enabled = useDerivedValue(() => (disabled ? 0 : withTiming(1, { duration: ANIMATION_DURATION.PRESS_OUT })));

  // A single number covers three states: 0 is disabled whatever `progress` says, 1 is enabled at
  // rest and 2 is fully pressed. Half pressed gives 1 * 1.5 = 1.5, midway between DEFAULT and
  // PRESSED.
  const fill = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(enabled.get() * (1 + progress.get()), [0, 1, 2], [DISABLED, DEFAULT, PRESSED]),
  }));
  const ink = useAnimatedStyle(() => ({
    color: disabled ? TEXT_DISABLED : interpolateColor(progress.get(), [0, 1], [TEXT_DEFAULT, TEXT_PRESSED]),
  }));

  // The label goes in as a plain string child, from which `Button` also takes the name it gives to
  // `Touchable`.
  return (
    <AnimatedButton
      {...control}
      {...pressHandlers}
      look="primary"
      size="medium"
      disabled={disabled}
      pressedOpacity={1}
      allowFontScaling={false}
      Label={AnimatedLabel}
      style={[styles.box, type === "outline" && styles.outline, variation === "full_width" && styles.wide, fill, style]}
      textStyle={ink}
    >
      {label}
    </AnimatedButton>
  );
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: 16, paddingVertical: 12 },
  outline: { borderWidth: 1, borderColor: stroke.primary.default },
  wide: { width: "100%" },
});
