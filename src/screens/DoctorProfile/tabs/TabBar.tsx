/*
 * Draws the row of tabs above the profile's content and ties its look to the scroll offset. Which
 * tab is selected belongs to the parent: a press only reports the tab through `onSelect`. The
 * scroll effects run through `useScrollMotion`, so scrolling does not render the tabs again.
 */
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { overlays } from "@/components/tokens/overlays";
import { Touchable } from "@foundation/press/Touchable";

import type { Tab } from "../profileTexts";
import { useScrollMotion, type ScrollOffset } from "../scrollMotion";

/**
 * Scroll offsets mapped to opacity. At 20, halfway between 10 and 30, the shadow has 0.46, and
 * from 60 on it stays at full strength. Whole-number keys are read in rising order, which the
 * interpolation needs; negative or fractional keys would not be sorted.
 */
const SHADOW = { opacity: { 0: 0, 10: 0.25, 30: 0.67, 60: 1 } };
const SHRINK = { scale: { 0: 1, 30: 0.998, 60: 0.995 } };

/**
 * The multiplier of 1 stops the label from growing with the system's font size, as the tabs split
 * a fixed row evenly.
 */
function TabItem({ label, isSelected, onPress }: { label: string; isSelected: boolean; onPress: () => void }) {
  return (
    <Touchable role="tab" selected={isSelected} onPress={onPress} style={[styles.tab, isSelected && styles.selected]}>
      <AppText
        variant={isSelected ? "body3Medium" : "body3Regular"}
        color={isSelected ? Colors.content.accent.emphasis : Colors.content.gray.default}
        maxFontSizeMultiplier={1}
      >
        {label}
      </AppText>
    </Touchable>
  );
}

type Props = { tabs: Tab[]; selected: Tab; onSelect: (tab: Tab) => void; scrollY: ScrollOffset };

/** Lifts off the page as content passes under it. */
export function TabBar({ tabs, selected, onSelect, scrollY }: Props) {
  // Two separate motions, because the shadow fades on a layer of its own while the tabs only
  // scale. A single style would fade the tabs as well.
  const shadow = useScrollMotion(scrollY, SHADOW);
  const shrink = useScrollMotion(scrollY, SHRINK);

  return (
    <View style={styles.bar}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.shadow, shadow]} />
      <Animated.View role="tablist" style={[styles.tabs, shrink]}>
        {tabs.map((tab) => (
          <TabItem key={tab} label={tab} isSelected={tab === selected} onPress={() => onSelect(tab)} />
        ))}
      </Animated.View>
    </View>
  );
}

/**
 * Shared by the bar and the line above it, so that the two blend.
 */
const GROUND = Colors.background.additional.white;

const styles = StyleSheet.create({
  // The panel rises by fractions of a pixel, and the content would show in the gap above the bar.
  bar: { backgroundColor: GROUND, boxShadow: `0 -1px 0 ${GROUND}` },
  shadow: { boxShadow: overlays.barShadow },
  tabs: { flexDirection: "row", gap: 4, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 12 },
  tab: { flex: 1, alignItems: "center", paddingVertical: 9, borderRadius: 18 },
  selected: { backgroundColor: Colors.background.accent.secondary },
});
