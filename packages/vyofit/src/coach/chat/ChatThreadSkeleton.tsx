/*
 * Shows pulsing placeholder bubbles in the shape of a conversation, the coach's and the user's by
 * turns.
 */
import { StyleSheet } from "react-native";

import { Skeleton } from "@foundation/pulse/Skeleton";

import { Bone } from "../../shared-core/ui/Bone";
import { Row } from "../../shared-core/ui/layout";

/**
 * Width and height of each bubble. The position decides the side: even rows stand left beside a
 * round avatar bone, odd rows right without one, so inserting a row flips those after it.
 */
const BUBBLES = [
  [220, 60],
  [180, 40],
  [260, 70],
  [140, 36],
  [200, 50],
  [220, 44],
];

export function ChatThreadSkeleton() {
  return (
    <Skeleton pulse={{ from: 0.4, pace: "soft" }} style={styles.thread}>
      {BUBBLES.map(([width, height], row) => (
        <Row key={row} style={row % 2 === 0 ? styles.coach : styles.user}>
          {row % 2 === 0 && <Bone width={32} height={32} radius={16} />}
          <Bone width={width} height={height} radius={18} />
        </Row>
      ))}
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  thread: { gap: 16, padding: 16 },
  coach: { alignItems: "flex-end" },
  user: { justifyContent: "flex-end" },
});
