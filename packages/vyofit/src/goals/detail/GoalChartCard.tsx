/*
 * Draws one chart of a goal as a bar graph with a title, a period label and a two-colour legend.
 * The bars' values give the heights, and daysHit gives the colours for the days up to today. The
 * legend uses the same two colours, so it matches the graph.
 */
import dayjs from "dayjs";
import { StyleSheet, View } from "react-native";

import { useToday } from "@foundation/timing/useToday";

import { ActivityGraph } from "../../charts/ActivityGraph";
import { formatDateForApi } from "../../shared-core/format/dates";
import { content } from "../../shared-core/tokens/FitColors";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { Card, Fill, Row } from "../../shared-core/ui/layout";
import type { GoalChart, GoalChartBar, GoalFigures } from "./goalFigures";

const BELOW_TARGET = content.gray.disable;

/**
 * A date that dayjs cannot read is shown as it came, instead of the words Invalid Date.
 */
function formatDayAbbr(date: string) {
  const day = dayjs(date);
  return day.isValid() ? day.format("ddd") : date;
}

/** One flag for each of the last `days` up to `today`, oldest first. A day that the server left out counts as missed. */
export function daysHit(bars: GoalChartBar[], days: number, today: number) {
  // Days are matched as text, so the bars' dates must have exactly the form that formatDateForApi
  // gives; in another form a day counts as missed.
  const hit = new Set(bars.filter(({ isAchieved }) => isAchieved).map(({ date }) => date));
  // With 7 days, place 0 is 6 days before today and place 6 is today.
  const dayAt = (place: number) => dayjs(today).subtract(days - 1 - place, "day");
  return Array.from({ length: days }, (_, place) => hit.has(formatDateForApi(dayAt(place).toDate())));
}

/**
 * The axis reaches the target or the highest bar, whichever is greater: a target of 8000 with a
 * best day of 9500 gives 9500. It is at least 1, so a chart with only zeros still has a scale.
 */
export function GoalChartCard({
  title,
  bars,
  unit,
  targetValue,
  formatYLabel,
  days,
  periodLabel,
  barColor,
}: GoalChart & Pick<GoalFigures, "days" | "periodLabel" | "barColor">) {
  const today = useToday();
  const legend = [
    { color: barColor, label: "Hit target" },
    { color: BELOW_TARGET, label: "Below target" },
  ];

  return (
    <Card gap={8}>
      <Row>
        <Fill>
          <FitText role="heading" variant="body3Bold">
            {title}
          </FitText>
        </Fill>
        <Caption>{periodLabel}</Caption>
      </Row>
      <Row gap={16}>
        {legend.map(({ color, label }) => (
          <Row key={label} gap={6}>
            <View style={[styles.swatch, { backgroundColor: color }]} />
            <Caption>{label}</Caption>
          </Row>
        ))}
      </Row>
      <ActivityGraph
        title=""
        variant="bar"
        unit={unit}
        data={bars.map(({ date, value }) => ({ date, steps: value, time: "" }))}
        lineColor={barColor}
        barColors={daysHit(bars, days, today).map((isHit) => (isHit ? barColor : BELOW_TARGET))}
        yAxisMax={Math.max(1, targetValue, ...bars.map(({ value }) => value))}
        formatYLabel={formatYLabel}
        formatXLabel={formatDayAbbr}
        showAllXLabels={days <= 7}
        rangeDays={days}
        chartHeight={200}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  swatch: { width: 10, height: 10, borderRadius: 2 },
});
