/*
 * Draws a header with a rounded panel below it and moves both as the list scrolls. The caller's
 * collapse values drive it: progress sets the colour, fading and sliding through animated styles,
 * while offset decides the colour of the status bar's text. Only that last change goes through
 * React state, so a scroll does not render the frame at every step.
 */
import { type ReactNode, useState } from "react";
import { StyleSheet } from "react-native";
import Animated, { clamp, interpolateColor, useAnimatedReaction, useAnimatedStyle } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { scheduleOnRN } from "react-native-worklets";

import { FocusAwareStatusBar } from "@/components/layout/FocusAwareStatusBar";
import { Colors } from "@/components/tokens/Colors";

import type { Collapse } from "./useCollapsingHeader";

type Props = { collapse: Collapse; header: ReactNode; children: ReactNode };

/**
 * The shifts are the distances at progress 1. At 0.5 the header is 40 higher and the panel 27.5.
 */
const HEADER_SHIFT = 80;
export const PANEL_SHIFT = 55;
const DARK_BAR_FROM = 50;
const { secondary: EXPANDED_COLOR, light: COLLAPSED_COLOR } = Colors.background.primary;

/** A header above a rounded panel that slides up in its place. */
export function CollapsingFrame({ collapse: { offset, progress }, header, children }: Props) {
  const insets = useSafeAreaInsets();
  const [isScrolled, setScrolled] = useState(false);

  useAnimatedReaction(
    () => offset.get() >= DARK_BAR_FROM,
    (now, before) => {
      // `before` is null on the first run and Boolean makes that false, so a list at the top sets
      // nothing. After that only crossing 50, in either direction, reaches React. The reaction
      // runs on the UI thread, hence scheduleOnRN around the setter.
      if (now !== Boolean(before)) scheduleOnRN(setScrolled, now);
    },
  );

  // Clamping keeps the colour, and the opacity below, in range if progress leaves 0 to 1. The two
  // shifts follow progress unclamped.
  const blend = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(clamp(progress.get(), 0, 1), [0, 1], [EXPANDED_COLOR, COLLAPSED_COLOR]),
  }));
  const headerMotion = useAnimatedStyle(() => ({
    opacity: clamp(1 - progress.get(), 0, 1),
    transform: [{ translateY: -HEADER_SHIFT * progress.get() }],
  }));
  const panelMotion = useAnimatedStyle(() => ({ transform: [{ translateY: -PANEL_SHIFT * progress.get() }] }));

  return (
    <Animated.View style={[styles.screen, { paddingTop: insets.top }, blend]}>
      <FocusAwareStatusBar barStyle={isScrolled ? "dark-content" : "light-content"} backgroundColor={EXPANDED_COLOR} />
      <Animated.View style={headerMotion}>{header}</Animated.View>
      <Animated.View style={[styles.panel, { paddingBottom: insets.bottom }, panelMotion]}>{children}</Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: "hidden" },
  panel: {
    flex: 1,
    marginTop: 30,
    // It reaches below the screen, so that sliding up uncovers nothing and needs no new layout.
    marginBottom: -PANEL_SHIFT,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: Colors.background.additional.white,
  },
});
