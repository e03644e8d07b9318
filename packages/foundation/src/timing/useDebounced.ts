import { useEffect, useState } from "react";

/** The value as it stood when it last stayed the same for `waitMs`. */
export function useDebounced<Value>(value: Value, waitMs: number) {
  const [settled, setSettled] = useState(value);

  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), waitMs);
    return () => clearTimeout(timer);
  }, [value, waitMs]);

  return settled;
}
