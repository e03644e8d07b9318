import { StyleSheet, View } from "react-native";

import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { windowHeight, windowWidth } from "@/components/tokens/windowMetrics";
import { Skeleton } from "@foundation/pulse/Skeleton";

const BARS = [1, 2, 3, 4];

export function FeedbackFormSkeleton({ numbersOf = 3 }: { numbersOf?: number }) {
  return (
    <Skeleton pulse={{ from: 0, pace: "quick" }} repeat={numbersOf}>
      <View style={styles.card}>
        {BARS.map((bar) => (
          <SkeletonBlock key={bar} width={windowWidth - 70} height={30} color={ClassicColors.specialty_border_color} />
        ))}
      </View>
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
    gap: 12,
    width: windowWidth - 32,
    height: windowHeight * 0.4,
    marginTop: 24,
    borderRadius: 8,
    backgroundColor: ClassicColors.separator_color,
  },
});
