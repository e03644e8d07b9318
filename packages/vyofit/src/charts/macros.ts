import { type ServerNumber, leadingNumber } from "../shared-core/format/numbers";
import { background } from "../shared-core/tokens/FitColors";

export const MACROS = ["carbs", "protein", "fat"] as const;
export type Macro = (typeof MACROS)[number];

export const LEGEND_COLORS: Record<Macro, string> = {
  carbs: background.additional.warmYellow,
  protein: background.additional.aquaGreen,
  fat: background.additional.skyBlue,
};

/** Each macro's share, in percent. */
export type MacroShares = Partial<Record<Macro, ServerNumber>>;

/** Where each macro lies on a ring, `gap` apart. What their shares leave of 100 comes last, without a macro. */
export function donutPieces(shares: MacroShares, circumference: number, gap: number) {
  const present = MACROS.filter((macro) => leadingNumber(shares[macro]) > 0);
  const room = Math.max(0, circumference - present.length * gap);
  const pieces: { macro?: Macro; start: number; length: number }[] = [];
  let start = 0;
  for (const macro of present) {
    const length = (leadingNumber(shares[macro]) / 100) * room;
    pieces.push({ macro, start, length });
    start += length + gap;
  }
  const rest = circumference - start;
  return rest > 0.1 ? [...pieces, { start, length: rest }] : pieces;
}
