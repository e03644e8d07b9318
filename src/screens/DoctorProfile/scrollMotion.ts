import { Extrapolation, interpolate, useAnimatedStyle, type SharedValue } from "react-native-reanimated";

/** A value for each of some scroll offsets. It runs straight between them and holds beyond the ends. */
export type Course = Record<number, number>;

export type ScrollOffset = SharedValue<number>;

export interface Motion {
  opacity?: Course;
  translateY?: Course;
  scale?: Course;
}

export function valueAt(offset: number, course: Course) {
  "worklet";
  return interpolate(offset, Object.keys(course).map(Number), Object.values(course), Extrapolation.CLAMP);
}

/** A style that follows the scroll on the UI thread, without rendering. */
export function useScrollMotion(scrollY: ScrollOffset, { opacity, translateY, scale }: Motion) {
  return useAnimatedStyle(() => {
    const offset = scrollY.get();
    return {
      opacity: opacity ? valueAt(offset, opacity) : 1,
      transform: [
        { translateY: translateY ? valueAt(offset, translateY) : 0 },
        { scale: scale ? valueAt(offset, scale) : 1 },
      ],
    };
  });
}
