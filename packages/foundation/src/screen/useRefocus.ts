import { useEffect, useEffectEvent, useRef } from "react";

import { useScreenFocused } from "./useScreenFocused";

/** Runs each time the screen comes back into view, but not when it first shows. */
export function useRefocus(onRefocus: () => void) {
  const focused = useScreenFocused();
  const wasFocused = useRef(focused);
  const refocused = useEffectEvent(onRefocus);

  useEffect(() => {
    if (focused && !wasFocused.current) refocused();
    wasFocused.current = focused;
  }, [focused]);
}
