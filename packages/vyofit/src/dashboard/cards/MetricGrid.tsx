/*
 * Lays out metrics as tiles in a strip that scrolls sideways. Each tile takes its width from the
 * window, not from its content or the number of tiles.
 */
import { ScrollView, StyleSheet, View, useWindowDimensions } from "react-native";

import { ImageAssets } from "../../shared-core/assets/ImageAssets";
import { background, content } from "../../shared-core/tokens/FitColors";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { Row } from "../../shared-core/ui/layout";
import type { MetricItem } from "../model";

/** The strip of further figures under a card. */
export function MetricGrid({ data }: { data: MetricItem[] }) {
  // A lone tile stays at the left, and several are centred. Centring has an effect while they fit,
  // since flexGrow stretches the content to the strip's width; beyond that the strip scrolls.
  return (
    <ScrollView
      horizontal
      tabIndex={0}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[styles.grid, data.length > 1 && styles.centred]}
    >
      {data.map((item, index) => (
        <MetricDataCard key={index} {...item} />
      ))}
    </ScrollView>
  );
}

/**
 * In a window 390 wide a tile gets (390 - 66) / 2.2, about 147. The width is worked out again when
 * the window changes, as on rotation.
 */
function MetricDataCard({ label, value, icon }: MetricItem) {
  // Part of a third tile shows, as a hint that the strip scrolls.
  const width = (useWindowDimensions().width - 66) / 2.2;
  // One icon name is told apart; any other, or none, gets the distance icon.
  const Icon = icon === "noun_heart_rate" ? ImageAssets.ic_heart : ImageAssets.distance;

  return (
    <View accessible style={[styles.tile, { width }]}>
      <Caption numberOfLines={1}>{label}</Caption>
      <Row>
        <Icon size={24} color={content.primary.default} />
        <FitText variant="body1SemiBold" color={content.gray.emphasis} numberOfLines={1} style={styles.value}>
          {value ?? "-"}
        </FitText>
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexGrow: 1, gap: 9, paddingHorizontal: 24, paddingBottom: 17 },
  centred: { justifyContent: "center" },
  tile: {
    minHeight: 81,
    justifyContent: "center",
    gap: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: background.gray.secondary,
  },
  value: { flex: 1 },
});
