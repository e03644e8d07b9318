import { StyleSheet, useWindowDimensions, View } from "react-native";

import { PulsingOutline } from "@/components/skeletons/PulsingOutline";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { Colors } from "@/components/tokens/Colors";
import { commonStyles } from "@/components/tokens/commonStyles";

const shapes = { repeat: 14, faintest: 0.5, pace: "flicker" } as const;

/** Stands in for the shortcuts while a search link is resolved. */
export function SkeletonView({ loading }: { loading: boolean }) {
  const width = Math.floor((useWindowDimensions().width - 40) / 2);
  if (!loading) return null;

  return (
    <View style={styles.page}>
      <CustomFontTextView style={styles.heading}>Recent Searches</CustomFontTextView>
      <PulsingOutline {...shapes} style={styles.circles}>
        <View style={styles.circle} />
      </PulsingOutline>
      <CustomFontTextView style={styles.heading}>Select a specialty</CustomFontTextView>
      <PulsingOutline {...shapes} style={styles.blocks}>
        <View style={[styles.block, { width }]} />
      </PulsingOutline>
    </View>
  );
}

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
  circle: { width: 56, height: 56, borderRadius: 28, backgroundColor: WHITE },
  blocks: { flexDirection: "row", flexWrap: "wrap", columnGap: 8 },
  block: { height: 44, marginTop: 12, borderRadius: 4, backgroundColor: WHITE },
});
