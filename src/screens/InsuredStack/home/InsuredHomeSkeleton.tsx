/*
 * Pulsing gray blocks that hold the page's place during the first load, roughly in the shape of
 * cards, a heading, tiles and one wide card. The sizes come from the window and the shared tokens,
 * so they follow the screen's width.
 */
import { StyleSheet, View } from "react-native";

import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { homeStyle } from "@/components/tokens/homeStyle";
import { insuredHomeColors } from "@/components/tokens/insuredHomeColors";
import { windowWidth } from "@/components/tokens/windowMetrics";
import { Skeleton } from "@foundation/pulse/Skeleton";

import { ABOVE_CARDS } from "./banners/bannerStyles";

const Block = ({ width, height }: { width: number; height: number }) => (
  <SkeletonBlock width={width} height={height} radius={16} color={insuredHomeColors.skeleton} />
);

/**
 * The second block runs past the right edge, where the page clips it, like a row that scrolls. At
 * a width of 390 the first is 296 wide and 62 points of the second remain in view.
 */
const Pair = (size: { width: number; height: number }) => (
  <View style={styles.pair}>
    <Block {...size} />
    <Block {...size} />
  </View>
);

export function InsuredHomeSkeleton() {
  return (
    <Skeleton pulse={{ from: 0.5, pace: "quick" }} style={styles.page}>
      <Pair width={windowWidth - 94} height={150} />
      <Block width={200} height={30} />
      <Pair width={homeStyle.menuCard.width} height={135} />
      <Block width={windowWidth - 32} height={150} />
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, paddingTop: ABOVE_CARDS, paddingLeft: 16, overflow: "hidden" },
  pair: { flexDirection: "row", gap: 16 },
});
