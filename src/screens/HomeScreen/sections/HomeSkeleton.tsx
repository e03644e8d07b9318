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

const Activity = ({ height }: { height: number }) => (
  <Skeleton pulse={{ from: 0.5 }} style={[styles.room, { height }]}>
    <Section>
      <SkeletonBlock height={68} radius={16} />
    </Section>
    <Section>
      {[1, 2, 3, 4, 5, 6].map((card) => (
        <SkeletonBlock key={card} height={115} radius={8} />
      ))}
    </Section>
  </Skeleton>
);

/**
 * Stands in for what is above the tiles, where its height is known. Elsewhere it stands in for the tiles as well: if they came
 * sooner, they would move under the finger.
 */
export function HomeSkeleton({ heightAboveTiles }: { heightAboveTiles: number | undefined }) {
  if (heightAboveTiles !== undefined) return heightAboveTiles > 0 && <Activity height={heightAboveTiles} />;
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
  room: { gap: 22, marginHorizontal: 16, overflow: "hidden" },
  section: { gap: 12 },
  row: { flexDirection: "row", gap: 8 },
  tile: { flex: 1 },
});
