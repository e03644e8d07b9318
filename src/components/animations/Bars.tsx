/*
 * Lays out a row of bars that shrink and regrow in height without end. `Bars` works out the shape,
 * colour and delay for each index, and each `Bar` owns its scale and its loop. The wave comes from
 * nothing but the staggered delays.
 */
import { useEffect } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from "react-native-reanimated";

import { colorScheme } from "../tokens/colorScheme";

type Props = {
  size?: number;
  height?: number;
  colors?: readonly string[];
  numberOfBars?: number;
  /** Seconds before each bar starts. */
  delays?: readonly number[];
  animated?: boolean;
  barStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

const WAVE = [0, 0.15, 0.3, 0.45, 0.6, 0.75];
const ORANGE = [colorScheme.AppOrange];

/** The app's usual busy indicator: a wave that runs along a row of bars. */
export function Bars({
  size = 6,
  height = 60,
  colors = ORANGE,
  numberOfBars = 6,
  delays = WAVE,
  animated = true,
  barStyle,
  containerStyle,
}: Props) {
  const shape = { width: size, height, borderRadius: size / 2 };

  // Colours and delays wrap round: with six delays, a seventh bar takes the first one again. A
  // delay of 0.15 becomes 150 ms, and an empty `delays` falls back to 0.
  return (
    <View accessible role="progressbar" aria-label="Loading" style={[styles.row, containerStyle]}>
      {Array.from({ length: numberOfBars }, (_, index) => (
        <Bar
          key={index}
          animated={animated}
          delayMs={(delays[index % delays.length] ?? 0) * 1000}
          style={[styles.bar, shape, { backgroundColor: colors[index % colors.length] }, barStyle]}
        />
      ))}
    </View>
  );
}

function Bar({ animated, delayMs, style }: { animated: boolean; delayMs: number; style: StyleProp<ViewStyle> }) {
  const scale = useSharedValue(1);

  // Back to full height first, so that a stopped or restarted bar does not stay half shrunk. The
  // loop has no end of its own, hence the cancel on cleanup.
  useEffect(() => {
    scale.set(1);
    if (!animated) return;
    const shrink = withTiming(0.3, { duration: 500, easing: Easing.inOut(Easing.ease) });
    // The delay stands outside the repeat and so counts once. Played back and forth, a beat lasts
    // 2 * 500 = 1000 ms.
    scale.set(withDelay(delayMs, withRepeat(shrink, -1, true)));
    return () => cancelAnimation(scale);
  }, [animated, delayMs, scale]);

  const scaleStyle = useAnimatedStyle(() => ({ transform: [{ scaleY: scale.get() }] }));
  return <Animated.View style={[style, scaleStyle]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  bar: { marginHorizontal: 5 },
});
