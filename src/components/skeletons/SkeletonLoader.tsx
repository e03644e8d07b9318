/*
 * Repeats a placeholder card inside one skeleton, three times unless `count` says otherwise.
 */
import { StyleSheet, View } from "react-native";

import { Skeleton } from "@foundation/pulse/Skeleton";

import { ClassicColors } from "../tokens/ClassicColors";
import { SkeletonBlock } from "./SkeletonBlock";

/** Stands for rows that have a logo, two lines and a round control. */
export function SkeletonLoader({ count = 3 }: { count?: number }) {
  return (
    <Skeleton repeat={count} style={styles.column}>
      <SkeletonCard />
    </Skeleton>
  );
}

/**
 * The middle column takes the space left between the two fixed blocks, so 45% and 70% are shares
 * of that column, not of the card.
 */
function SkeletonCard() {
  return (
    <View style={styles.card}>
      <SkeletonBlock width={40} height={30} />
      <View style={[styles.column, styles.lines]}>
        <SkeletonBlock width="45%" height={12} />
        <SkeletonBlock width="70%" height={12} />
      </View>
      <SkeletonBlock width={24} height={24} radius={12} />
    </View>
  );
}

/**
 * `column` sets the gap of 10 on the skeleton and between the two lines of a card, so a change
 * affects both.
 */
const styles = StyleSheet.create({
  column: { gap: 10 },
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: ClassicColors.white,
  },
  lines: { flex: 1 },
});
