import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle, withRepeat, withSequence, withTiming } from "react-native-reanimated";

import { useAnimation } from "../animations/useAnimation";
import { ClassicColors } from "../tokens/ClassicColors";
import { windowWidth } from "../tokens/windowMetrics";
import { Skeleton } from "./Skeleton";

const STEP = { duration: 500 };
const fadeInThenThrob = () => withSequence(withTiming(1, STEP), withRepeat(withTiming(0.5, STEP), -1, true));

/** Holds the place of the coverage strip while a listing loads. */
export function BarSkeleton() {
  const opacity = useAnimation(0, fadeInThenThrob);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return (
    <Skeleton>
      <Animated.View style={[styles.bar, fade]} />
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignSelf: "center",
    width: windowWidth - 64,
    height: 40,
    marginBottom: 8,
    borderRadius: 8,
    backgroundColor: ClassicColors.specialty_border_color,
  },
});
