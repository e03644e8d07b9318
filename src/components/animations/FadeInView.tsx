/*
 * Drives the opacity of an animated wrapper from a value that `useAnimation` starts at 0 and
 * `appear` takes to 1.
 */
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import Animated, { Easing, useAnimatedStyle, withTiming } from "react-native-reanimated";

import { useAnimation } from "@foundation/motion/useAnimation";

/**
 * A function, so that each run can get a fresh animation; the easing starts slowly.
 */
const appear = () => withTiming(1, { duration: 500, easing: Easing.in(Easing.ease) });

/** Fades its children in each time it is shown anew. */
export function FadeInView({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const opacity = useAnimation(0, appear);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return <Animated.View style={[style, fade]}>{children}</Animated.View>;
}
