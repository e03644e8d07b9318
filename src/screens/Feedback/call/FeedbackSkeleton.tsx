/*
 * Stands in for the rating cards while the questions load, pulsing as one group. It draws four
 * cards with a line and five small blocks each, then a taller block for the text field.
 */
import { StyleSheet, View } from "react-native";

import { OutlinedCard } from "@/components/layout/OutlinedCard";
import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { Skeleton } from "@foundation/pulse/Skeleton";

const STARS = [1, 2, 3, 4, 5];
/**
 * Each width makes one card, so adding an entry adds a card. The indexes can serve as keys because
 * the list is fixed.
 */
const QUESTION_WIDTHS = ["80%", "90%", "90%", "90%"] as const;

export function FeedbackSkeleton() {
  return (
    <Skeleton pulse={{ from: 0.3 }} style={styles.cards}>
      {QUESTION_WIDTHS.map((width, index) => (
        <OutlinedCard key={index}>
          <SkeletonBlock width={width} height={18} radius={8} />
          <View style={styles.stars}>
            {STARS.map((star) => (
              <SkeletonBlock key={star} width={16} height={16} radius={8} />
            ))}
          </View>
        </OutlinedCard>
      ))}
      <OutlinedCard>
        <SkeletonBlock width="100%" height={100} radius={8} />
      </OutlinedCard>
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 16 },
  stars: { flexDirection: "row", gap: 4 },
});
