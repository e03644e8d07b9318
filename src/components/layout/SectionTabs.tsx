/*
 * Draws a horizontal row of tabs and scrolls it so that the selected one sits near the middle of
 * the window. Selection belongs to the caller: a press only calls onSelect, and the highlight
 * follows selectedKey. Each tab reports its layout, its centre is stored by key, and an effect
 * scrolls whenever the selected centre changes.
 */
import { useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import type { SectionHeading } from "../hooks/useSectionTabs";
import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicColors } from "../tokens/ClassicColors";
import { commonStyles } from "../tokens/commonStyles";
import { windowWidth } from "../tokens/windowMetrics";

type Props<Key extends string> = {
  headings: readonly SectionHeading<Key>[];
  selectedKey: Key | undefined;
  onSelect: (key: Key) => void;
  accentColor?: string;
};

/** The strip that goes with `useSectionTabs`. It keeps the highlighted tab in view. */
export function SectionTabs<Key extends string>({
  headings,
  selectedKey,
  onSelect,
  accentColor = ClassicColors.app_blue,
}: Props<Key>) {
  const strip = useRef<ScrollView>(null);
  // Filled through a functional update, because several tabs can report their layout before the
  // next render and a spread of the rendered state would lose all but the last.
  const [centres, setCentres] = useState<Record<string, number>>({});
  // Until the selected tab has been measured its centre counts as 0, which leaves the strip at its
  // start. The real value then changes the number and runs the effect again.
  const selectedCentre = centres[selectedKey ?? ""] ?? 0;

  useEffect(() => {
    // A centre of 340 in a window 360 wide scrolls to 160. For a tab near the start the result
    // would be negative, hence the floor of 0.
    strip.current?.scrollTo({ x: Math.max(0, selectedCentre - windowWidth / 2), animated: true });
  }, [selectedCentre]);

  return (
    <ScrollView ref={strip} horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
      <View role="tablist" style={styles.tabs}>
        {headings.map(({ key, value }) => (
          <Touchable
            key={key}
            role="tab"
            selected={key === selectedKey}
            exactTouchArea
            onPress={() => onSelect(key)}
            onLayout={({ nativeEvent: { layout } }) =>
              setCentres((known) => ({ ...known, [key]: layout.x + layout.width / 2 }))
            }
            style={[styles.tab, key === selectedKey && { borderColor: accentColor }]}
          >
            <CustomFontTextView style={[styles.label, key === selectedKey && { color: accentColor }]}>
              {value}
            </CustomFontTextView>
          </Touchable>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexGrow: 0,
    borderBottomWidth: 1,
    borderColor: ClassicColors.sticky_header_border,
    backgroundColor: ClassicColors.white,
  },
  tabs: { flexDirection: "row", paddingLeft: 4, paddingRight: 16 },
  tab: {
    justifyContent: "center",
    minHeight: 44,
    paddingHorizontal: 12,
    borderBottomWidth: 2,
    borderColor: "transparent",
  },
  label: { ...commonStyles.semiBoldStyle, fontSize: 13, color: ClassicColors.neutral_Gray },
});
