/*
 * Draws a solid dot over a fainter halo of twice its width, and lets one looping value,
 * `fullness`, set both the halo's opacity and its scale.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, { Easing, useAnimatedStyle, withRepeat, withTiming } from "react-native-reanimated";

import { useAnimation } from "@foundation/motion/useAnimation";

type Props = { size: number; color: string; containerStyle?: StyleProp<ViewStyle> };

/**
 * Reversing makes the way back as smooth as the way in: a second down to 0, then a second up to 1.
 */
const breathe = () => withRepeat(withTiming(0, { duration: 1000, easing: Easing.ease }), -1, true);

/** A dot whose halo shrinks into it and grows back. Only the dot takes room. */
export function Pulse({ size, color, containerStyle }: Props) {
  const fullness = useAnimation(1, breathe);
  // At 0.5 the opacity is 0.2 and the scale 0.505. The scale stops at 0.01 and never reaches zero.
  const haloStyle = useAnimatedStyle(() => ({
    opacity: 0.4 * fullness.get(),
    transform: [{ scale: 0.01 + 0.99 * fullness.get() }],
  }));
  const disc = (width: number) => ({ width, height: width, borderRadius: 9999, backgroundColor: color });

  return (
    <View style={[styles.container, containerStyle]}>
      <Animated.View style={[styles.halo, disc(size * 2), haloStyle]} />
      <View style={disc(size)} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: "center", justifyContent: "center", pointerEvents: "none" },
  halo: { position: "absolute" },
});
