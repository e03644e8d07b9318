import { useEffect } from "react";
import { cancelAnimation, makeMutable, useAnimatedStyle, withRepeat, withTiming } from "react-native-reanimated";

const opacity = makeMutable(1);
let blocksShown = 0;

/** One animation serves every block on screen, so they pulse in step. It stops with the last of them. */
export function usePulse() {
  useEffect(() => {
    blocksShown += 1;
    if (blocksShown === 1) {
      opacity.set(1);
      opacity.set(withRepeat(withTiming(0.55, { duration: 750 }), -1, true));
    }
    return () => {
      blocksShown -= 1;
      if (blocksShown === 0) cancelAnimation(opacity);
    };
  }, []);

  return useAnimatedStyle(() => ({ opacity: opacity.get() }));
}
