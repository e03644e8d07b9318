/*
 * Lays out a health card's detail as a strip of score rings, a wrapping grid of figures and, for
 * two of the types, a chart. The grid's tile width is worked out from the window, while the day
 * choice shared with the rest of the screen gives the activity graph its subtitle and range. Any
 * part of the detail may be missing.
 */
import { ScrollView, StyleSheet, View, useWindowDimensions } from "react-native";

import { useToday } from "@foundation/timing/useToday";

import { ActivityGraph } from "../charts/ActivityGraph";
import { AnimatedCircularProgress } from "../charts/AnimatedCircularProgress";
import { background, content } from "../shared-core/tokens/FitColors";
import { FitText } from "../shared-core/ui/FitText";
import { Card } from "../shared-core/ui/layout";
import type { HealthCardDetail, HealthCardMetricItem } from "./model";
import { SleepQualityBreakdown } from "./SleepQualityBreakdown";
import { periodOf, useDateSelectionStore } from "./useDateSelectionStore";

const GAP = 12;

/**
 * Gaps are taken off before dividing, so a full row fits exactly. A room of 400 gives (400 - 24) /
 * 3, about 125.3, and one of 300 gives (300 - 12) / 2 = 144. Below 260 a tile takes the whole
 * room.
 */
function tileWidth(room: number) {
  if (room >= 400) return (room - 2 * GAP) / 3;
  return room >= 260 ? (room - GAP) / 2 : room;
}

type Props = { type: string; detail: HealthCardDetail };

/** The detail of every card but nutrition: its scores, its figures and its chart. */
export function MetricBreakdown({ type, detail: { scores, items, graph, progress } }: Props) {
  const choice = useDateSelectionStore();
  const today = useToday();
  // Rounded down, lest a row's last tile wrap.
  const width = Math.floor(tileWidth(useWindowDimensions().width - 32));

  // A score without a value draws its ring at 0, and its other fields go to the ring as they are.
  // The strip takes keyboard focus, so it can be scrolled without touch. A type other than the two
  // named below gets no chart.
  return (
    <>
      <ScrollView
        horizontal
        tabIndex={0}
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.scores}
      >
        {scores?.map(({ title, value, ...score }, index) => (
          <Card key={index} style={styles.score}>
            <AnimatedCircularProgress {...score} value={value ?? 0} />
            <FitText variant="body3Medium">{title}</FitText>
          </Card>
        ))}
      </ScrollView>
      <View style={styles.tiles}>
        {items?.map((item) => (
          <MetricCard key={item.id} item={item} width={width} />
        ))}
      </View>
      {type === "activity" && (
        <ActivityGraph
          data={graph}
          title="Steps throughout the time"
          subtitle={choice.selectedDay}
          rangeDays={periodOf(choice, today).daysAgo}
          variant="bar"
          lineColor={background.primary.secondary}
        />
      )}
      {type === "sleep-insights" && <SleepQualityBreakdown data={progress} />}
    </>
  );
}

/**
 * Being accessible as a whole, the card is read out as one item, label and value together. An
 * empty label shows a dash.
 */
function MetricCard({ item: { label, value }, width }: { item: HealthCardMetricItem; width: number }) {
  return (
    <Card accessible gap={6} style={[styles.tile, { width }]}>
      <FitText variant="body3Medium" color={content.gray.secondary}>
        {label || "-"}
      </FitText>
      <FitText variant="h1Bold" color={content.primary.default}>
        {value}
      </FitText>
    </Card>
  );
}

/**
 * The strip's negative bottom margin takes 12 off the space below it, leaving 12 of the 24 that
 * NutrientDetail puts between blocks. The grid's column gap must stay equal to GAP, since
 * tileWidth counts on it.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginHorizontal: -16, marginBottom: -GAP },
  scores: { flexGrow: 1, gap: GAP, paddingHorizontal: 16 },
  score: { flexGrow: 1, alignItems: "center" },
  tiles: { flexDirection: "row", flexWrap: "wrap", columnGap: GAP, rowGap: 8 },
  tile: { justifyContent: "space-between", padding: 12, borderRadius: 8 },
});
