import { useDeferredValue, type PropsWithChildren } from "react";

/** Draws its content a moment after what surrounds it, so that costly views hold up neither a start nor a press. */
export function AfterFirstPaint({ children }: PropsWithChildren) {
  return useDeferredValue(true, false) ? children : null;
}
