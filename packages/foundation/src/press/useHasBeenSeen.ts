import { useEffect, useState, useSyncExternalStore } from "react";

import { useScreenFocused } from "../screen/useScreenFocused";
import { closedLayers } from "./counter";

/** Longer than the gap within a double tap, and shorter than it takes to read a screen. */
const GLANCE_MS = 500;

/**
 * False while the caller's screen is covered, and for a moment after the caller, its screen or a new `step` has come
 * into view, or a sheet or dialog has closed.
 */
export function useHasBeenSeen(step: unknown) {
  const focused = useScreenFocused();
  const closings = useSyncExternalStore(closedLayers.subscribe, closedLayers.read);
  const [seen, setSeen] = useState<{ step: unknown; closings: number }>();

  useEffect(() => {
    if (!focused) return undefined;
    const timer = setTimeout(() => setSeen({ step, closings }), GLANCE_MS);
    return () => {
      clearTimeout(timer);
      setSeen(undefined);
    };
  }, [focused, step, closings]);

  return focused && seen !== undefined && seen.step === step && seen.closings === closings;
}
