/*
 * Draws a switch that keeps no on or off state of its own. A press only calls `onChange` with the
 * opposite of `value`; the track and knob move once the owner passes the new `value` back, which
 * sends `progress` towards 0 or 1.
 */
import { StyleSheet } from "react-native";
import Animated, { interpolateColor, useAnimatedStyle, useDerivedValue, withTiming } from "react-native-reanimated";

import { Touchable } from "@foundation/press/Touchable";

import { ClassicColors } from "../tokens/ClassicColors";
import { Colors } from "../tokens/Colors";

type Props = {
  value: boolean;
  onChange: (value: boolean) => void;
  /** What a screen reader calls the switch. */
  label: string;
  activeColor?: string;
  inactiveColor?: string;
  duration?: number;
  disabled?: boolean;
};

/**
 * The track is 32 wide, less 1.6 of padding on either side and the knob's 12.8, so the knob has 16
 * to move in and 15.2 stays within it.
 */
const KNOB_TRAVEL = 15.2;

export function AnimatedSwitch({
  value,
  onChange,
  label,
  activeColor = ClassicColors.body_color,
  inactiveColor = Colors.background.gray.disable,
  duration = 200,
  disabled = false,
}: Props) {
  const progress = useDerivedValue(() => withTiming(value ? 1 : 0, { duration }));
  // Gamma 1 mixes the channels in a straight line; Reanimated's default gamma correction would
  // give other shades on the way.
  const track = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [inactiveColor, activeColor], "RGB", { gamma: 1 }),
  }));
  // Eased a second time, so that the knob trails the colour.
  const knob = useAnimatedStyle(() => ({
    transform: [{ translateX: withTiming(KNOB_TRAVEL * progress.get(), { duration }) }],
  }));

  return (
    <Touchable
      role="switch"
      label={label}
      checked={value}
      disabled={disabled}
      pressedOpacity={1}
      onPress={() => onChange(!value)}
      style={[styles.switch, disabled && styles.disabled]}
    >
      <Animated.View style={[styles.track, track]}>
        <Animated.View style={[styles.knob, knob]} />
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  switch: { width: 32, height: 16 },
  disabled: { opacity: 0.5 },
  track: { flex: 1, justifyContent: "center", paddingHorizontal: 1.6, borderRadius: 24 },
  knob: {
    width: 12.8,
    height: 12.8,
    borderRadius: 6.4,
    backgroundColor: ClassicColors.white,
    boxShadow: "1.6px 0 3.2px rgba(203, 203, 203, 0.25)",
  },
});
