/*
 * Draws the dashboard's header: a title block with the sync button and its label, and below it the
 * days and the button that scans a meal. The scroll position drives two animated styles, one that
 * moves the whole header up and one that fades the title block. Both depend on the measured height
 * of that block, so the header stops moving just when the titles have left and the days have
 * reached the top. Without manualSync neither the button nor the label appears.
 */
import type { ComponentProps } from "react";
import { type LayoutChangeEvent, StyleSheet } from "react-native";
import Animated from "react-native-reanimated";
import { type SharedValue, interpolate, useAnimatedStyle } from "react-native-reanimated";

import { Touchable } from "@foundation/press/Touchable";

import { logClick } from "../../shared-core/analytics";
import { ImageAssets } from "../../shared-core/assets/ImageAssets";
import { background, content } from "../../shared-core/tokens/FitColors";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { Row } from "../../shared-core/ui/layout";
import { useSize } from "../../shared-core/ui/useSize";
import { SyncNowButton } from "../sync/SyncNowButton";
import type { useManualSync } from "../sync/useManualSync";
import { WeekStrip } from "./WeekStrip";

const WHITE = content.gray.white;

/**
 * Whatever WeekStrip takes is taken here too and handed on untouched through the rest parameter.
 */
type Props = ComponentProps<typeof WeekStrip> & {
  isLoading: boolean;
  handleScanPress: () => void;
  /** Only with a connected wearable. */
  manualSync?: ReturnType<typeof useManualSync>;
  /**
   * Read inside the animated styles, so the header follows the scroll without a React render for
   * each movement.
   */
  scrollY: SharedValue<number>;
  /**
   * Reports the size of the whole header, titles included. Sliding is a transform, which leaves
   * the layout alone, so the reported height doesn't shrink as the titles go.
   */
  onLayout: (event: LayoutChangeEvent) => void;
};

/** Lies over the dashboard. Its title scrolls away, and the row of days stays. */
export function FitDashboardHeader({ isLoading, handleScanPress, manualSync, scrollY, onLayout, ...week }: Props) {
  const { height: collapseDistance, onLayout: onTitleLayout } = useSize();
  // With titles 80 high, a scroll of 30 moves the header up by 30 and a scroll of 200 by no more
  // than 80. A pull beyond the top gives a negative scroll, which is held at 0 so that the header
  // doesn't drop.
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: -Math.min(Math.max(scrollY.get(), 0), collapseDistance) }],
  }));
  // With the same 80, a scroll of 40 leaves the titles at half opacity. Before the first layout
  // the distance is 0, and the 1 in its place keeps the input range from having no width.
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.get(), [0, collapseDistance || 1], [1, 0], "clamp"),
  }));

  // The click is logged before the handler runs, so it is recorded even if the handler leads away
  // from this screen.
  function scanMeal() {
    logClick("button", "Scan Meal", "Fit Home");
    handleScanPress();
  }

  return (
    <Animated.View onLayout={onLayout} style={[styles.header, slide]}>
      <Animated.View onLayout={onTitleLayout} style={[styles.titles, fade]}>
        <Row spread>
          <FitText role="heading" variant="h1SemiBold" color={WHITE} style={styles.text}>
            Fit by Heliva
          </FitText>
          {manualSync && <SyncNowButton status={manualSync.status} label="Refresh data" onPress={manualSync.sync} />}
        </Row>
        <Row spread>
          <FitText color={WHITE} style={styles.text}>
            Track it. Improve it. Own it.
          </FitText>
          {manualSync?.syncedLabel ? (
            <Caption
              // A minute that passes is no news.
              aria-live={manualSync.syncedLabel.endsWith("ago") ? "off" : "polite"}
              color={content.primary.light}
              numberOfLines={1}
              style={styles.text}
            >
              {manualSync.syncedLabel}
            </Caption>
          ) : null}
        </Row>
      </Animated.View>
      <Row style={styles.days}>
        <WeekStrip {...week} />
        <Touchable disabled={isLoading} onPress={scanMeal} style={styles.scan}>
          <ImageAssets.qr_code_scanner size={18} color={WHITE} />
          <FitText variant="body3Medium" color={WHITE} numberOfLines={1}>
            Scan Meal
          </FitText>
        </Touchable>
      </Row>
    </Animated.View>
  );
}

/**
 * The header is taken out of the flow, so the content beneath must leave room for it by itself;
 * onLayout gives the height for that. The opaque background hides what scrolls under the days.
 */
const styles = StyleSheet.create({
  header: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    paddingHorizontal: 16,
    backgroundColor: background.primary.default,
  },
  titles: { gap: 6, paddingTop: 16, paddingBottom: 4 },
  text: { flexShrink: 1 },
  days: { paddingVertical: 8 },
  scan: {
    height: 36,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: background.accent.emphasis,
  },
});
