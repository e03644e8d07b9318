import { useEffect, useState } from "react";

/** Whether something has been awaited for longer than `limitMs`. */
export function useTakingLong(awaited: boolean, limitMs: number) {
  const [isOverdue, setOverdue] = useState(false);
  if (isOverdue && !awaited) setOverdue(false);

  useEffect(() => {
    if (!awaited) return undefined;
    const timer = setTimeout(() => setOverdue(true), limitMs);
    return () => clearTimeout(timer);
  }, [awaited, limitMs]);

  return awaited && isOverdue;
}
