/*
 * Checks the arithmetic behind the charts without rendering: how points become labelled columns,
 * how the scale picks its top and how the donut divides its ring. The last test renders both forms
 * of the graph and presses a column.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import dayjs from "dayjs";

import { ActivityGraph } from "./ActivityGraph";
import { type MacroShares, donutPieces } from "./macros";
import { formatYTick, scaleOf } from "./scale";
import { type Column, columnsOf } from "./series";

/**
 * Read once, so that the dates made by `daysAgo` and the day given to `columnsOf` agree even if
 * midnight passes during the run.
 */
const TODAY = Date.now();
const daysAgo = (days: number) => dayjs(TODAY).subtract(days, "day").format("YYYY-MM-DD");
/**
 * The positions of the columns that carry a label.
 */
const labelled = (columns: Column[]) => columns.flatMap(({ isLabelled }, index) => (isLabelled ? [index] : []));

test("a single day is labelled at its thirds, by the hour", () => {
  // Points two hours apart, except that the eighth is at 14:30, which shows that minutes are named
  // only when there are some.
  const points = Array.from({ length: 12 }, (_, index) => ({ time: `${2 * index}:${index === 7 ? "30" : "00"}` }));
  const shown = columnsOf(points, TODAY, {}).filter(({ isLabelled }) => isLabelled);
  expect(shown.map(({ name }) => name)).toEqual(["12 AM", "8 AM", "2:30 PM", "10 PM"]);
});

test("a range sums each day, fills the gaps and drops what lies outside", () => {
  // Two points today add up to 20, the one from two days ago stays 10, and the one from nine days
  // ago falls outside the week.
  const points = [0, 0, 2, 9].map((days) => ({ date: daysAgo(days), steps: "10" }));
  expect(columnsOf(points, TODAY, { rangeDays: 7 }).map(({ value }) => value)).toEqual([0, 0, 0, 0, 10, 0, 20]);
  expect(labelled(columnsOf(points, TODAY, { rangeDays: 7 }))).toEqual([0, 2, 4, 6]);
  expect(labelled(columnsOf(points, TODAY, { rangeDays: 30 }))).toEqual([0, 10, 20, 29]);
  // Without `rangeDays`, the dates themselves set the range: 14 days, even though the newest comes
  // first.
  expect(labelled(columnsOf([{ date: "2026-04-24" }, { date: "2026-04-11" }], TODAY, {}))).toEqual([0, 4, 8, 12, 13]);
});

test("the scale ends on a round number, and no bar outgrows it", () => {
  // 7342 is more than 5 times 1000, so the top becomes 10 times 1000.
  expect(scaleOf([7342], {}).ticks.map(formatYTick)).toEqual(["10k", "5.0k", "0"]);
  expect(scaleOf([0], {}).ticks).toEqual([10, 5, 0]);
  // The value exceeds the fixed maximum of 40, so it becomes the full height itself: 80 / 80 = 1.
  expect(scaleOf([80], { yAxisMax: 40 }).shareOf(80)).toBe(1);
});

test("the donut leaves a grey rest only for what the macros lack of 100", () => {
  const lengths = (shares: MacroShares) => donutPieces(shares, 383.27, 14).map(({ length }) => Math.round(length));
  // Three gaps of 14 leave 341.27 for the shares; the last length, 34, is the grey rest.
  expect(lengths({ carbs: 40, protein: 30, fat: 20 })).toEqual([137, 102, 68, 34]);
  // One macro of 100 percent still gives up its gap of 14, and no rest follows.
  expect(lengths({ carbs: 100 })).toEqual([369]);
  expect(lengths({})).toEqual([383]);
});

test.each([
  ["bar", "250"],
  ["line", "250 steps"],
] as const)("a tap in the %s form shows the value", (variant, bubble) => {
  render(
    <ActivityGraph
      variant={variant}
      data={[
        { time: "08:00", steps: 250 },
        { time: "10:00", steps: 900 },
      ]}
    />,
  );
  // Both forms give their columns the same label; only the text of the bubble differs.
  fireEvent.press(screen.getByLabelText("8 AM: 250 steps"));
  expect(screen.getByText(bubble)).toBeOnTheScreen();
});
