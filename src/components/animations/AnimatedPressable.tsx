import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import Animated, { interpolateColor, useAnimatedStyle, useDerivedValue, withTiming } from "react-native-reanimated";

import { Touchable, type TouchableProps } from "@foundation/press/Touchable";
import { ANIMATION_DURATION, usePressProgress } from "@foundation/press/usePressProgress";
import { withFace } from "@foundation/text/withFace";

import { Colors } from "../tokens/Colors";
import { typography } from "../tokens/typography";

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

type Props = {
  label: string;
  onPress?: () => void;
  disabled?: boolean;
  type?: keyof typeof ButtonColors;
  commits?: TouchableProps["commits"];
  variation?: "default" | "full_width";
  style?: StyleProp<ViewStyle>;
};

const AnimatedTouchable = Animated.createAnimatedComponent(Touchable);

/** The button of the redesigned screens. */
export function AnimatedPressable({
  label,
  onPress,
  disabled = false,
  type = "primary",
  variation = "full_width",
  commits,
  style,
}: Props) {
  const { DEFAULT, PRESSED, DISABLED, TEXT_DEFAULT, TEXT_PRESSED } = ButtonColors[type];
  const { progress, pressHandlers } = usePressProgress();
  const enabled = useDerivedValue(() => (disabled ? 0 : withTiming(1, { duration: ANIMATION_DURATION.PRESS_OUT })));

  const fill = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(enabled.get() * (1 + progress.get()), [0, 1, 2], [DISABLED, DEFAULT, PRESSED]),
  }));
  const ink = useAnimatedStyle(() => ({
    color: disabled ? TEXT_DISABLED : interpolateColor(progress.get(), [0, 1], [TEXT_DEFAULT, TEXT_PRESSED]),
  }));

  return (
    <AnimatedTouchable
      {...pressHandlers}
      disabled={disabled}
      commits={commits}
      pressedOpacity={1}
      onPress={() => onPress?.()}
      style={[styles.box, type === "outline" && styles.outline, variation === "full_width" && styles.wide, fill, style]}
    >
      <Animated.Text maxFontSizeMultiplier={1} style={[withFace(styles.label), ink]}>
        {label}
      </Animated.Text>
    </AnimatedTouchable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 8,
  },
  outline: { borderWidth: 1, borderColor: stroke.primary.default },
  wide: { width: "100%" },
  label: { ...typography.body2Medium, flexShrink: 1, textAlign: "center" },
});
