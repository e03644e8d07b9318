/*
 * Turns raw points into columns and a scale, and hands both to a bar or a line plot that lies over
 * a shared grid of ticks. The grid and the plots agree only because all of them keep `PLOT_TOP`
 * free above and `LABEL_BAND` below. The result comes in a titled card, or bare for an empty
 * title.
 */
import { StyleSheet, View } from "react-native";

import { useToday } from "@foundation/timing/useToday";

import { background, stroke } from "../shared-core/tokens/FitColors";
import { fitTypography } from "../shared-core/tokens/fitTypography";
import { Caption } from "../shared-core/ui/FitText";
import { Card, Row } from "../shared-core/ui/layout";
import { Section } from "../shared-core/ui/Section";
import { BarPlot } from "./BarPlot";
import { LinePlot } from "./LinePlot";
import { AxisLabel, LABEL_BAND, PLOT_TOP } from "./plot";
import { type ScaleOptions, formatYTick, scaleOf } from "./scale";
import { type GraphPoint, type SeriesOptions, columnsOf } from "./series";

const AXIS_WIDTH = 44;
const FULL_HEIGHT = 220;

type Props = SeriesOptions &
  ScaleOptions & {
    data: GraphPoint[] | undefined;
    /** When empty, the plot comes bare, for a card of the caller's own. */
    title?: string;
    subtitle?: string;
    unit?: string;
    variant?: "line" | "bar";
    lineColor?: string;
    /** By position; a bar without one takes `lineColor`. */
    barColors?: string[];
    formatYLabel?: (tick: number) => string;
    /** Of the bar form only. */
    chartHeight?: number;
  };

export function ActivityGraph({
  data,
  title = "Activity",
  subtitle,
  unit = "steps",
  variant = "line",
  lineColor = background.primary.default,
  barColors,
  formatYLabel = formatYTick,
  chartHeight = FULL_HEIGHT,
  ...options
}: Props) {
  // Stands before the early return because hooks must run in the same order on every render, with
  // data or without.
  const today = useToday();
  if (!data?.length) return null;

  // `options` still holds the series and the scale settings together; each function picks out its
  // own.
  const columns = columnsOf(data, today, options);
  // With default options, a highest value of 7342 gives a top of 10,000 and the ticks 10,000,
  // 5,000 and 0.
  const { ticks, shareOf } = scaleOf(
    columns.map(({ value }) => value),
    options,
  );
  const height = variant === "bar" ? chartHeight : FULL_HEIGHT;
  // At the full height of 220, a share of 1 takes 220 - 16 - 26 = 178, and a share of 0.5 takes
  // 89.
  const heightOf = (value: number) => shareOf(value) * (height - PLOT_TOP - LABEL_BAND);
  const plot = { columns, heightOf, unit, color: lineColor };

  const chart = (
    <View style={[styles.chart, { height }]}>
      <View aria-hidden style={styles.grid}>
        {ticks.map((tick) => (
          <Row key={tick} gap={0} style={styles.gridRow}>
            <AxisLabel align="right" style={styles.tick}>
              {formatYLabel(tick)}
            </AxisLabel>
            <View style={styles.gridLine} />
          </Row>
        ))}
      </View>
      {variant === "bar" ? <BarPlot {...plot} barColors={barColors} /> : <LinePlot {...plot} />}
    </View>
  );
  // Only an empty string gets here; a title left out has already become "Activity".
  if (!title) return chart;

  return (
    <Section title={title}>
      <Card gap={0} style={styles.card}>
        {subtitle ? <Caption align="right">{subtitle}</Caption> : null}
        {chart}
      </Card>
    </Section>
  );
}

/**
 * The grid reaches half a label beyond the plot at both ends, so that the middle of its first and
 * last rows, not their edges, falls on the plot's top and on the baseline.
 */
const LABEL_HEIGHT = fitTypography.caption3Regular.lineHeight;

const styles = StyleSheet.create({
  card: { paddingLeft: 0, paddingRight: 20, paddingBottom: 8 },
  chart: { paddingLeft: AXIS_WIDTH },
  grid: {
    position: "absolute",
    top: PLOT_TOP - LABEL_HEIGHT / 2,
    bottom: LABEL_BAND - LABEL_HEIGHT / 2,
    left: 0,
    right: 0,
    justifyContent: "space-between",
  },
  gridRow: { height: LABEL_HEIGHT },
  // A long label, like a time, runs into the padding of its card.
  tick: { width: AXIS_WIDTH + 12, marginLeft: -12, paddingRight: 6 },
  gridLine: { flex: 1, height: 1, backgroundColor: stroke.gray.disable },
});
