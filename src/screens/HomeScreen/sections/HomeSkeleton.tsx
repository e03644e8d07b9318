import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";

import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { Skeleton } from "@foundation/pulse/Skeleton";

const Section = ({ children }: PropsWithChildren) => (
  <View style={styles.section}>
    <SkeletonBlock width={140} height={20} />
    {children}
  </View>
);

const TileRow = () => (
  <View style={styles.row}>
    {[1, 2, 3].map((tile) => (
      <SkeletonBlock key={tile} height={110} radius={16} style={styles.tile} />
    ))}
  </View>
);

/** Stands in for the sections until it is known which there are. Once the tiles show, nothing new may push them along. */
export function HomeSkeleton() {
  return (
    <Skeleton pulse={{ from: 0.5 }} style={styles.sections}>
      <Section>
        <SkeletonBlock height={68} radius={16} />
      </Section>
      <Section>
        <TileRow />
        <TileRow />
      </Section>
      <SkeletonBlock height={180} radius={8} />
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  sections: { gap: 22, marginHorizontal: 16 },
  section: { gap: 12 },
  row: { flexDirection: "row", gap: 8 },
  tile: { flex: 1 },
});
