/*
 * Draws four concentric discs, the largest and faintest at the back, and scales them together as
 * one view. The animation runs on a shared value, so a pulse needs no new render. Touches pass
 * through, and screen readers skip the rings.
 */
import { PixelRatio, StyleSheet, useWindowDimensions, View } from "react-native";
import Animated, { useAnimatedStyle, withRepeat, withTiming } from "react-native-reanimated";

import { colorScheme } from "@/components/tokens/colorScheme";
import { overlays } from "@/components/tokens/overlays";
import { useAnimation } from "@foundation/motion/useAnimation";

/** From the back to the front. `share` is of the window's smaller side. */
const DISCS = [
  { share: 1.8, opacity: 0.6 },
  { share: 1.35, opacity: 0.7 },
  { share: 0.95, opacity: 0.8 },
  { share: 0.5, opacity: 1 },
];

/**
 * Grows to 1.5 in two seconds and, as the last argument reverses every other run, shrinks back in
 * two more; -1 repeats this without end.
 */
const breathe = () => withRepeat(withTiming(1.5, { duration: 2000 }), -1, true);

/** White rings that swell and shrink around the middle of their parent. */
export function CircularRippleAnimation() {
  const { width, height } = useWindowDimensions();
  const scale = useAnimation(1, breathe);
  const swell = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

  return (
    <Animated.View aria-hidden style={[StyleSheet.absoluteFill, styles.rings, swell]}>
      {DISCS.map(({ share, opacity }) => {
        // On a window of 390 by 844 the discs measure 702, 526.5, 370.5 and 195 before rounding to
        // whole device pixels. The smaller side keeps the proportions when the phone is turned.
        const size = PixelRatio.roundToNearestPixel(share * Math.min(width, height));
        return (
          <View key={share} style={[styles.disc, { width: size, height: size, borderRadius: size / 2, opacity }]} />
        );
      })}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  rings: { alignItems: "center", justifyContent: "center", pointerEvents: "none" },
  disc: { position: "absolute", backgroundColor: colorScheme.AppWhite, boxShadow: overlays.barShadow },
});
