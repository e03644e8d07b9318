/*
 * Holds the place of a lab list with six outlined rows, each a square of 48 beside two bars of
 * text.
 */
import { StyleSheet, View } from "react-native";

import { outlined } from "@/components/layout/OutlinedCard";
import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { Skeleton } from "@foundation/pulse/Skeleton";

/** `flush` is for a list that has margins of its own. */
export function AvaiableLabListSkeleton({ flush = false }: { flush?: boolean }) {
  return (
    <Skeleton repeat={6} style={[styles.list, !flush && styles.inset]}>
      <View style={[outlined.box, outlined.row]}>
        <SkeletonBlock width={48} height={48} radius={8} />
        <View style={styles.texts}>
          <SkeletonBlock width="70%" height={14} />
          <SkeletonBlock width="45%" height={12} />
        </View>
      </View>
    </Skeleton>
  );
}

/**
 * The bars' widths of 70% and 45% refer to `texts`, which `flex: 1` stretches over the room left
 * beside the square.
 */
const styles = StyleSheet.create({ list: { gap: 16 }, inset: { padding: 16 }, texts: { flex: 1, gap: 8 } });
