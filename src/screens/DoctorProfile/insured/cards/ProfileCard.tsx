/*
 * Gives the profile's sections a shared white, shadowed box.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { ClassicColors } from "@/components/tokens/ClassicColors";
import { ClassicDimensions } from "@/components/tokens/ClassicDimensions";
import { overlays } from "@/components/tokens/overlays";

export function ProfileCard({ children }: { children: ReactNode }) {
  return <View style={styles.card}>{children}</View>;
}

/**
 * The top margin separates stacked cards. There is no padding, so the content sets its own.
 */
const styles = StyleSheet.create({
  card: { marginTop: ClassicDimensions.medium, backgroundColor: ClassicColors.white, boxShadow: overlays.cardShadow },
});
