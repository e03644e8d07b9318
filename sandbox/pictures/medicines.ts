import { AMBER, box, disc, line, pick, SCHEMES, svg, WHITE } from "./drawing";

export function medicinePack(n: number) {
  const { strong, pale } = pick(SCHEMES, n);
  const tablets = [62, 76].flatMap((x) => [48, 60, 72].map((y) => disc(x, y, 4, strong)));
  const carton = box(14, 20, 54, 50, strong, 4) + box(14, 52, 54, 6, AMBER) + line("M30 29v14m-7-7h14", WHITE, 4);
  return svg(96, 96, box(0, 0, 96, 96, pale), carton, box(53, 39, 32, 42, WHITE, 5), ...tablets);
}

export function medicineBottle(n: number) {
  const { strong, pale } = pick(SCHEMES, n);
  const bottle = box(40, 22, 16, 10, strong) + box(29, 29, 38, 53, strong, 9) + box(36, 13, 24, 11, WHITE, 3);
  return svg(
    96,
    96,
    box(0, 0, 96, 96, pale),
    bottle,
    box(34, 44, 28, 26, WHITE, 3),
    line("M48 51v12m-6-6h12", AMBER, 4),
  );
}
