import { useState } from "react";
import { useWindowDimensions } from "react-native";
import { Gesture } from "react-native-gesture-handler";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

/** The sheet's height while it is collapsed. Its hosts leave this much room under their content. */
export const CART_HEIGHT = 136;

const EXPANDED_SHARE = 0.6;
/** How far ahead, in seconds, a fling counts. */
const FLING = 0.15;

/** A sheet with two positions, which follows the finger between them and never closes. */
export function useCartSheetMotion(bottomInset: number) {
  const collapsed = CART_HEIGHT + bottomInset;
  const travel = useWindowDimensions().height * EXPANDED_SHARE - collapsed;
  const [expanded, setExpanded] = useState(false);
  const position = useSharedValue(0);

  function settle(open: boolean) {
    setExpanded(open);
    position.set(withTiming(Number(open)));
  }

  const pan = Gesture.Pan()
    .activeOffsetY([-8, 8])
    .onChange(({ changeY }) => position.set(Math.min(Math.max(position.get() - changeY / travel, 0), 1)))
    .onEnd(({ velocityY }) => scheduleOnRN(settle, position.get() - (velocityY * FLING) / travel > 0.5));

  return {
    expanded,
    settle,
    pan,
    fade: useAnimatedStyle(() => ({ opacity: position.get() })),
    frame: useAnimatedStyle(() => ({
      height: collapsed + travel * position.get(),
      borderTopWidth: 1 - position.get(),
      borderTopLeftRadius: 20 * position.get(),
      borderTopRightRadius: 20 * position.get(),
    })),
  };
}
