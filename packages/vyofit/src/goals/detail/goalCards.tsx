/*
 * Draws the hero card and the grid of stats on the goal detail screen, and a skeleton to show
 * while they load. The real grid and the skeleton share GridCard and the grid style, so the
 * placeholders sit in the same cells as the stats that replace them.
 */
import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";

import { Skeleton } from "@foundation/pulse/Skeleton";

import { content } from "../../shared-core/tokens/FitColors";
import { Bone } from "../../shared-core/ui/Bone";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { Card } from "../../shared-core/ui/layout";
import type { GoalFigures } from "./goalFigures";

export function GoalHeroCard({ label, currentValue, targetValue, subtitle }: GoalFigures["hero"]) {
  return (
    <Card gap={6}>
      <Caption>{label}</Caption>
      <FitText variant="h1Bold" color={content.gray.emphasis}>
        {currentValue}
        <Caption variant="body3Regular">{` / ${targetValue}`}</Caption>
      </FitText>
      <Caption>{subtitle}</Caption>
    </Card>
  );
}

/**
 * The outer View takes half the width and makes the spacing by its padding. A gap on the grid
 * would add to two cells of 50% and push the second onto a new row.
 */
function GridCard({ children }: PropsWithChildren) {
  return (
    <View style={styles.cell}>
      <Card gap={6} style={styles.stat}>
        {children}
      </Card>
    </View>
  );
}

/**
 * The place is the key, so two stats may have the same label.
 */
export function GoalStatGrid({ stats }: { stats: GoalFigures["statCards"] }) {
  return (
    <View style={styles.grid}>
      {stats.map(({ label, value }, place) => (
        <GridCard key={place}>
          <Caption>{label}</Caption>
          <FitText variant="body1SemiBold" color={content.gray.emphasis}>
            {value}
          </FitText>
        </GridCard>
      ))}
    </View>
  );
}

export function GoalDetailSkeleton() {
  return (
    <Skeleton pulse={{ from: 0.4, pace: "steady" }} style={styles.bones}>
      <Card gap={8}>
        <Bone width={120} height={14} />
        <Bone width={200} height={28} />
        <Bone width={160} height={14} />
      </Card>
      <View style={styles.grid}>
        {[1, 2, 3, 4].map((place) => (
          <GridCard key={place}>
            <Bone width="80%" height={12} />
            <Bone width="60%" height={20} />
          </GridCard>
        ))}
      </View>
      <Card>
        <Bone width={140} height={16} />
        <Bone height={160} />
      </Card>
    </Skeleton>
  );
}

/**
 * The grid's margin of -4 cancels the cells' padding at the outer edges, so its cards line up with
 * the others, while neighbours stand 4 + 4 = 8 apart. flexGrow stretches the shorter card of a row
 * to the height of the taller one.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", margin: -4 },
  cell: { width: "50%", padding: 4 },
  stat: { flexGrow: 1 },
  bones: { gap: 12 },
});
