/*
 * Turns a horizontal drag on the page into a toggle of the drawer. The window's listeners remember
 * where a press began and judge the whole movement when it ends. They are set up anew whenever the
 * drawer opens, closes or is enabled.
 */
import { useEffect, useEffectEvent } from "react";

import { ignoreNextClick } from "../scrolling/ignoreNextClick.web";
import type { UseDrawerSwipe } from "./types";

const EDGE_WIDTH = 32;
const MIN_DISTANCE = 60;

type Point = { clientX: number; clientY: number };

/**
 * A touchend lists the lifted finger only in changedTouches.
 */
const pointOf = (event: MouseEvent | TouchEvent) => ("changedTouches" in event ? event.changedTouches[0] : event);

function isSwipe(from: Point, to: Point, open: boolean) {
  // The sign makes the wanted direction positive: rightwards to open, leftwards to close.
  const distance = (to.clientX - from.clientX) * (open ? -1 : 1);
  // From (20, 100) to (100, 150) is 80 across and 50 down, which counts. Ending at (100, 200) does
  // not, as 80 is less than 100.
  const isSideways = distance > Math.max(MIN_DISTANCE, Math.abs(to.clientY - from.clientY));
  return isSideways && (open || from.clientX <= EDGE_WIDTH);
}

/** The browser's drawer knows no gestures. Pointer events would not do: scrolling cancels them. */
export const useDrawerSwipe: UseDrawerSwipe = ({ enabled, open, onToggle }) => {
  // Lets the listeners call the latest onToggle without being set up again for each new function.
  const toggle = useEffectEvent(onToggle);

  useEffect(() => {
    if (!enabled) return undefined;
    const listening = new AbortController();
    const options = { capture: true, passive: true, signal: listening.signal };
    let from: Point | undefined;

    function begin(event: MouseEvent | TouchEvent) {
      // Dialogs are drawn outside the root, over the drawer.
      from = event.target instanceof Element && event.target.closest("#root") ? pointOf(event) : undefined;
    }

    function end(event: MouseEvent | TouchEvent) {
      const to = pointOf(event);
      if (from && to && isSwipe(from, to, open)) {
        ignoreNextClick();
        toggle();
      }
      from = undefined;
    }

    for (const type of ["mousedown", "touchstart"] as const) window.addEventListener(type, begin, options);
    for (const type of ["mouseup", "touchend"] as const) window.addEventListener(type, end, options);
    return () => listening.abort();
  }, [enabled, open]);
};
