/*
 * Draws grey placeholders in the outline of the nutrition page: a summary card with a circle for
 * each macro, a heading and one meal card. A single SkeletonPulse wraps them all.
 */
import { StyleSheet, View } from "react-native";

import { MACROS } from "../charts/macros";
import { Bone } from "../shared-core/ui/Bone";
import { Card, Fill, Row, cardStyle } from "../shared-core/ui/layout";
import { SkeletonPulse } from "./SkeletonPulse";

/**
 * Mapping over MACROS keeps the number of circles equal to that of the real macros. A bone of 80
 * by 80 with radius 40 is a full circle.
 */
export function NutritionSkeleton() {
  return (
    <SkeletonPulse style={styles.page}>
      <Card style={[styles.summary, styles.rounded]}>
        <Bone width={140} height={35} />
        <Bone width={180} height={14} radius={4} />
        <Row gap={20}>
          {MACROS.map((macro) => (
            <View key={macro} style={styles.summary}>
              <Bone width={80} height={80} radius={40} />
              <Bone width={70} height={12} radius={4} />
            </View>
          ))}
        </Row>
      </Card>
      <Bone width={70} height={24} radius={4} />
      <MealCardSkeleton />
    </SkeletonPulse>
  );
}

/**
 * Brings no pulse of its own, so whoever uses it elsewhere wraps it in one, as NutritionSkeleton
 * does.
 */
export function MealCardSkeleton() {
  return (
    <Row gap={12} style={cardStyle}>
      <Bone width={80} height={80} radius={14} />
      <Fill gap={10}>
        <Bone width="75%" height={16} />
        <Bone width="45%" height={12} />
        <Row>
          <Bone width={14} height={14} />
          <Bone width={50} height={10} />
        </Row>
      </Fill>
    </Row>
  );
}

/**
 * The summary style serves both the card and the column of a macro, so a change to its gap moves
 * both.
 */
const styles = StyleSheet.create({
  page: { gap: 16 },
  summary: { alignItems: "center", gap: 12 },
  rounded: { borderRadius: 24 },
});
