import { useEffect, useEffectEvent } from "react";

/** Runs once, `delayMs` after the component first shows, unless it has gone by then. */
export function useTimeout(run: () => void, delayMs: number) {
  const onTime = useEffectEvent(run);
  useEffect(() => {
    const timer = setTimeout(() => onTime(), delayMs);
    return () => clearTimeout(timer);
  }, [delayMs]);
}
