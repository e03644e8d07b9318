/*
 * Draws one placeholder shape and decides from context who animates it. When `PulsesAsWhole` is
 * set, the block is a plain view; otherwise it renders `PulsingShape`, which runs its own pulse.
 */
import { use } from "react";
import { type DimensionValue, type StyleProp, View, type ViewStyle } from "react-native";
import Animated from "react-native-reanimated";

import { PulsesAsWhole } from "@foundation/pulse/Skeleton";
import { usePulse } from "@foundation/pulse/usePulse";

import { Colors } from "../tokens/Colors";

type Props = {
  width?: DimensionValue;
  height?: DimensionValue;
  radius?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** One shape of a `Skeleton`. It pulses by itself unless its skeleton does. */
export function SkeletonBlock({ width, height, radius = 4, color, style }: Props) {
  const isStill = use(PulsesAsWhole);
  // An explicit `color` wins in both cases; the default differs between still and pulsing blocks.
  const backgroundColor = color ?? (isStill ? Colors.background.skeleton : Colors.background.gray.tertiary);
  const shape = [{ width, height, borderRadius: radius, backgroundColor }, style];
  return isStill ? <View style={shape} /> : <PulsingShape style={shape} />;
}

/**
 * A component of its own, so a still block never calls `usePulse` and the hook is not called
 * conditionally.
 */
function PulsingShape({ style }: Pick<Props, "style">) {
  return <Animated.View style={[style, usePulse()]} />;
}
