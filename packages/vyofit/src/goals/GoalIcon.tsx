/*
 * Draws a goal's icon on a tile tinted with the goal's colour at 0.1 opacity. Without a colour the
 * tile is grey, and without an icon it is empty but keeps its size.
 */
import { StyleSheet, View } from "react-native";

import { Picture } from "@foundation/pictures/Picture";

import { background } from "../shared-core/tokens/FitColors";
import { formatRgba } from "../shared-core/tokens/rgba";
import type { FitGoalRecord } from "./model";

export function GoalIcon({ icon, color_rgb }: Pick<FitGoalRecord, "icon" | "color_rgb">) {
  return (
    <View style={[styles.tile, { backgroundColor: color_rgb ? formatRgba(color_rgb, 0.1) : background.gray.tertiary }]}>
      {icon ? <Picture source={{ uri: icon }} size={24} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { width: 48, height: 48, borderRadius: 12, alignItems: "center", justifyContent: "center" },
});
