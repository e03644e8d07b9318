/*
 * Holds the spacing steps, corner radii and style entries that the lab parts and screens share, so
 * one change here shows in several places.
 */
import { StyleSheet } from "react-native";

import { Colors } from "@/components/tokens/Colors";

export const SPACING = { xs: 4, sm: 8, md: 12, lg: 16 };
export const RADIUS = { card: 8, pill: 20 };

/**
 * `chosen` and `voucher` set a border colour but no border width, so they show a border only when
 * laid over a box that has one.
 */
export const labStyles = StyleSheet.create({
  fill: { flex: 1 },
  /** The texts beside a card's picture. */
  texts: { flex: 1, gap: SPACING.xs },
  inline: { flexDirection: "row", alignItems: "center", gap: 6 },
  wrapping: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 6 },
  stack: { gap: SPACING.md },
  page: { gap: SPACING.lg, padding: SPACING.lg },
  list: { paddingHorizontal: SPACING.lg, paddingBottom: SPACING.lg },
  spaced: { marginBottom: SPACING.md },
  chosen: { borderColor: Colors.stroke.primary.default, backgroundColor: Colors.background.primary.light },
  voucher: { alignItems: "center", gap: SPACING.sm, borderStyle: "dashed", borderColor: Colors.stroke.accent.default },
  dimmed: { opacity: 0.5 },
});
