import { StyleSheet } from "react-native";

import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { Skeleton } from "@foundation/pulse/Skeleton";

export function AvaiableLabListSkeleton() {
  return (
    <Skeleton repeat={6} pulse={{ from: 0.4 }} style={styles.list}>
      <SkeletonBlock height={104} radius={12} />
    </Skeleton>
  );
}

const styles = StyleSheet.create({ list: { gap: 12, padding: 12 } });
