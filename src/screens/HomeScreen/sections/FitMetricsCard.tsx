/*
 * Shows the day's fitness figures as a row of equal tiles under an optional title. The metrics are
 * first narrowed to those with an icon, and each remaining one becomes a tile with its value above
 * its name. It takes no presses itself and leaves them to whatever wraps it.
 */
import { StyleSheet, View } from "react-native";

import { HomeImageAssets } from "@/assets/homeImageAssets";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { overlays } from "@/components/tokens/overlays";
import type { DailyMetric } from "@/model/home";
import { Picture } from "@foundation/pictures/Picture";

import { SectionTitle } from "./SectionTitle";

/**
 * Doubles as the list of metrics that may show: an id without an entry here gets no tile.
 */
const ICONS = new Map([
  ["steps", HomeImageAssets.steps],
  ["cal_burned", HomeImageAssets.fire],
  ["cal_intake", HomeImageAssets.calorieIntake],
]);

/** Three figures share one row, so they have little room to grow. */
const compact = { maxFontSizeMultiplier: 1.1, numberOfLines: 1 };

export function FitMetricsCard({ title, metrics }: { title?: string; metrics: DailyMetric[] }) {
  // Filtering comes before the index is used for the dividers. If an unknown metric leads the
  // list, the first tile shown still has index 0 and so no line on its left.
  const known = metrics.filter(({ id }) => ICONS.has(id));

  return (
    <>
      <SectionTitle>{title}</SectionTitle>
      <View style={styles.box}>
        {known.map(({ id, name, value }, index) => (
          <View key={id} style={[styles.tile, index > 0 && styles.divided]}>
            <Picture source={ICONS.get(id)} size={20} />
            <View style={styles.texts}>
              <AppText {...compact} variant="body2Bold" color={Colors.content.gray.emphasis}>
                {value}
              </AppText>
              <AppText {...compact} variant="captionRegular" color={Colors.content.gray.secondary}>
                {name}
              </AppText>
            </View>
          </View>
        ))}
      </View>
    </>
  );
}

/**
 * `texts` may shrink, so a long value is cut within its own tile and does not push into the next.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    paddingVertical: 16,
    borderRadius: 16,
    backgroundColor: Colors.background.additional.white,
    boxShadow: overlays.cardShadow,
  },
  tile: { flex: 1, flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 8, paddingHorizontal: 6 },
  divided: { borderLeftWidth: 1, borderLeftColor: Colors.stroke.gray.disable },
  texts: { flexShrink: 1, gap: 2 },
});
