/*
 * Gives messages their frame: a coloured bubble with a tail, to the left beside the avatar for the
 * coach and to the right for the user. CoachRow can also be used without a bubble, as the waiting
 * indicators do. The timestamp is drawn apart from the bubble, so that the caller decides which
 * messages get one.
 */
import dayjs from "dayjs";
import type { PropsWithChildren } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import Svg, { Path } from "react-native-svg";

import { background } from "../../shared-core/tokens/FitColors";
import { Caption } from "../../shared-core/ui/FitText";
import { Row } from "../../shared-core/ui/layout";
import { RuviAvatar } from "../RuviAvatar";

/**
 * AVATAR and GAP also indent the timestamp by 32 + 10 = 42, which lines it up with the coach's
 * bubble.
 */
const AVATAR = 32;
const GAP = 10;
const BUBBLE_MAX_WIDTH = "75%";
/**
 * Bubble and tail must share one fill, or the tail would show as a separate shape.
 */
const USER_FILL = background.primary.default;
const COACH_FILL = background.gray.tertiary;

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
export function Bubble({ isCoach = false, children }: PropsWithChildren<{ isCoach?: boolean }>) {
  // The tail comes before the children, so that the message is painted over it where they overlap.
  const bubble = (
    <View style={[styles.bubble, { backgroundColor: isCoach ? COACH_FILL : USER_FILL }]}>
      {isCoach ? <BubbleTailCoach /> : <BubbleTailUser />}
      {children}
    </View>
  );
  return isCoach ? <CoachRow>{bubble}</CoachRow> : <Row style={styles.userRow}>{bubble}</Row>;
}

export function BubbleTimestamp({ date, align }: { date: Date; align: "left" | "right" }) {
  return (
    <Caption variant="caption3Regular" align={align} style={styles.time}>
      {dayjs(date).format("h:mm A")}
    </Caption>
  );
}

const BubbleTailUser = () => <Tail color={USER_FILL} style={styles.rightTail} />;
const BubbleTailCoach = () => <Tail color={COACH_FILL} style={styles.leftTail} />;

/**
 * The path is 20 wide with its tip at the lower right. The offset of -6 lets just the tip stick
 * out and hides the other 14 against the bubble. The coach's tail is the same path, mirrored.
 */
function Tail({ color, style }: { color: string; style: ViewStyle }) {
  return (
    <View style={[styles.tail, style]}>
      <Svg width={20} height={14}>
        <Path d="M0 0h14q0 10 6 14Q6 14 0 6z" fill={color} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  coachRow: { alignItems: "flex-end" },
  userRow: { justifyContent: "flex-end" },
  bubble: { maxWidth: BUBBLE_MAX_WIDTH, gap: 4, paddingVertical: 10, paddingHorizontal: 14, borderRadius: 18 },
  time: { marginTop: 4, marginLeft: AVATAR + GAP },
  tail: { position: "absolute", bottom: 0, pointerEvents: "none" },
  rightTail: { right: -6 },
  leftTail: { left: -6, transform: [{ scaleX: -1 }] },
});
