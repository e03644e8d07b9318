/*
 * Animates a column of six arrows above the accept button so that a glow seems to travel upwards.
 * Each arrow runs the same endless fade, and only its starting delay differs. Since all the cycles
 * are equally long, the arrows stay in step for as long as the column is mounted.
 */
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { Easing, useAnimatedStyle, withDelay, withRepeat, withSequence, withTiming } from "react-native-reanimated";

import { carven_up } from "@/assets/imageAssets";
import { Colors } from "@/components/tokens/Colors";
import { useAnimation } from "@foundation/motion/useAnimation";
import { Picture } from "@foundation/pictures/Picture";

/** From the top down. */
const ARROWS = [
  { height: 4, width: 9 },
  { height: 5, width: 9 },
  { height: 6, width: 10 },
  { height: 6, width: 11 },
  { height: 7, width: 12 },
  { height: 8, width: 14 },
];
const STAGGER_MS = 80;

/**
 * One cycle takes 150 + 700 + 150 + 200 = 1200 ms: fade in, hold, fade out, stay dark. The -1
 * repeats it without end.
 */
const glow = () =>
  withRepeat(
    withSequence(
      withTiming(1, { duration: 150, easing: Easing.out(Easing.ease) }),
      withDelay(700, withTiming(0, { duration: 150, easing: Easing.in(Easing.ease) })),
      withTiming(0, { duration: 200 }),
    ),
    -1,
  );

const LIGHTS = ARROWS.map((size, position) => ({
  ...size,
  // The lowest arrow, at position 5, starts at once, and the top one, at position 0, starts after
  // 5 × 80 = 400 ms. The delay lies outside the repeat, so it is waited out once and not in every
  // cycle.
  animate: () => withDelay((ARROWS.length - 1 - position) * STAGGER_MS, glow()),
}));

function AnimatedArrow({ height, width, animate }: (typeof LIGHTS)[number]) {
  const opacity = useAnimation(0, animate);
  const lit = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return (
    <Animated.View style={lit}>
      <Picture source={carven_up} tintColor={Colors.content.additional.white} style={{ height, width }} />
    </Animated.View>
  );
}

/** A light that runs upwards, the way to swipe. */
export function SwipeArrows() {
  return (
    <View style={styles.column}>
      {LIGHTS.map((light, position) => (
        <AnimatedArrow key={position} {...light} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: "center", gap: 10, paddingBottom: 6 } });
