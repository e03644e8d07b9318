import { useState } from "react";
import { StyleSheet } from "react-native";
import Animated, {
  clamp,
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

import { ClassicColors } from "@/components/tokens/ClassicColors";
import { windowWidth } from "@/components/tokens/windowMetrics";

import type { PillLook } from "../classic/ClassicPill";
import { type PillArrows, PillBar } from "../classic/PillBar";
import type { InsuredFilters } from "./useInsuredFilters";

type Props = { filters: InsuredFilters; withArrows: boolean; scrollY: SharedValue<number> };

export const PILL_ROW_HEIGHT = 60;
const TRAVEL = 200;
const FLOATS_FROM = 170;
const FLOATS_FULLY_AT = 200;

const LOOK: PillLook = {
  ink: ClassicColors.app_blue,
  fill: ClassicColors.PURE_WHITE,
  appliedFill: ClassicColors.LIGHT_PURPLE_COLOR,
  labelOf: ({ key, value, isApplied }) => (value === "availability" && isApplied ? "Available today" : key),
};

const ARROWS: PillArrows = {
  forwardOpacity: (offset) => clamp((780 - offset) / (780 - 600), 0, 1),
  forwardTo: (offset) => offset + windowWidth - 120,
  backTo: (offset) => offset - windowWidth,
};

/** The pills above the results, which fade as those scroll, and their copy that floats in to replace them. */
export function PillRows({ filters: { pills, busy, lastPressed, press }, withArrows, scrollY }: Props) {
  const [isFloating, setFloating] = useState(false);
  const bar = { pills, busy, look: LOOK, revealed: lastPressed, onPress: press };
  // A reply can add or remove pills. The row is then drawn anew, and scrolls to the one pressed last.
  const lineUp = pills.map((pill) => pill.value).join();

  useAnimatedReaction(
    () => scrollY.get() > FLOATS_FROM,
    (now, before) => {
      if (now !== Boolean(before)) scheduleOnRN(setFloating, now);
    },
  );

  const leaving = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.get(), [0, 100, 150, 250], [1, 0.5, 0.3, 0], "clamp"),
    // At the rows' own pace: a short list can come to rest with the pills half faded, and must not show through them.
    transform: [{ translateY: interpolate(scrollY.get(), [0, TRAVEL], [0, -TRAVEL], "clamp") }],
  }));
  const arriving = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(scrollY.get(), [FLOATS_FROM, FLOATS_FULLY_AT], [-TRAVEL, 0], "clamp") }],
  }));

  // By the time that the copy arrives the first row is out of sight, so one at a time is enough.
  return isFloating ? (
    <Animated.View key="floating" style={[styles.row, arriving]}>
      <PillBar key={lineUp} {...bar} />
    </Animated.View>
  ) : (
    <Animated.View key="inline" style={[styles.row, leaving]}>
      <PillBar key={lineUp} {...bar} arrows={withArrows && pills.length > 4 ? ARROWS : undefined} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { position: "absolute", top: 0, right: 0, left: 0 },
});
