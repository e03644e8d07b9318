import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";

import { background } from "../../shared-core/tokens/FitColors";
import { Row } from "../../shared-core/ui/layout";
import { RuviAvatar } from "../RuviAvatar";

const AVATAR = 32;
const GAP = 10;
export const BUBBLE_INDENT = AVATAR + GAP;

/** What the coach says stands beside the coach's picture. */
export function CoachRow({ children }: PropsWithChildren) {
  return (
    <Row gap={GAP} style={styles.coachRow}>
      <RuviAvatar size={AVATAR} />
      {children}
    </Row>
  );
}

/** The frame of a text, error or voice message. */
export function Bubble({ isCoach, children }: PropsWithChildren<{ isCoach: boolean }>) {
  const color = isCoach ? background.gray.tertiary : background.primary.default;
  const bubble = (
    <View style={[styles.bubble, { backgroundColor: color }]}>
      <View style={[styles.tail, isCoach ? styles.leftTail : styles.rightTail]}>
        <Svg width={20} height={14}>
          <Path d="M0 0h14q0 10 6 14Q6 14 0 6z" fill={color} />
        </Svg>
      </View>
      {children}
    </View>
  );
  return isCoach ? <CoachRow>{bubble}</CoachRow> : <Row style={styles.userRow}>{bubble}</Row>;
}

const styles = StyleSheet.create({
  coachRow: { alignItems: "flex-end" },
  userRow: { justifyContent: "flex-end" },
  bubble: { maxWidth: "75%", gap: 4, paddingVertical: 10, paddingHorizontal: 14, borderRadius: 18 },
  tail: { position: "absolute", bottom: 0, pointerEvents: "none" },
  rightTail: { right: -6 },
  leftTail: { left: -6, transform: [{ scaleX: -1 }] },
});
