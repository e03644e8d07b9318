import { StyleSheet, View } from "react-native";

import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { OutlinedCard } from "@/widgets/checkout/OutlinedCard";
import { Skeleton } from "@foundation/pulse/Skeleton";

const STARS = [1, 2, 3, 4, 5];

export function FeedbackSkeleton() {
  return (
    <Skeleton repeat={4} pulse={{ from: 0.3 }} style={styles.cards}>
      <OutlinedCard>
        <SkeletonBlock width="90%" height={18} radius={8} />
        <View style={styles.stars}>
          {STARS.map((star) => (
            <SkeletonBlock key={star} width={16} height={16} radius={8} />
          ))}
        </View>
      </OutlinedCard>
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 16 },
  stars: { flexDirection: "row", gap: 4 },
});
