/*
 * Draws a progress bar whose fill follows a shared value, and offers evenlyTo for moving that
 * value at a constant speed.
 */
import { StyleSheet, View, useWindowDimensions } from "react-native";
import Animated from "react-native-reanimated";
import { Easing, type SharedValue, useAnimatedStyle, withTiming } from "react-native-reanimated";

import { background } from "../../shared-core/tokens/FitColors";

type Props = {
  /** From 0 to 1. */
  progress: SharedValue<number>;
  trackColor: string;
  label: string;
};

const SHARE_OF_WINDOW = 0.4;

export function CustomProgressBar({ progress, trackColor, label }: Props) {
  const width = useWindowDimensions().width * SHARE_OF_WINDOW;
  // The fill is as wide as the track and slides in from the left. With a width of 160, progress
  // 0.25 shifts it by (0.25 - 1) * 160 = -120, which leaves 40 in view; the track's hidden
  // overflow cuts off the rest.
  const fill = useAnimatedStyle(() => ({ transform: [{ translateX: (progress.get() - 1) * width }] }));

  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      style={[styles.track, { width, backgroundColor: trackColor }]}
    >
      <Animated.View style={[styles.fill, fill]} />
    </View>
  );
}

export const evenlyTo = (share: number, duration: number) => withTiming(share, { duration, easing: Easing.linear });

const styles = StyleSheet.create({
  track: { height: 5, borderRadius: 3, overflow: "hidden" },
  fill: { flex: 1, borderRadius: 3, backgroundColor: background.accent.emphasis },
});
