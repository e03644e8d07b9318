import { useEffect, useRef } from "react";

/** Gives a function that runs a step `delayMs` later, unless the caller has closed or has asked for another by then. */
export function useLater(delayMs: number) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return (step: () => void) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(step, delayMs);
  };
}
