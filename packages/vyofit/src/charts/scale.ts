export interface ScaleOptions {
  yAxisMin?: number;
  yAxisMax?: number;
  ySegments?: number;
}

function niceCeil(value: number) {
  if (value <= 0) return 10;
  const power = 10 ** Math.floor(Math.log10(value));
  return power * ([1, 2, 5].find((step) => value / power <= step) ?? 10);
}

export function formatYTick(tick: number) {
  return tick < 1000 ? String(Math.round(tick)) : `${(tick / 1000).toFixed(tick < 10_000 ? 1 : 0)}k`;
}

export function scaleOf(values: number[], { yAxisMin = 0, yAxisMax, ySegments = 2 }: ScaleOptions) {
  const highest = Math.max(0, ...values);
  const span = Math.max(1, (yAxisMax ?? niceCeil(highest)) - yAxisMin);
  const tallest = Math.max(highest - yAxisMin, span);
  return {
    /** From the top down. */
    ticks: Array.from({ length: ySegments + 1 }, (_, step) => yAxisMin + (span / ySegments) * (ySegments - step)),
    /** The share of the plot's height that a value takes; never more than all of it. */
    shareOf: (value: number) => Math.max(0, value - yAxisMin) / tallest,
  };
}
