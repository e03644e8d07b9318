/*
 * Draws the pulsing placeholders that DateSection, TimeSection and CalendarBottomBar show while
 * loading. Their sizes and gaps follow the real content in many places, so changes to the chips or
 * the bar may need to be repeated here.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { Colors } from "@/components/tokens/Colors";
import { windowWidth } from "@/components/tokens/windowMetrics";
import { Skeleton } from "@foundation/pulse/Skeleton";

import { ChipGrid } from "../ChipGrid";

const PULSE = { from: 0.5 };

/**
 * times(3) gives [0, 1, 2], used as list items and keys.
 */
const times = (count: number) => Array.from({ length: count }, (_, index) => index);

/**
 * Seven chips of 70 with gaps of 8 need 538, more than a phone in portrait offers; the section's
 * hidden overflow cuts off the rest, like a strip that scrolls on.
 */
export function DateSectionSkeleton() {
  return (
    <Skeleton label="Loading days" pulse={PULSE} style={styles.section}>
      <View style={styles.row}>
        <SkeletonBlock width={20} height={20} />
        <SkeletonBlock width={100} height={16} />
        <SkeletonBlock width={80} height={12} style={styles.pushedRight} />
        <SkeletonBlock width={13} height={13} />
      </View>
      <View style={styles.row}>
        {times(7).map((day) => (
          <View key={day} style={styles.dayChip}>
            <SkeletonBlock width="60%" height={10} />
            <SkeletonBlock width="80%" height={18} />
            <SkeletonBlock width="50%" height={10} />
          </View>
        ))}
      </View>
    </Skeleton>
  );
}

/**
 * Nine items in three columns make three rows. Height 44, radius 12 and the gap of 12 are those of
 * the real time chips.
 */
export function TimeSectionSkeleton() {
  return (
    <Skeleton label="Loading slots" pulse={PULSE} style={styles.section}>
      <SkeletonBlock width={130} height={20} />
      <View style={styles.timeChips}>
        <ChipGrid items={times(9)} columns={3} gap={12} renderChip={() => <SkeletonBlock height={44} radius={12} />} />
      </View>
    </Skeleton>
  );
}

/**
 * The caller's style goes on the outer view and brings the padding. The button block subtracts 32
 * for 16 on either side: in a window 390 wide it measures 358.
 */
export function BottomBarSkeleton({ style }: { style: StyleProp<ViewStyle> }) {
  return (
    <View style={style}>
      <Skeleton pulse={PULSE} style={styles.bar}>
        <SkeletonBlock width={150} height={32} radius={16} />
        <SkeletonBlock width={windowWidth - 32} height={46} radius={12} />
      </Skeleton>
    </View>
  );
}

/**
 * bar repeats the centring and the gap of the real bar, because the blocks sit inside Skeleton,
 * where the outer view's layout does not reach them.
 */
const styles = StyleSheet.create({
  section: { gap: 12, marginHorizontal: 16, overflow: "hidden" },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  pushedRight: { marginLeft: "auto" },
  // As far in as the chips of a day's groups.
  timeChips: { paddingHorizontal: 12 },
  bar: { alignItems: "center", gap: 12 },
  dayChip: {
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    width: 70,
    height: 85,
    borderRadius: 16,
    backgroundColor: Colors.background.gray.secondary,
  },
});
