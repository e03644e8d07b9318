/*
 * Turns a pan gesture into a position held in shared values, and springs to a side when the finger
 * lifts. React state keeps only the resting place, from which x and y are computed again when the
 * layout changes.
 */
import { useEffectEvent, useLayoutEffect, useState } from "react";
import { Gesture } from "react-native-gesture-handler";
import { useAnimatedStyle, useSharedValue, withSpring } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { ignoreNextClick } from "@platform/scrolling/ignoreNextClick";

import { within } from "../../shared-core/format/numbers";

type Size = { width: number; height: number };

const MARGIN = { side: 10, top: 44, bottom: 16 };
/**
 * A finger that moves less than this on both axes does not start a drag, which leaves the touch to
 * the press.
 */
const TAP_SLOP = 6;
const SPRING = { stiffness: 340, damping: 28, mass: 1 };

/** Lets a view be dragged over an area and come to rest at the nearer side. It starts at the lower right. */
export function useEdgeSnapDraggable(view: Size, area: Size, restBottomMargin: number) {
  const top = Math.max(useSafeAreaInsets().top, MARGIN.top);
  const left = MARGIN.side;
  // In an area 390 wide, a pill of 150 rests at 230 and a circle of 56 at 324.
  const right = area.width - view.width - MARGIN.side;
  const floor = area.height - view.height;
  const isMeasured = view.width > 0 && area.width > 0;

  // Kept as a side and a height, so that it holds when the view or the area changes size.
  const [rest, setRest] = useState<{ isLeft: boolean; y?: number }>({ isLeft: false });
  const restX = rest.isLeft ? left : right;
  const restY = within(rest.y ?? floor - restBottomMargin, top, floor - MARGIN.bottom);
  const x = useSharedValue(restX);
  const y = useSharedValue(restY);
  const scale = useSharedValue(1);
  const start = useSharedValue({ x: 0, y: 0 });

  // Reads the newest rest without making it a dependency. As a dependency, the setRest in drop
  // would trigger this jump and cut the spring short.
  const jumpToRest = useEffectEvent(() => {
    x.set(restX);
    y.set(restY);
  });
  useLayoutEffect(() => jumpToRest(), [top, right, floor]);

  function drop() {
    ignoreNextClick();
    // With sides at 10 and 230 the middle is 120, so a pill dropped at 119 goes left.
    const next = { isLeft: x.get() < (left + right) / 2, y: within(y.get(), top, floor - MARGIN.bottom) };
    setRest(next);
    x.set(withSpring(next.isLeft ? left : right, SPRING));
    y.set(withSpring(next.y, SPRING));
  }

  const drag = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX([-TAP_SLOP, TAP_SLOP])
    .activeOffsetY([-TAP_SLOP, TAP_SLOP])
    .onBegin(({ absoluteX, absoluteY }) => {
      scale.set(0.97);
      // Keeps the distance from finger to view: a view at 230 under a finger at 300 gives -70, so
      // a finger at 250 puts it at 180.
      start.set({ x: x.get() - absoluteX, y: y.get() - absoluteY });
    })
    .onUpdate(({ absoluteX, absoluteY }) => {
      x.set(start.get().x + absoluteX);
      y.set(start.get().y + absoluteY);
    })
    .onEnd(drop)
    .onFinalize(() => scale.set(1));

  const placement = useAnimatedStyle(() => ({
    opacity: isMeasured ? 1 : 0,
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));
  return { drag, placement };
}
