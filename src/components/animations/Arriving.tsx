/*
 * Plays an entrance from two shared values that start at 0. The timed one always drives the
 * opacity; the sprung one drives the movement only if `spring` is given. Both wait for the same
 * `delay`.
 */
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
  withSpring,
} from "react-native-reanimated";
import Animated from "react-native-reanimated";

import { useOnMount } from "@foundation/hooks/useOnMount";

type Props = {
  delay?: number;
  duration?: number;
  /** Moves by this spring; only the fade then keeps to `duration`. */
  spring?: { damping: number; mass: number; stiffness: number };
  rise?: number;
  fromScale?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Fades its children in once, as they rise and grow into place. */
export function Arriving({ delay = 0, duration = 300, spring, rise = 0, fromScale = 1, style, children }: Props) {
  const progress = useSharedValue(0);
  const bounce = useSharedValue(0);
  // Both values exist either way, since hooks may not be called conditionally.
  const travel = spring ? bounce : progress;
  useOnMount(() => {
    progress.set(withDelay(delay, withTiming(1, { duration })));
    if (spring) bounce.set(withDelay(delay, withSpring(1, spring)));
  });

  // With `rise` 20, a travel of 0.5 leaves 10 to go. A spring may pass 1, and `interpolate`
  // extends by default, so 1.1 gives -2 and the overshoot shows.
  const motion = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [
      { translateY: interpolate(travel.get(), [0, 1], [rise, 0]) },
      { scale: interpolate(travel.get(), [0, 1], [fromScale, 1]) },
    ],
  }));

  return <Animated.View style={[style, motion]}>{children}</Animated.View>;
}
