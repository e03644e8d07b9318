import type { LayoutRectangle } from "react-native";

type Size = Pick<LayoutRectangle, "width" | "height">;

const HALO = 6;
const MARGIN = 16;
/** How far down the content a low target is brought. */
const ANCHOR = 0.55;

export const holeAround = ({ x, y, width, height }: LayoutRectangle) => ({
  x: Math.max(0, x - HALO),
  y: y - HALO,
  width: width + 2 * HALO,
  height: height + 2 * HALO,
});

/** The scroll offset that brings a target, as measured at offset 0, up to the anchor line and wholly into view. */
export function offsetFor({ y, height }: LayoutRectangle, contentTop: number, stageHeight: number) {
  const anchor = contentTop + (stageHeight - contentTop) * ANCHOR;
  return Math.max(0, y - anchor, y + height + MARGIN - stageHeight);
}

/** On the side of the hole that has more room, and always on the stage. */
export function tooltipPlace(hole: LayoutRectangle, tooltip: Size, stage: Size) {
  const isOnTheRight = hole.x + hole.width / 2 > stage.width / 2 + HALO;
  const isHigh = hole.y + hole.height / 2 < stage.height / 2;
  const top = isHigh ? hole.y + hole.height + MARGIN : hole.y - tooltip.height - MARGIN;
  return {
    left: isOnTheRight ? stage.width - tooltip.width - MARGIN : Math.max(MARGIN, hole.x),
    top: Math.max(MARGIN / 2, Math.min(top, stage.height - tooltip.height - MARGIN)),
  };
}
