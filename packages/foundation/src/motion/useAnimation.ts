import { useEffect } from "react";
import { cancelAnimation, useSharedValue } from "react-native-reanimated";

/**
 * A value that `animate` drives on the UI thread for as long as the component is shown.
 * Define `animate` outside the component: a new function starts the animation over.
 */
export function useAnimation(start: number, animate: () => number) {
  const value = useSharedValue(start);

  useEffect(() => {
    value.set(start);
    value.set(animate());
    return () => cancelAnimation(value);
  }, [value, start, animate]);

  return value;
}
