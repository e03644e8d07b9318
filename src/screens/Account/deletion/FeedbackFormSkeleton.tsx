import { StyleSheet, View } from "react-native";

import { PulsingOutline } from "@/components/skeletons/PulsingOutline";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { windowHeight, windowWidth } from "@/components/tokens/windowMetrics";

const BARS = [1, 2, 3, 4];

export function FeedbackFormSkeleton({ numbersOf = 3 }: { numbersOf?: number }) {
  return (
    <PulsingOutline faintest={0} pace="quick" repeat={numbersOf}>
      <View style={styles.card}>
        {BARS.map((bar) => (
          <View key={bar} style={styles.bar} />
        ))}
      </View>
    </PulsingOutline>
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
  bar: { width: windowWidth - 70, height: 30, borderRadius: 4, backgroundColor: ClassicColors.specialty_border_color },
});
