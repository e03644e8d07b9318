/*
 * Draws grey placeholders in the shape of the doctor listing while it loads: full cards, a smaller
 * card, and a single bar for the count. The cards take their frame, upper block and location boxes
 * from `cardStyles`, as the real card does, so a change there moves both together. Rows of text
 * are built with `Lines`, and the pulsing is left to the `Skeleton` around each placeholder.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { Colors } from "@/components/tokens/Colors";
import { Skeleton } from "@foundation/pulse/Skeleton";

import { cardStyles } from "./cardStyles";

/**
 * Each number is a percentage of the column's width and stands for one line, drawn in the order
 * given.
 */
type LinesProps = { percents: number[]; height: number; style: StyleProp<ViewStyle> };

/** Lines of text, each a share of the width. */
function Lines({ percents, height, style }: LinesProps) {
  // [80, 60, 40] gives three bars of 80%, 60% and 40%. The percentage is also the React key, so
  // one call must not repeat a number.
  return (
    <View style={[styles.fill, style]}>
      {percents.map((percent) => (
        <SkeletonBlock key={percent} width={`${percent}%`} height={height} />
      ))}
    </View>
  );
}

/**
 * Follows the real card from top to bottom: an 80 by 80 picture beside three lines, the figures,
 * the locations and the button. The third figure leaves out `divided`, so dividers stand only
 * between figures. The location boxes share the row equally here, whereas real ones have a fixed
 * width and scroll.
 */
export function DoctorCardSkeleton({ count = 4 }: { count?: number }) {
  return (
    <Skeleton pulse={{ from: 0.5 }} repeat={count} style={styles.stack}>
      <View style={cardStyles.card}>
        <View style={cardStyles.upperBlock}>
          <SkeletonBlock width={80} height={80} radius={16} />
          <Lines percents={[80, 60, 40]} height={14} style={styles.name} />
        </View>
        <View style={[styles.row, styles.figures]}>
          <Lines percents={[60, 40]} height={10} style={[styles.figure, styles.divided]} />
          <Lines percents={[55, 35]} height={10} style={[styles.figure, styles.divided]} />
          <Lines percents={[70, 45]} height={10} style={styles.figure} />
        </View>
        <View style={[styles.row, styles.locations]}>
          <Lines percents={[70, 50, 60]} height={12} style={cardStyles.location} />
          <Lines percents={[65, 40, 55]} height={12} style={cardStyles.location} />
        </View>
        <SkeletonBlock height={44} radius={24} style={styles.row} />
      </View>
    </Skeleton>
  );
}

/**
 * The card frame sits on the `Skeleton` itself, as there is just one card to draw. It has its own
 * label and leaves out the locations and the button, so it is shorter than the full placeholder.
 */
export function DoctorCardMiniSkeleton() {
  return (
    <Skeleton pulse={{ from: 0.4 }} label="Loading more" style={cardStyles.card}>
      <View style={cardStyles.upperBlock}>
        <SkeletonBlock width={56} height={56} radius={12} />
        <Lines percents={[70, 50]} height={12} style={styles.shortName} />
      </View>
      <View style={[styles.row, styles.spread]}>
        <SkeletonBlock width="30%" height={10} />
        <SkeletonBlock width="20%" height={10} />
      </View>
    </Skeleton>
  );
}

/**
 * The bar's left margin of 16 lines it up with the edge of the cards.
 */
export function DoctorCountSkeleton() {
  return (
    <Skeleton pulse={{ from: 0.5 }}>
      <SkeletonBlock width={160} height={16} radius={8} style={styles.count} />
    </Skeleton>
  );
}

/**
 * Must stand above `styles`, which reads it as soon as the module loads.
 */
const OUTLINE = Colors.stroke.gray.disable;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  stack: { paddingTop: 16 },
  row: { flexDirection: "row", marginHorizontal: 16 },
  spread: { justifyContent: "space-between" },
  name: { justifyContent: "center", gap: 12 },
  shortName: { justifyContent: "center", gap: 8 },
  figures: { paddingVertical: 10, borderWidth: 1, borderRadius: 8, borderColor: OUTLINE },
  figure: { alignItems: "center", gap: 6 },
  divided: { borderRightWidth: 1, borderColor: OUTLINE },
  locations: { gap: 8 },
  count: { marginLeft: 16, marginBottom: 8, backgroundColor: Colors.background.primary.light },
});
