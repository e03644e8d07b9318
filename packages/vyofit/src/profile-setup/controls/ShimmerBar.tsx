/*
 * Draws a placeholder bar and moves a translucent white gradient across it without end. The bar
 * clips the gradient, so the band shows only while it passes over.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View, type ViewStyle, useWindowDimensions } from "react-native";
import Animated, { Easing, useAnimatedStyle, withRepeat, withTiming } from "react-native-reanimated";

import { useAnimation } from "@foundation/motion/useAnimation";

import { background } from "../../shared-core/tokens/FitColors";
import { white } from "../../shared-core/tokens/rgba";

const BAND = [white(0), white(0.6), white(0)] as const;

/**
 * The -1 repeats without end. The repeat does not reverse, so each sweep starts again from the
 * left.
 */
const keepSweeping = () => withRepeat(withTiming(1, { duration: 1500, easing: Easing.linear }), -1);

/** A grey bar that stands in for loading content, with a lighter band sweeping over it. */
export function ShimmerBar({ radius = 8, ...size }: Pick<ViewStyle, "width" | "height"> & { radius?: number }) {
  // The band is as wide as the window, so the bar needs no measuring. In a window of 400 it
  // travels from -400 to 400.
  const { width } = useWindowDimensions();
  const place = useAnimation(-1, keepSweeping);
  const sweep = useAnimatedStyle(() => ({ transform: [{ translateX: place.get() * width }] }));

  return (
    <View style={[styles.bar, size, { borderRadius: radius }]}>
      <Animated.View style={[styles.fill, { width }, sweep]}>
        <LinearGradient colors={BAND} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.fill} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { overflow: "hidden", backgroundColor: background.gray.disable },
  fill: { flex: 1 },
});
