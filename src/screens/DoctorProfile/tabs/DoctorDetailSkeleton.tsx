/*
 * Placeholder for the doctor page while it loads: one tall block, a row of three equal figures,
 * and three blocks of differing height.
 */
import { StyleSheet, View } from "react-native";

import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { Skeleton } from "@foundation/pulse/Skeleton";

export function DoctorDetailSkeleton() {
  // The heights in the last list double as keys, so they must stay distinct.
  return (
    <Skeleton style={styles.blocks}>
      <SkeletonBlock height={220} radius={30} />
      <View style={styles.figures}>
        {[1, 2, 3].map((figure) => (
          <SkeletonBlock key={figure} height={72} radius={12} style={styles.figure} />
        ))}
      </View>
      {[110, 160, 120].map((height) => (
        <SkeletonBlock key={height} height={height} radius={16} />
      ))}
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: 16, paddingTop: 16 },
  figures: { flexDirection: "row", gap: 12 },
  figure: { flex: 1 },
});
