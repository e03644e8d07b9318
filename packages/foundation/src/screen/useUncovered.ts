import { useEffect, useEffectEvent, useRef } from "react";

import { useScreenFocused } from "./useScreenFocused";

/** Runs each time the screen comes into view again after another one, but not when it first shows. */
export function useUncovered(onUncovered: () => void) {
  const focused = useScreenFocused();
  const wasFocused = useRef(focused);
  const uncovered = useEffectEvent(onUncovered);

  useEffect(() => {
    if (focused && !wasFocused.current) uncovered();
    wasFocused.current = focused;
  }, [focused]);
}
