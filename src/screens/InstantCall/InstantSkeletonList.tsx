/*
 * Draws grey placeholder rows, each with a band that one animated value moves from left to right
 * without end. The caller sets how many rows there are and their shape.
 */
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, withRepeat, withTiming } from "react-native-reanimated";

import { Colors } from "@/components/tokens/Colors";
import { useAnimation } from "@foundation/motion/useAnimation";
import { Skeleton } from "@foundation/pulse/Skeleton";

type Props = { count?: number; height?: number; borderRadius?: number };

/**
 * The -1 repeats it for ever. The sweep does not reverse, so after 1100 ms at 400 it starts again
 * from the left.
 */
const sweep = () => withRepeat(withTiming(400, { duration: 1100 }), -1);

/** Placeholder rows with a light band sliding over them. */
export function InstantSkeletonList({ count = 8, height = 70, borderRadius = 12 }: Props) {
  // The band is 140 wide, so at -200 its right edge is at -60, out of sight. The row's hidden
  // overflow clips it there.
  const x = useAnimation(-200, sweep);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() }] }));

  return (
    <Skeleton repeat={count} style={styles.rows}>
      <View style={[styles.row, { height, borderRadius }]}>
        <Animated.View style={[styles.band, slide]} />
      </View>
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 12 },
  row: { overflow: "hidden", backgroundColor: Colors.background.skeleton },
  band: { flex: 1, width: 140, opacity: 0.35, backgroundColor: Colors.background.additional.white },
});
