import { within } from "../../shared-core/format/numbers";

export const DOT_INSET = 6;

/** The weights at the top and across the chart: the drop, with some room around it. */
function scaleOf(current: number, target: number) {
  const pad = Math.max(2, Math.max(0, current - target) * 0.15);
  const top = current + pad;
  return { top, range: top - (target - pad) || 1 };
}

export function weightLabels(current: number, target: number) {
  const { top, range } = scaleOf(current, target);
  return [0, 1, 2, 3].map((row) => `${Math.round(top - (row / 3) * range)}kg`);
}

export const weekLabels = (weeks: number) => [
  "Now",
  ...[1, 2, 3, 4].map((quarter) => `Week ${Math.round((weeks * quarter) / 4)}`),
];

export function trajectoryOf(current: number, target: number, width: number, height: number) {
  const { top, range } = scaleOf(current, target);
  const yOf = (kg: number) => within(((top - kg) / range) * height, DOT_INSET, height - DOT_INSET);
  const [startY, endX, endY] = [yOf(current), width - DOT_INSET, yOf(target)];
  const curve = `M${DOT_INSET} ${startY}C${width / 3} ${startY} ${(2 * width) / 3} ${endY} ${endX} ${endY}`;
  return { startY, endX, endY, curve, area: `${curve}V${height}H${DOT_INSET}Z` };
}
