/*
 * Draws the grey outlines shown while health zone content loads. The exported loaders share one
 * padded container and are put together from the same blocks and bars, so a change to the shape of
 * a post shows in both the list's loader and the one for a further page.
 */
import type { PropsWithChildren } from "react";
import { View, StyleSheet } from "react-native";

import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { Skeleton } from "@foundation/pulse/Skeleton";

const SHADE = "#ECEBEB";

const LoaderContainer = ({ children }: PropsWithChildren) => <Skeleton style={styles.page}>{children}</Skeleton>;

/**
 * Takes one percentage per line of text. The position can serve as the key because the bars are
 * never reordered, and two bars may then have the same width.
 */
const Bars = ({ widths }: { widths: `${number}%`[] }) =>
  widths.map((width, row) => <SkeletonBlock key={row} width={width} height={12} color={SHADE} />);

/**
 * Returns a fragment, so its block and bars become direct children of the container and take part
 * in its spacing.
 */
function PostShape() {
  return (
    <>
      <SkeletonBlock height={190} radius={10} color={SHADE} />
      <Bars widths={["85%", "60%", "35%"]} />
    </>
  );
}

export const PostLoader = () => (
  <LoaderContainer>
    <PostShape />
  </LoaderContainer>
);

/**
 * The chip widths double as React keys, so they must stay different from each other.
 */
export function HealthZoneListLoader() {
  return (
    <LoaderContainer>
      <View style={styles.chips}>
        {[60, 110, 90].map((width) => (
          <SkeletonBlock key={width} width={width} height={32} radius={16} color={SHADE} />
        ))}
      </View>
      <PostShape />
      <PostShape />
    </LoaderContainer>
  );
}

export function BlogLoader() {
  return (
    <LoaderContainer>
      <SkeletonBlock height={240} radius={10} color={SHADE} />
      <Bars widths={["30%", "90%", "70%", "45%"]} />
      <SkeletonBlock height={260} radius={10} color={SHADE} />
    </LoaderContainer>
  );
}

const styles = StyleSheet.create({ page: { gap: 12, padding: 16 }, chips: { flexDirection: "row", gap: 8 } });
