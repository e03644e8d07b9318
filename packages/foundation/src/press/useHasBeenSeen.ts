import { useEffect, useState } from "react";

import { useIsUnderLayer } from "../overlays/openLayers";
import { useScreenFocused } from "../screen/useScreenFocused";

/** Longer than the gap within a double tap, and shorter than it takes to read a screen. */
const GLANCE_MS = 500;

/**
 * False while the caller lies under another screen, a sheet or a dialog, and for a moment after it or a new `step` has
 * come into view.
 */
export function useHasBeenSeen(step: unknown) {
  const focused = useScreenFocused();
  const inView = !useIsUnderLayer() && focused;
  const [seen, setSeen] = useState<{ step: unknown }>();

  useEffect(() => {
    if (!inView) return undefined;
    const timer = setTimeout(() => setSeen({ step }), GLANCE_MS);
    return () => {
      clearTimeout(timer);
      setSeen(undefined);
    };
  }, [inView, step]);

  return inView && seen !== undefined && seen.step === step;
}
