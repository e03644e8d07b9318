import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import Animated from "react-native-reanimated";
import { interpolate, useAnimatedStyle, useSharedValue, withDelay, withTiming } from "react-native-reanimated";

import { useOnMount } from "@foundation/hooks/useOnMount";

type Props = {
  delay?: number;
  duration?: number;
  rise?: number;
  fromScale?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Fades its children in once, as they rise and grow into place. */
export function Arriving({ delay = 0, duration = 300, rise = 0, fromScale = 1, style, children }: Props) {
  const progress = useSharedValue(0);
  useOnMount(() => progress.set(withDelay(delay, withTiming(1, { duration }))));

  const motion = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [
      { translateY: interpolate(progress.get(), [0, 1], [rise, 0]) },
      { scale: interpolate(progress.get(), [0, 1], [fromScale, 1]) },
    ],
  }));

  return <Animated.View style={[style, motion]}>{children}</Animated.View>;
}
