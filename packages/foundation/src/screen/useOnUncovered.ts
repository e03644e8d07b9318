import { useEffect, useEffectEvent, useRef } from "react";

import { useScreenFocused } from "./useScreenFocused";

/**
 * Runs each time the screen comes into view again after another one, but not when it first shows. Given the route's `params`,
 * it also runs when the screen is opened though it is open already, as by a push or link: every navigation renews them, even
 * if they stay equal.
 */
export function useOnUncovered(onUncovered: () => void, params?: object) {
  const focused = useScreenFocused();
  const seen = useRef({ focused, params });
  const uncovered = useEffectEvent(onUncovered);

  useEffect(() => {
    const { focused: wasFocused, params: earlier } = seen.current;
    seen.current = { focused, params };
    if (focused && (!wasFocused || params !== earlier)) uncovered();
  }, [focused, params]);
}
