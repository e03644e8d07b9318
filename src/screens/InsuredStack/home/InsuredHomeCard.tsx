/*
 * A white, rounded card, centred with 16 points free on either side of the window. Hidden overflow
 * clips the content to the round corners, and the caller's style wins over the defaults.
 */
import type { ReactNode } from "react";
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { colorScheme } from "@/components/tokens/colorScheme";
import { windowWidth } from "@/components/tokens/windowMetrics";

export function InsuredHomeCard({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  return <View style={[styles.card, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  card: {
    alignSelf: "center",
    width: windowWidth - 32,
    overflow: "hidden",
    borderRadius: 16,
    backgroundColor: colorScheme.AppWhite,
  },
});
