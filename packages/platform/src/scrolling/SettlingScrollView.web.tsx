/*
 * Renders a plain scroll view and attaches `watchSettling` to its DOM node, which supplies the
 * reports of rest and of dragging. The view is held in state, not in a ref, so that the effect
 * runs once the node exists, and again when the axis, paging, snapping or scrollability changes.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useState } from "react";
import { ScrollView } from "react-native";

import type { SettlingScrollViewProps } from "./types";
import { watchSettling } from "./watchSettling.web";

export function SettlingScrollView({ spoken, onSettled, onDragStart, ref, ...props }: SettlingScrollViewProps) {
  const { horizontal, pagingEnabled, snapToInterval, scrollEnabled = true } = props;
  const [view, setView] = useState<ScrollView | null>(null);
  const settled = useEffectEvent((offset: number) => onSettled?.(offset));
  const dragStarted = useEffectEvent(() => onDragStart?.());
  // The element's own ref is taken by `setView`, so the caller's ref is given the view here.
  useImperativeHandle<ScrollView | null, ScrollView | null>(ref, () => view, [view]);

  useEffect(() => {
    const node: unknown = view;
    if (!(node instanceof HTMLElement)) return;
    return watchSettling(node, {
      horizontal: Boolean(horizontal),
      draggable: scrollEnabled,
      step: pagingEnabled ? "page" : snapToInterval,
      onSettled: (offset) => settled(offset),
      onDragStart: () => dragStarted(),
    });
  }, [view, horizontal, pagingEnabled, snapToInterval, scrollEnabled]);

  return <ScrollView {...spoken} {...props} ref={setView} />;
}
