import { useEffect, useRef } from "react";
import type { LayoutChangeEvent, ScrollView } from "react-native";

import type { PillValue } from "./pills";

const DELAY_MS = 100;
const LEFT_GAP = 30;

/** Scrolls a row of pills to the one pressed last. Each pill reports its place through `measure`. */
export function usePillReveal(lastPress: { value: PillValue } | undefined) {
  const row = useRef<ScrollView>(null);
  const starts = useRef(new Map<PillValue, number>());

  useEffect(() => {
    if (!lastPress) return;
    const reveal = () =>
      row.current?.scrollTo({ x: Math.max((starts.current.get(lastPress.value) ?? 0) - LEFT_GAP, 0) });
    const timer = setTimeout(reveal, DELAY_MS);
    return () => clearTimeout(timer);
  }, [lastPress]);

  const measure = (value: PillValue, event: LayoutChangeEvent) =>
    void starts.current.set(value, event.nativeEvent.layout.x);

  return [row, measure] as const;
}
