import { useEffect, useState } from "react";

const MINUTE_MS = 60_000;

/** The time in epoch milliseconds, read anew every `periodMs` until `until` has passed. */
export function useNow(periodMs = MINUTE_MS, until = Infinity) {
  const [now, setNow] = useState(Date.now);
  const isTicking = now <= until;

  useEffect(() => {
    if (!isTicking) return undefined;
    const timer = setInterval(() => setNow(Date.now()), periodMs);
    return () => clearInterval(timer);
  }, [isTicking, periodMs]);

  return now;
}
