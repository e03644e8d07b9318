/*
 * Fades a whole skeleton in and out by animating the opacity of a wrapper around it. The pace
 * selects an animation from `PULSES`, while the remaining props go to the inner `Skeleton`. The
 * shapes inside stay still and share the wrapper's fade.
 */
import type { ReactNode } from "react";
import { type DimensionValue, type StyleProp, View, type ViewStyle } from "react-native";
import Animated, { useAnimatedStyle, withRepeat, withTiming } from "react-native-reanimated";

import { useAnimation } from "../animations/useAnimation";
import { Colors } from "../tokens/Colors";
import { Skeleton } from "./Skeleton";

type Props = {
  faintest: number;
  pace?: keyof typeof PULSES;
  label?: string;
  repeat?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/**
 * Returns a function, so an animation is created only when that function is called. The -1 repeats
 * without end, and `true` plays every second run backwards, so the opacity swings back instead of
 * jumping.
 */
const pulse =
  (duration: number, strongest = 1) =>
  () =>
    withRepeat(withTiming(strongest, { duration }), -1, true);
/**
 * A `flicker` peaks at 0.8, while the other two reach full opacity.
 */
const PULSES = { slow: pulse(1000), quick: pulse(500), flicker: pulse(250, 0.8) };

/** A skeleton that pulses as a whole, borders included, between the opacity `faintest` and that of its pace. */
export function PulsingOutline({ faintest, pace = "slow", ...skeleton }: Props) {
  const opacity = useAnimation(faintest, PULSES[pace]);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return (
    <Animated.View style={fade}>
      <Skeleton {...skeleton} />
    </Animated.View>
  );
}

type ShapeProps = { width?: DimensionValue; height: number; radius?: number; style?: StyleProp<ViewStyle> };

/**
 * Has no animation of its own; `style` comes last and may override the size, radius or colour.
 */
export function OutlineShape({ width, height, radius = 4, style }: ShapeProps) {
  return <View style={[{ width, height, borderRadius: radius, backgroundColor: Colors.background.skeleton }, style]} />;
}
