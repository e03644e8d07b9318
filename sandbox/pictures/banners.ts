/*
 * Draws the marketing banners and video stills as SVG text. Small helpers return fragments that
 * are joined into one picture, and later fragments paint over earlier ones, so backgrounds come
 * first. The number n picks colours and subject together.
 */
import { AMBER, box, CORAL, disc, line, NAVY, pick, placed, SCHEMES, shape, SKY, svg, WHITE } from "./drawing";
import { doctorFigure } from "./portraits";

/**
 * The level is the y of the liquid's top, so a smaller one means a fuller tube. Its bottom stays
 * at 177: level 104 gives a column 73 high.
 */
const testTube = (x: number, level: number, color: string) =>
  box(x, 56, 26, 126, WHITE, 13) + box(x + 5, level, 16, 177 - level, color, 8) + box(x - 3, 46, 32, 20, NAVY, 5);

/**
 * The rack's lines come last so that they cross in front of the tubes.
 */
const LAB_RACK = [
  testTube(44, 104, CORAL),
  testTube(87, 84, AMBER),
  testTube(130, 118, "#0581F2"),
  line("M30 196v-72h140v72M20 196h160", NAVY, 8),
].join("");

const MEDICINES = [
  box(44, 76, 84, 124, "#DD8F1C", 14),
  box(38, 54, 96, 28, NAVY, 7),
  box(44, 106, 84, 62, WHITE),
  line("M86 122v30m-15-15h30", CORAL, 10),
  box(116, 116, 60, 84, SKY, 10),
  ...[136, 158, 180].flatMap((y) => [disc(134, y, 8, WHITE), disc(158, y, 8, WHITE)]),
].join("");

/** In the order of the banners: a consultation, lab tests, medicines, a second consultation. */
const SUBJECTS = [doctorFigure("female", 0), LAB_RACK, MEDICINES, doctorFigure("male", 1)] as const;

/**
 * The point given is the top tip; the star reaches 8 to each side and 16 down.
 */
const sparkle = (x: number, y: number) => shape(`M${x} ${y}q1 7 8 8-7 1-8 8-1-7-8-8 7-1 8-8z`, AMBER);

/**
 * The discs overlap, so the inner three quarters of the radius look stronger, at about 0.31
 * opacity against 0.14 at the rim.
 */
const glow = (x: number, y: number, radius: number, color: string) =>
  `<g opacity=".14">${disc(x, y, radius, color)}</g><g opacity=".2">${disc(x, y, radius * 0.75, color)}</g>`;

/** A marketing picture. The app writes its own text on the free left side. */
export function banner(n: number) {
  const { strong, pale } = pick(SCHEMES, n);
  return svg(
    360,
    180,
    box(0, 0, 360, 180, pale),
    glow(304, 116, 104, strong),
    placed(212, 28, 0.76, pick(SUBJECTS, n)),
    sparkle(336, 22),
  );
}

/** The still of a health video: a doctor beside a chart. */
export function videoStill(n: number) {
  // Shifted by one, so a still starts one scheme later than the banner with the same n.
  const { strong, pale } = pick(SCHEMES, n + 1);
  // A pulse line, bars or a heart. Bars stand on y 104, so a height of 50 starts at 54, within the
  // white card.
  const chart = pick(
    [
      line("M186 80h24l9-22 15 42 10-20h38", CORAL, 5),
      [22, 36, 28, 50].map((height, index) => box(190 + index * 24, 104 - height, 16, height, strong, 4)).join(""),
      shape("M234 106c-42-26-28-62 0-46 28-16 42 20 0 46z", CORAL),
    ],
    n,
  );
  // The doctor is drawn last, in front of the glow and card.
  return svg(
    320,
    180,
    box(0, 0, 320, 180, pale),
    glow(90, 120, 104, strong),
    box(172, 36, 124, 84, WHITE, 10),
    chart,
    placed(4, 8, 0.86, doctorFigure(n % 2 === 0 ? "male" : "female", n + 2)),
  );
}
