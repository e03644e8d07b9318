/*
 * Plays the success animation once on a stage of fixed height. A single progress value runs from 0
 * to 1 in 1750 ms and drives both scales, so the confetti and the tick start together but finish
 * at different times.
 */
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, withTiming } from "react-native-reanimated";

import { CONFETTI, SUCCESS_CHECK } from "@/assets/illustrations";
import { useAnimation } from "@foundation/motion/useAnimation";
import { Picture } from "@foundation/pictures/Picture";

const celebrate = () => withTiming(1, { duration: 1750 });

/** The tick grows in under a burst of confetti, and then stands still. */
export function SuccessPicture() {
  const progress = useAnimation(0, celebrate);
  // The confetti grows from 0.4 to full size over the whole run.
  const burst = useAnimatedStyle(() => ({ transform: [{ scale: 0.4 + 0.6 * progress.get() }] }));
  // Reaches full size at progress 0.125, as 0.5 + 4 * 0.125 = 1. Without the cap the tick would
  // end at 4.5 times its size.
  const growth = useAnimatedStyle(() => ({ transform: [{ scale: Math.min(1, 0.5 + 4 * progress.get()) }] }));

  return (
    <View style={styles.stage}>
      <Animated.View style={[StyleSheet.absoluteFill, burst]}>
        <Picture source={CONFETTI} style={StyleSheet.absoluteFill} />
      </Animated.View>
      <Animated.View style={growth}>
        <Picture source={SUCCESS_CHECK} size={96} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { height: 180, alignItems: "center", justifyContent: "center" },
});
