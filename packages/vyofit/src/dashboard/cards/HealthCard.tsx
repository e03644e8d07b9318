/*
 * Frames the dashboard's cards and supplies the grey shape shown while they load. The title band
 * and body are built once, then put in a plain view or in a pressable one, depending on whether a
 * press handler was given.
 */
import type { PropsWithChildren, ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { PressableCard } from "@foundation/press/PressableCard";

import { background, content } from "../../shared-core/tokens/FitColors";
import { Bone } from "../../shared-core/ui/Bone";
import { FitText } from "../../shared-core/ui/FitText";
import { Card, Fill, Row, cardStyle } from "../../shared-core/ui/layout";

type Props = PropsWithChildren<{ title?: string; action?: ReactNode; onPress?: () => void }>;

/** The frame of a card: a band with its title over its body. */
export function HealthCard({ title = "", action, onPress, children }: Props) {
  const inside = (
    <>
      <Row spread style={styles.band}>
        <FitText role="heading" variant="body2SemiBold" color={content.gray.emphasis} style={styles.title}>
          {title}
        </FitText>
        {action}
      </Row>
      {children}
    </>
  );
  if (!onPress) return <View style={styles.card}>{inside}</View>;

  // The label joins the title and "details", such as "Activity details", by which screen readers
  // and tests find the card. An action in the band lies inside this pressable, and as the inner
  // one it takes its own presses.
  return (
    <PressableCard label={`${title} details`} pressedOpacity={0.9} onPress={onPress} style={styles.card}>
      {inside}
    </PressableCard>
  );
}

/**
 * Mimics a loaded metric card, with two figures on the left and a circle on the right: 90 wide
 * with a radius of 45.
 */
export function HealthCardSkeleton() {
  return (
    <Card gap={20}>
      <Row spread>
        <Bone width="40%" height={20} />
        <Bone width="25%" height={15} />
      </Row>
      <Row>
        <Fill gap={8}>
          <Bone width={50} height={12} />
          <Bone width={80} height={28} />
          <Bone width={70} height={12} />
          <Bone width={70} height={28} />
        </Fill>
        <Bone width={90} height={90} radius={45} />
      </Row>
    </Card>
  );
}

/**
 * The zero padding comes after the spread and so overrides the shared card's, letting the band
 * reach the edges; the hidden overflow clips it to the card's corners.
 */
const styles = StyleSheet.create({
  card: { ...cardStyle, padding: 0, overflow: "hidden" },
  band: { minHeight: 48, paddingHorizontal: 16, backgroundColor: background.primary.light },
  title: { flexShrink: 1 },
});
