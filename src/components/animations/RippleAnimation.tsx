/*
 * Grows a green disc to twice its size over and over, fading it out on the way; scale and opacity
 * both come from one value.
 */
import { StyleSheet, View } from "react-native";
import Animated, { interpolate, useAnimatedStyle, withRepeat, withTiming } from "react-native-reanimated";

import { useAnimation } from "@foundation/motion/useAnimation";

const ONLINE_GREEN = "#39CA36";
const swell = () => withRepeat(withTiming(2, { duration: 2000 }), -1);

/** The ring that swells from behind the picture of a doctor who is online. */
export function RippleAnimation() {
  const scale = useAnimation(1, swell);
  // Halfway between 1.3 and 1.5 the opacity is 0.3. From 1.7 on, the clamp holds it at 0, so the
  // jump from 2 back to 1 happens unseen.
  const ripple = useAnimatedStyle(() => ({
    opacity: interpolate(scale.get(), [1, 1.3, 1.5, 1.7], [1, 0.4, 0.2, 0], "clamp"),
    transform: [{ scale: scale.get() }],
  }));

  return (
    <Animated.View style={[styles.outer, ripple]}>
      <View style={styles.inner} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  outer: { width: 60, height: 60, padding: 5, borderRadius: 30, backgroundColor: ONLINE_GREEN, pointerEvents: "none" },
  inner: { width: 50, height: 50, borderRadius: 25, backgroundColor: ONLINE_GREEN },
});
