/*
 * Shows one wide, centred bar as a pulsing placeholder.
 */
import { StyleSheet } from "react-native";

import { Skeleton } from "@foundation/pulse/Skeleton";

import { ClassicColors } from "../tokens/ClassicColors";
import { windowWidth } from "../tokens/windowMetrics";
import { SkeletonBlock } from "./SkeletonBlock";

/** Holds the place of the coverage strip while a listing loads. */
export function BarSkeleton() {
  // The pulse starts from opacity 0. The bar is 64 narrower than the window, so in one 360 wide it
  // measures 296 and leaves 32 on each side.
  return (
    <Skeleton pulse={{ from: 0, pace: "fadeInThenQuick" }} style={styles.place}>
      <SkeletonBlock width={windowWidth - 64} height={40} radius={8} color={ClassicColors.specialty_border_color} />
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: "center", marginBottom: 8 },
});
