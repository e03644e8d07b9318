/*
 * Draws pulsing placeholders under two headings in real text: a row of circles, then blocks in two
 * columns. The page hides its overflow, so shapes that don't fit are cut off at its edge.
 */
import { StyleSheet, useWindowDimensions, View } from "react-native";

import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { Colors } from "@/components/tokens/Colors";
import { commonStyles } from "@/components/tokens/commonStyles";
import { Skeleton } from "@foundation/pulse/Skeleton";

/**
 * Shared so that both groups have the same count and pulse. `as const` keeps "flicker" a literal
 * type instead of a plain string.
 */
const shapes = { repeat: 14, pulse: { from: 0.5, pace: "flicker" } } as const;

/** Stands in for the shortcuts while a search link is resolved. */
export function SkeletonView({ loading }: { loading: boolean }) {
  // The 40 is the page's side padding, 2 * 16, plus the gap of 8 between columns. A width of 375
  // gives 167.5, floored to 167, so that two blocks fit in a row.
  const width = Math.floor((useWindowDimensions().width - 40) / 2);
  if (!loading) return null;

  return (
    <View style={styles.page}>
      <CustomFontTextView style={styles.heading}>Recent Searches</CustomFontTextView>
      <Skeleton {...shapes} style={styles.circles}>
        <SkeletonBlock width={56} height={56} radius={28} color={WHITE} />
      </Skeleton>
      <CustomFontTextView style={styles.heading}>Select a specialty</CustomFontTextView>
      <Skeleton {...shapes} style={styles.blocks}>
        <SkeletonBlock width={width} height={44} color={WHITE} style={styles.block} />
      </Skeleton>
    </View>
  );
}

/**
 * Can stand below the component that uses it, because the component runs only after the whole
 * module has been evaluated.
 */
const WHITE = Colors.background.additional.white;

const styles = StyleSheet.create({
  page: {
    flex: 1,
    overflow: "hidden",
    paddingHorizontal: 16,
    paddingVertical: 20,
    backgroundColor: Colors.background.gray.placeholder,
  },
  heading: { ...commonStyles.normalHeadingText, fontSize: 14 },
  circles: { flexDirection: "row", gap: 16, marginVertical: 16 },
  blocks: { flexDirection: "row", flexWrap: "wrap", columnGap: 8 },
  block: { marginTop: 12 },
});
