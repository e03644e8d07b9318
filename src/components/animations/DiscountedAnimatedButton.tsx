/*
 * Slides four thin strips along the edges of a box that clips them. One sweep moves the left and
 * right strips, a second one the top and bottom strips, half a sweep later. Both sweeps restart on
 * the same app state change, which keeps them that half apart.
 */
import { useEffect } from "react";
import { AppState, StyleSheet, View } from "react-native";
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from "react-native-reanimated";

import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicColors } from "../tokens/ClassicColors";
import { commonStyles } from "../tokens/commonStyles";

/**
 * The box, the strips and their travel share these sizes, so at -1 or 1 a strip lies just outside
 * the box and is clipped away.
 */
const WIDTH = 100;
const HEIGHT = 45;
const SWEEP_MS = 6000;

/** Runs from -1 to 1 over and over, and starts afresh when the app returns to the foreground. */
function useSweep(delayMs: number) {
  const sweep = useSharedValue(-1);

  useEffect(() => {
    function start() {
      // A repeat that does not reverse begins each round at the value it first started from.
      // Without this reset, a restart midway would leave every later round short.
      sweep.set(-1);
      sweep.set(withDelay(delayMs, withRepeat(withTiming(1, { duration: SWEEP_MS }), -1)));
    }
    start();
    const foreground = AppState.addEventListener("change", (state) => state === "active" && start());
    return () => {
      foreground.remove();
      cancelAnimation(sweep);
    };
  }, [sweep, delayMs]);

  return sweep;
}

/** A discount label whose border runs clockwise along its edges. */
export function DiscountedAnimatedButton({ text }: { text?: string }) {
  const vertical = useSweep(0);
  // Starts after 3000 ms, when the vertical strips cover their edges; these strips cover theirs as
  // the vertical ones leave.
  const horizontal = useSweep(SWEEP_MS / 2);
  // From -1 to 1 this strip goes from 45 below to 45 above, so it climbs. The signs of the others
  // send the top one right, the right one down and the bottom one left.
  const left = useAnimatedStyle(() => ({ transform: [{ translateY: -HEIGHT * vertical.get() }] }));
  const right = useAnimatedStyle(() => ({ transform: [{ translateY: HEIGHT * vertical.get() }] }));
  const top = useAnimatedStyle(() => ({ transform: [{ translateX: WIDTH * horizontal.get() }] }));
  const bottom = useAnimatedStyle(() => ({ transform: [{ translateX: -WIDTH * horizontal.get() }] }));

  return (
    <View style={styles.box}>
      <CustomFontTextView
        numberOfLines={2}
        maxFontSizeMultiplier={1.2}
        style={[commonStyles.semiBoldStyle, styles.text]}
      >
        {text}
      </CustomFontTextView>
      <Animated.View style={[styles.edge, styles.left, left]} />
      <Animated.View style={[styles.edge, styles.right, right]} />
      <Animated.View style={[styles.edge, styles.top, top]} />
      <Animated.View style={[styles.edge, styles.bottom, bottom]} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: WIDTH,
    height: HEIGHT,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    borderRadius: 4,
    backgroundColor: ClassicColors.tile_background,
  },
  text: { width: 90, fontSize: 10, textAlign: "center" },
  edge: { position: "absolute", borderRadius: 8, backgroundColor: ClassicColors.link_color },
  left: { top: 0, left: 0, width: 3, height: HEIGHT },
  right: { top: 0, right: 0, width: 3, height: HEIGHT },
  top: { top: 0, left: 0, width: WIDTH, height: 3 },
  bottom: { bottom: 0, left: 0, width: WIDTH, height: 3 },
});
