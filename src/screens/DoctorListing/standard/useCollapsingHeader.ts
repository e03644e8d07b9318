import { useAnimatedScrollHandler, useSharedValue, withSpring } from "react-native-reanimated";

const SPRING = { damping: 15, stiffness: 100, mass: 1 };

/** Scrolling down hides the header and scrolling up brings it back. A tremor changes nothing. */
export function isCollapsedAfter(wasCollapsed: boolean, from: number, to: number) {
  "worklet";
  if (to < 10 || to - from < -3) return false;
  return wasCollapsed || (to - from > 3 && to > 80);
}

/** Follows a list's scrolling on the UI thread. `progress` runs from 0 (header shown) to 1 (hidden). */
export function useCollapsingHeader() {
  const offset = useSharedValue(0);
  const collapsed = useSharedValue(false);
  const progress = useSharedValue(0);

  const onScroll = useAnimatedScrollHandler(({ contentOffset: { y } }) => {
    const next = isCollapsedAfter(collapsed.get(), offset.get(), y);
    if (next !== collapsed.get()) progress.set(withSpring(next ? 1 : 0, SPRING));
    collapsed.set(next);
    offset.set(y);
  });

  return { offset, progress, onScroll };
}

export type Collapse = ReturnType<typeof useCollapsingHeader>;
