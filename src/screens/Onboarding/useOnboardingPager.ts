import { useEffect, useEffectEvent, useRef, useState } from "react";
import { type ScrollView, useWindowDimensions } from "react-native";

import type { SettlingScrollViewProps } from "@platform/scrolling/types";

import { AUTO_ADVANCE_MS } from "./constants";

/** How much of a slide must show before it counts as the current one. */
const VISIBLE_SHARE = 0.6;

/** The index follows what is on screen; the button and the timer only scroll. */
export function useOnboardingPager(count: number) {
  const listRef = useRef<ScrollView>(null);
  const { width } = useWindowDimensions();
  const [index, setIndex] = useState(0);
  const [dragging, setDragging] = useState(false);
  const isLast = index === count - 1;

  const showNext = () => listRef.current?.scrollTo({ x: Math.min(index + 1, count - 1) * width, animated: true });
  const advance = useEffectEvent(showNext);

  useEffect(() => {
    if (index === count - 1 || dragging) return undefined;
    const timer = setTimeout(() => advance(), AUTO_ADVANCE_MS);
    return () => clearTimeout(timer);
  }, [index, count, dragging]);

  const handlers: SettlingScrollViewProps = {
    onScroll({ nativeEvent }) {
      const position = nativeEvent.contentOffset.x / width;
      const nearest = Math.round(position);
      if (1 - Math.abs(position - nearest) >= VISIBLE_SHARE) setIndex(nearest);
    },
    onDragStart: () => setDragging(true),
    onSettled: () => setDragging(false),
  };

  return { listRef, index, isLast, width, showNext, handlers };
}
