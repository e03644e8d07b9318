import { useEffect, useState } from "react";

/** On a dead connection an answer takes half a minute. */
const LONGEST_WAIT_MS = 1000;

/** Whether to hold back what is there already, so that what is `awaited` can show with it. That lasts for a second at most. */
export function useShortWait(awaited: boolean) {
  const [isOver, setOver] = useState(false);
  if (isOver && !awaited) setOver(false);

  useEffect(() => {
    if (!awaited) return undefined;
    const timer = setTimeout(() => setOver(true), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, [awaited]);

  return awaited && !isOver;
}
