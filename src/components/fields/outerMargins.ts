/**
 * Turns three skip flags into a field's left, right and top margins; a skipped side gets 0, even
 * when a custom `top` is passed.
 */
export type SkippedMargins = { skipLeftMargin?: boolean; skipRightMargin?: boolean; skipTopMargin?: boolean };

const MARGIN = 15;

/** The space around a classic field. */
export const outerMargins = (skipped: SkippedMargins, top = MARGIN) => ({
  marginLeft: skipped.skipLeftMargin ? 0 : MARGIN,
  marginRight: skipped.skipRightMargin ? 0 : MARGIN,
  marginTop: skipped.skipTopMargin ? 0 : top,
});
