/*
 * Draws pulsing placeholders in the shape of the appointment cards. Both exported skeletons start
 * with `CardTop` and use the `cardFrame` of the real cards, so padding and border stay the same
 * when the content takes their place. A change to the layout of a card has to be repeated here by
 * hand, as the bar sizes are fixed values.
 */
import { StyleSheet, View, type DimensionValue } from "react-native";

import { Divider } from "@/components/layout/Divider";
import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { Skeleton } from "@foundation/pulse/Skeleton";

import { cardFrame } from "./cardParts";

const PULSE = { from: 0.5, pace: "steady" } as const;

type BarProps = { width: DimensionValue; height?: number };

const Bar = ({ width, height = 12 }: BarProps) => <SkeletonBlock width={width} height={height} radius={6} />;

/**
 * `end` is a number of points, while `width` may also be a percentage. The free space goes between
 * the two bars, so the second one ends at the right edge.
 */
const Pair = ({ width, end, height }: BarProps & { end: number }) => (
  <View style={[styles.row, styles.apart]}>
    <Bar width={width} height={height} />
    <Bar width={end} height={height} />
  </View>
);

const CardTop = () => (
  <>
    <View style={styles.row}>
      <SkeletonBlock width={40} height={40} radius={5} />
      <View style={styles.titles}>
        <Bar width="70%" />
        <Bar width="50%" height={10} />
      </View>
    </View>
    <Pair width="60%" end={80} />
    <Bar width="85%" />
  </>
);

/**
 * The frame sits on the inner view, and the outer style only sets the gap between cards, because
 * `count` can ask for several. The single card below puts the frame on `Skeleton` itself.
 */
export const DoctorAppointmentCardSkeleton = ({ count = 1 }: { count?: number }) => (
  <Skeleton pulse={PULSE} repeat={count} style={styles.list}>
    <View style={cardFrame}>
      <CardTop />
      <View style={styles.row}>
        <Bar width={72} height={16} />
        <SkeletonBlock width={56} height={22} radius={11} />
      </View>
    </View>
  </Skeleton>
);

export const BookingCardSkeleton = () => (
  <Skeleton pulse={PULSE} style={cardFrame}>
    <CardTop />
    <Divider />
    <Bar width="40%" />
    <Pair width="45%" end={70} />
    <Pair width="35%" end={60} />
    <Pair width="40%" end={60} />
    <Divider />
    <Pair width="25%" end={80} height={14} />
    <Bar width="100%" height={44} />
    <Bar width="40%" height={10} />
  </Skeleton>
);

const styles = StyleSheet.create({
  list: { gap: 12 },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  apart: { justifyContent: "space-between" },
  titles: { flex: 1, gap: 8 },
});
