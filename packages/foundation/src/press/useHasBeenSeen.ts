import { useEffect, useState } from "react";

import { useScreenFocused } from "../screen/useScreenFocused";

/** Longer than the gap within a double tap, and shorter than it takes to read a screen. */
const GLANCE_MS = 500;

/** False for a moment after the caller, its screen or a new `step` has come into view, and while it is covered. */
export function useHasBeenSeen(step: unknown) {
  const focused = useScreenFocused();
  const [seen, setSeen] = useState<{ step: unknown }>();

  useEffect(() => {
    if (!focused) return undefined;
    const timer = setTimeout(() => setSeen({ step }), GLANCE_MS);
    return () => {
      clearTimeout(timer);
      setSeen(undefined);
    };
  }, [focused, step]);

  return focused && seen !== undefined && seen.step === step;
}
