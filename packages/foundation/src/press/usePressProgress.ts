import { useSharedValue, withTiming } from "react-native-reanimated";

export const ANIMATION_DURATION = { PRESS_IN: 100, PRESS_OUT: 150 };

/** Eases to 1 under a finger and back to 0 when it lifts, without redrawing anything. */
export function usePressProgress() {
  const progress = useSharedValue(0);
  const pressHandlers = {
    onPressIn: () => progress.set(withTiming(1, { duration: ANIMATION_DURATION.PRESS_IN })),
    onPressOut: () => progress.set(withTiming(0, { duration: ANIMATION_DURATION.PRESS_OUT })),
  };
  return { progress, pressHandlers };
}
