import { StyleSheet } from "react-native";

import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { Skeleton } from "@foundation/pulse/Skeleton";

/** Stands at the head of a row of thumbnails while they load. It takes no room, so the row does not jump. */
export const Shimmer = ({ height }: { height: number }) => (
  <Skeleton style={styles.place}>
    <SkeletonBlock width={height} height={height} radius={5} />
  </Skeleton>
);

const styles = StyleSheet.create({ place: { position: "absolute", pointerEvents: "none" } });
