/*
 * Holds the orange highlight, link-colored text and centred text that several of the classic
 * components share.
 */
import { StyleSheet } from "react-native";

import { ClassicColors } from "@/components/tokens/ClassicColors";

export const classicStyles = StyleSheet.create({
  highlighted: { borderColor: ClassicColors.app_orange, backgroundColor: ClassicColors.transparent_orange },
  blue: { color: ClassicColors.link_color },
  centred: { textAlign: "center" },
});
