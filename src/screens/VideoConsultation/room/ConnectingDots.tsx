/*
 * Draws a row of three dots that swell one after another while the doctor is awaited. A single
 * shared time value drives them all, and each dot works out its own scale from it, so they cannot
 * fall out of step.
 */
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { Easing, type SharedValue, useAnimatedStyle, withRepeat, withTiming } from "react-native-reanimated";

import { Colors } from "@/components/tokens/Colors";
import { useAnimation } from "@foundation/motion/useAnimation";

const CYCLE_MS = 6750;
/**
 * Pulses start 750 ms apart across the dots, so 150 ms of rest follows each. The last one ends at
 * 6600, before the cycle wraps at 6750, so none is cut off.
 */
const PULSE_MS = 600;

/** Each dot's size, and when in the cycle it pulses. */
const DOTS = [
  { size: 4, pulses: [0, 3000, 6000] },
  { size: 6, pulses: [750, 2250, 4500] },
  { size: 8, pulses: [1500, 3750, 5250] },
];

/**
 * The target equals the duration and the easing is linear, so the value reads as milliseconds into
 * the cycle. The -1 repeats it without end.
 */
const cycle = () => withRepeat(withTiming(CYCLE_MS, { duration: CYCLE_MS, easing: Easing.linear }), -1);

function Dot({ size, pulses, time }: (typeof DOTS)[number] & { time: SharedValue<number> }) {
  const swelling = useAnimatedStyle(() => {
    // For the dot of size 6 at time 900, the pulse begun at 750 is 150 in, which gives a scale of
    // 1.25. It peaks at 1.5 after 300 and is back at 1 after 600, the same as at rest, so there is
    // no jump.
    const begun = pulses.find((start) => time.get() >= start && time.get() < start + PULSE_MS);
    const into = begun === undefined ? 0 : time.get() - begun;
    return { transform: [{ scale: 1.25 - 0.25 * Math.cos((2 * Math.PI * into) / PULSE_MS) }] };
  });
  return <Animated.View style={[styles.dot, { width: size, height: size }, swelling]} />;
}

export function ConnectingDots() {
  const time = useAnimation(0, cycle);
  return (
    <View accessible role="img" aria-label="Waiting for the doctor" style={styles.row}>
      {DOTS.map((dot) => (
        <Dot key={dot.size} {...dot} time={time} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  dot: { borderRadius: 4, backgroundColor: Colors.background.primary.default },
});
