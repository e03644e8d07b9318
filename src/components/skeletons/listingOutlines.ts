/*
 * Describes the cards of each listing type as plain data: how many, how tall, with which margins
 * and shapes. The helpers build recurring groups of shapes, and widths derive from the window
 * width when the module loads.
 */
import { ClassicDimensions } from "../tokens/ClassicDimensions";
import { windowWidth as W } from "../tokens/windowMetrics";

/**
 * Coordinates count from the top left corner of the card's canvas.
 */
export type Shape = readonly [x: number, y: number, width: number, height: number, radius?: number];

interface Outline {
  cards: number;
  height: number;
  margins: { marginHorizontal: number; marginTop: number };
  shapes: readonly Shape[];
}

const { small, medium } = ClassicDimensions;
const WIDE = { marginHorizontal: small, marginTop: medium };
const INSET = { marginHorizontal: medium, marginTop: small };
const PORTRAIT: Shape = [10, 10, 60, 60, 30];

/**
 * Each line is 20 shorter than the one before, but never under 160: four lines measure 200, 180,
 * 160 and 160.
 */
const textLines = (height: number, tops: number[]) =>
  tops.map((y, line): Shape => [80, y, Math.max(200 - 20 * line, 160), height]);

/**
 * With a width of 360 the cells start at 10 and 180 and are 160 wide, 10 apart.
 */
const cellPair = (y: number, height: number) => [10, W / 2].map((x): Shape => [x, y, W / 2 - 20, height]);

/**
 * `satisfies` checks each entry against `Outline` yet keeps the exact keys, so `keyof typeof`
 * stays a closed list of types.
 */
export const listingOutlines = {
  Doctor: {
    cards: 10,
    height: 265,
    margins: WIDE,
    shapes: [
      PORTRAIT,
      ...textLines(10, [17, 38, 59]),
      ...[95, 125, 155, 185].flatMap((y) => cellPair(y, 20)),
      ...cellPair(225, 40),
    ],
  },
  User: { cards: 10, height: 70, margins: INSET, shapes: [PORTRAIT, ...textLines(6, [17, 34, 50])] },
  Appointments: {
    cards: 10,
    height: 140,
    margins: INSET,
    shapes: [[10, 15, 55, 55, 5], ...textLines(6, [22, 39, 55, 71]), [80, 110, 80, 30], [180, 110, 150, 30]],
  },
  Wallet: {
    cards: 20,
    height: 30,
    margins: WIDE,
    shapes: [
      [10, 10, W / 3 - 20, 20],
      [W / 3, 10, W / 3 - 20, 20],
      [(2 * W) / 3 - 10, 10, W / 3 - 15, 20],
    ],
  },
} satisfies Record<string, Outline>;
