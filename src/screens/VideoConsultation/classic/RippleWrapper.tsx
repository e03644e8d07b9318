/*
 * Draws pulsing circles behind its children while the audio flag is true. Each circle runs its own
 * endless clock and derives its scale from it, so the animation needs no React render per frame.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { Easing, useAnimatedStyle, withRepeat, withTiming } from "react-native-reanimated";

import { colorScheme } from "@/components/tokens/colorScheme";
import { useAnimation } from "@foundation/motion/useAnimation";

type Props = { isAudioEnable?: boolean; children: ReactNode };

/**
 * No growMs may exceed this, or the clock would start over before that circle reached full size.
 */
const CYCLE_MS = 3000;
const CIRCLES = [
  { size: 210, opacity: 0.6, growMs: 3000 },
  { size: 177, opacity: 1, growMs: 2000 },
];

const cycle = () => withRepeat(withTiming(CYCLE_MS, { duration: CYCLE_MS, easing: Easing.linear }), -1);

/**
 * The cosine eases the scale from 0 to 1, and Math.min holds it there until the clock restarts.
 * With growMs 2000 the scale is 0.5 at 1000 ms, 1 at 2000 ms, and stays 1 until 3000 ms.
 */
function Ripple({ size, opacity, growMs }: (typeof CIRCLES)[number]) {
  const time = useAnimation(0, cycle);
  const growing = useAnimatedStyle(() => ({
    transform: [{ scale: (1 - Math.cos(Math.PI * Math.min(1, time.get() / growMs))) / 2 }],
  }));
  return <Animated.View style={[styles.circle, { width: size, height: size, opacity }, growing]} />;
}

/** Grey circles that grow behind a picture while its owner's microphone is on. */
export function RippleWrapper({ isAudioEnable, children }: Props) {
  return (
    <View style={styles.box}>
      {isAudioEnable && CIRCLES.map((circle) => <Ripple key={circle.size} {...circle} />)}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: 210, height: 190, alignItems: "center", justifyContent: "center" },
  circle: { position: "absolute", borderRadius: 105, backgroundColor: colorScheme.AppGrayLight },
});
