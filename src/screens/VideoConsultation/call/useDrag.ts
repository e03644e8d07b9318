import { Gesture } from "react-native-gesture-handler";
import { useAnimatedStyle, useSharedValue, withSpring } from "react-native-reanimated";

type Reach = { left: number; up: number };

function within(offset: number, furthest: number | undefined) {
  "worklet";
  return furthest === undefined ? offset : Math.min(0, Math.max(-furthest, offset));
}

/** Lets a finger move a view away from its place: anywhere, or only as far left and up as `reach` says. */
export function useDrag(reach?: Reach) {
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  const gesture = Gesture.Pan().onChange(({ changeX, changeY }) => {
    x.set(within(x.get() + changeX, reach?.left));
    y.set(within(y.get() + changeY, reach?.up));
  });

  const style = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() }, { translateY: y.get() }] }));

  function springBack() {
    x.set(withSpring(0));
    y.set(withSpring(0));
  }

  return { gesture, style, springBack };
}
