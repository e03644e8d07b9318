import type { PropsWithChildren, ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { type SharedValue, useAnimatedProps } from "react-native-reanimated";
import Svg, { Circle } from "react-native-svg";

import { Disc } from "../shared-core/ui/layout";

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

export interface RingShape {
  size: number;
  strokeWidth: number;
}

const radiusOf = ({ size, strokeWidth }: RingShape) => (size - strokeWidth) / 2;

export const circumferenceOf = (shape: RingShape) => 2 * Math.PI * radiusOf(shape);

type RingProps = PropsWithChildren<{
  size: number;
  /** What a screen reader says in place of the drawing and its middle. */
  label: string;
  arcs: ReactNode;
  /** Where on the clock the arcs are measured from. */
  from?: 12 | 3;
}>;

/** Arcs around a middle. */
export function Ring({ size, label, arcs, from = 12, children }: RingProps) {
  return (
    <Disc accessible role="img" aria-label={label} size={size}>
      <View style={[StyleSheet.absoluteFill, from === 12 && styles.fromTop]}>
        <Svg width={size} height={size}>
          {arcs}
        </Svg>
      </View>
      {children}
    </Disc>
  );
}

type ArcProps = {
  shape: RingShape;
  color: string;
  /** Lengths run clockwise along the ring. Without any, the arc is the whole ring. */
  start?: number;
  length?: number;
  /** Draws the arc this far short of its place. What it pulls back over the ring's beginning is hidden. */
  lag?: Pick<SharedValue<number>, "get">;
};

export function Arc({ shape, color, start = 0, length = circumferenceOf(shape), lag }: ArcProps) {
  const period = length + circumferenceOf(shape);
  const place = useAnimatedProps(() => ({ strokeDashoffset: period - start + (lag?.get() ?? 0) }));

  return (
    <AnimatedCircle
      cx={shape.size / 2}
      cy={shape.size / 2}
      r={radiusOf(shape)}
      fill="none"
      stroke={color}
      strokeWidth={shape.strokeWidth}
      strokeLinecap="round"
      strokeDasharray={[length, period - length]}
      animatedProps={place}
    />
  );
}

const styles = StyleSheet.create({ fromTop: { transform: [{ rotate: "-90deg" }] } });
