import { useLayoutEffect, useRef } from "react";

/** Lets code that runs later, such as a reply's handler, see the values of the latest render. */
export function useLatest<Value>(value: Value) {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
