/*
 * Draws a short fading stroke that travels along the pill's outline. One shared value counts laps
 * and another fades the light in and out. Both start on mount and feed the animated props of a
 * single dashed rectangle, so the component does not render again for each frame.
 */
import { useId } from "react";
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { Easing, useAnimatedProps, withDelay, withSequence, withTiming } from "react-native-reanimated";
import Svg, { Defs, LinearGradient, Rect, Stop } from "react-native-svg";

import { useAnimation } from "@foundation/motion/useAnimation";

import { content } from "../../shared-core/tokens/FitColors";

/**
 * Covers both laps. The fade is timed from it, so the two end together.
 */
const RUN_MS = 2400;

const AnimatedRect = Animated.createAnimatedComponent(Rect);

const runTwoLaps = () => withTiming(2, { duration: RUN_MS, easing: Easing.inOut(Easing.ease) });
/**
 * 150 ms in, a wait of 2400 - 450 = 1950 ms, then 300 ms out: 2400 ms in all.
 */
const flash = () =>
  withSequence(withTiming(1, { duration: 150 }), withDelay(RUN_MS - 450, withTiming(0, { duration: 300 })));

type Size = { width: number; height: number };

export const PillSweepRing = ({ size }: { size: number }) => <PillSweep width={size} height={size} share={0.4} />;

/** Waits for a size, and starts again with another. */
export const PillSweepBorder = ({ width, height }: Size) =>
  width > 0 && <PillSweep key={`${width} ${height}`} width={width} height={height} share={0.35} />;

/** A light that runs twice around a pill or circle when it mounts. `share` is its part of the outline. */
function PillSweep({ width, height, share }: Size & { share: number }) {
  // Gradients are looked up by id, so each sweep needs its own.
  const gradient = useId();
  const laps = useAnimation(0, runTwoLaps);
  const opacity = useAnimation(0, flash);
  const outline = 2 * Math.max(0, width - height) + Math.PI * (height - 2);
  // One dash and its gap add up to the outline, so each whole lap brings the light back to its
  // starting point.
  const motion = useAnimatedProps(() => ({ opacity: opacity.get(), strokeDashoffset: -laps.get() * outline }));

  return (
    <View style={styles.layer}>
      <Svg width={width} height={height}>
        <Defs>
          <LinearGradient id={gradient} x1={0} y1={0} x2={1} y2={1}>
            <Stop offset={0} stopColor={content.primary.default} stopOpacity={0} />
            <Stop offset={1} stopColor={content.primary.default} stopOpacity={0.9} />
          </LinearGradient>
        </Defs>
        <AnimatedRect
          x={1}
          y={1}
          width={width - 2}
          height={height - 2}
          rx={height / 2 - 1}
          fill="none"
          stroke={`url(#${gradient})`}
          strokeWidth={2}
          strokeLinecap="round"
          strokeDasharray={[outline * share, outline * (1 - share)]}
          animatedProps={motion}
        />
      </Svg>
    </View>
  );
}

/**
 * Lies over the pill, so it must let presses through.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
});
