/*
 * Draws one goal as a pressable tile: title, headline value with its unit, a line of progress, and
 * a ring at the end. The card data arrives ready-made from useGoalCards, so nothing is computed
 * here but the tile's width, the arc's length and whether a wearable must be connected first. That
 * last choice steers both the press and the line of progress, so the two have to agree.
 */
import { StyleSheet, useWindowDimensions } from "react-native";

import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { Arc, Ring, circumferenceOf } from "../../charts/Ring";
import { content } from "../../shared-core/tokens/FitColors";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { Fill, Row, cardStyle } from "../../shared-core/ui/layout";
import type { GoalCardData } from "./useGoalCards";

/**
 * The same shape goes to the arcs and to circumferenceOf; an arc measured on another shape would
 * no longer match its percentage.
 */
const RING = { size: 57, strokeWidth: 5 };

/**
 * The track is a full circle and the progress lies over it. At 25 percent the arc is a quarter of
 * the circumference, and at 0 no arc is drawn at all.
 */
function GoalProgressRing({ ringPct, color, trackColor, icon }: GoalCardData) {
  return (
    <Ring
      size={RING.size}
      label={`${ringPct}%`}
      arcs={
        <>
          <Arc shape={RING} color={trackColor} />
          {ringPct > 0 && <Arc shape={RING} color={color} length={(circumferenceOf(RING) * ringPct) / 100} />}
        </>
      }
    >
      {icon ? <Picture source={icon} size={20} /> : null}
    </Ring>
  );
}

type Props = { data: GoalCardData; isWearableConnected: boolean; onPress: () => void; onConnectPress: () => void };

export function GoalCard({ data, isWearableConnected, onPress, onConnectPress }: Props) {
  const { title, styledText, unit, progressText, needsWearable } = data;
  // On a window 400 wide the tile takes 269.6, so part of the next one shows and hints that the
  // row scrolls.
  const width = 0.674 * useWindowDimensions().width;
  // True just for a goal that depends on a wearable while none is connected. Other goals open
  // their detail either way.
  const needsConnection = needsWearable && !isWearableConnected;

  return (
    <Touchable
      pressedOpacity={0.85}
      onPress={needsConnection ? onConnectPress : onPress}
      style={[cardStyle, styles.tile, { width }]}
    >
      <Fill gap={8}>
        <FitText variant="body3Medium" numberOfLines={1}>
          {title}
        </FitText>
        <Row gap={4} style={styles.headline}>
          <FitText variant="h2SemiBold" color={content.gray.emphasis}>
            {styledText}
          </FitText>
          <Caption color={content.gray.tertiary} numberOfLines={1} style={styles.unit}>
            {unit}
          </Caption>
        </Row>
        <Caption color={needsConnection ? content.primary.default : content.gray.secondary} numberOfLines={1}>
          {needsConnection ? "Connect your wearable →" : progressText}
        </Caption>
      </Fill>
      <GoalProgressRing {...data} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { minHeight: 116, flexDirection: "row", alignItems: "center", gap: 8, borderRadius: 18 },
  headline: { flexWrap: "wrap", alignItems: "baseline" },
  unit: { letterSpacing: -0.5 },
});
