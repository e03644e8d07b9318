import type { DimensionValue, StyleProp, ViewStyle } from "react-native";
import Animated from "react-native-reanimated";

import { Colors } from "../tokens/Colors";
import { usePulse } from "./usePulse";

type Props = {
  width?: DimensionValue;
  height?: DimensionValue;
  radius?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** One pulsing shape of a `Skeleton`. */
export function SkeletonBlock({ width, height, radius = 4, color = Colors.background.gray.tertiary, style }: Props) {
  const pulse = usePulse();
  return <Animated.View style={[{ width, height, borderRadius: radius, backgroundColor: color }, style, pulse]} />;
}
