/*
 * Lists sleep stages in a titled card, a label and value above a bar that is filled according to
 * the stage's progress. The bar's width is worked out from a progress that may come as a fraction
 * or as a percentage.
 */
import { StyleSheet, View } from "react-native";

import { type ServerNumber, leadingNumber, roundTo, within } from "../shared-core/format/numbers";
import { background } from "../shared-core/tokens/FitColors";
import { FitText } from "../shared-core/ui/FitText";
import { Card, Row } from "../shared-core/ui/layout";
import { Section } from "../shared-core/ui/Section";
import type { SleepStageRow } from "./model";

/**
 * Above 1 the number counts as a percentage: 45 gives 0.45, and 150 gives 1.5, which is cut to 1.
 * Exactly 1 is a fraction, hence a full bar.
 */
function normalizeProgress(progress: ServerNumber) {
  const share = leadingNumber(progress);
  return within(share > 1 ? share / 100 : share, 0, 1);
}

type Props = { title?: string; data: SleepStageRow[] | undefined };

export function SleepQualityBreakdown({ title = "Sleep Quality Breakdown", data }: Props) {
  // Without rows the title goes too, so no empty card is left.
  if (!data?.length) return null;

  // Rows are keyed by position, so two stages may share a label.
  return (
    <Section title={title}>
      <Card gap={16} style={styles.card}>
        {data.map(({ label, value, progress }, index) => (
          <View key={index} accessible>
            <Row spread>
              <FitText>{label}</FitText>
              <FitText variant="body3Bold">{value || "-"}</FitText>
            </Row>
            <View style={styles.track}>
              <View style={[styles.fill, { width: `${roundTo(100 * normalizeProgress(progress), 2)}%` }]} />
            </View>
          </View>
        ))}
      </Card>
    </Section>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 8 },
  track: { marginTop: 6, borderRadius: 4, backgroundColor: background.primary.quaternary },
  fill: { height: 8, borderRadius: 4, backgroundColor: background.primary.default },
});
