import { useEffect, useEffectEvent, useRef } from "react";

import { useOutdated } from "./useOutdated";
import { useScreenFocused } from "./useScreenFocused";

/**
 * Runs each time the user comes back to the screen, and when what it shows may have grown old in view. A covered screen waits
 * until it is in view again. Given the route's `params`, it also runs when the screen is opened though it is open already, as
 * by a push or link: every navigation renews them, even if they stay equal.
 */
export function useRefocus(onRefocus: () => void, params?: object) {
  const focused = useScreenFocused();
  const seen = useRef({ focused, params });
  const refocused = useEffectEvent(onRefocus);

  useEffect(() => {
    const { focused: wasFocused, params: earlier } = seen.current;
    seen.current = { focused, params };
    if (focused && (!wasFocused || params !== earlier)) refocused();
  }, [focused, params]);

  useOutdated(onRefocus);
}
