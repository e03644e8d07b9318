/*
 * Draws a pulsing placeholder row: a small card with two circles on it, a text bar, and a square
 * at the far end. The row has a border and background of its own, and the shapes are laid out
 * inside it.
 */
import { StyleSheet, View } from "react-native";

import { Skeleton } from "@foundation/pulse/Skeleton";

import { Colors } from "../tokens/Colors";
import { windowWidth } from "../tokens/windowMetrics";
import { SkeletonBlock } from "./SkeletonBlock";

export function PaymentMethodSkeleton() {
  // The circles lie over the 29 by 20 card. They span 2 to 16 and 13 to 27, so they overlap by 3,
  // and a top of 3 centres their height of 14.
  return (
    <Skeleton pulse={{ from: 0.4 }} style={styles.row}>
      <View>
        <SkeletonBlock width={29} height={20} radius={3} />
        <SkeletonBlock width={14} height={14} radius={7} style={[styles.circle, { left: 2 }]} />
        <SkeletonBlock width={14} height={14} radius={7} style={[styles.circle, { right: 2 }]} />
      </View>
      <SkeletonBlock width={140} height={14} />
      <SkeletonBlock width={16} height={16} style={styles.arrow} />
    </Skeleton>
  );
}

/**
 * The width leaves 16 on each side of the window, and `maxWidth` keeps the row inside a narrower
 * parent. The automatic left margin of `arrow` takes up the free space and pushes it to the end.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "center",
    gap: 12,
    width: windowWidth - 32,
    maxWidth: "100%",
    height: 52,
    marginTop: 16,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.stroke.gray.disable,
    backgroundColor: Colors.background.additional.white,
  },
  circle: { position: "absolute", top: 3 },
  arrow: { marginLeft: "auto" },
});
