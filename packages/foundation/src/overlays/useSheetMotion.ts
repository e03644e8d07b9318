import { useEffect, useEffectEvent } from "react";
import { type LayoutChangeEvent, useWindowDimensions } from "react-native";
import { Gesture } from "react-native-gesture-handler";
import { Easing, useAnimatedStyle, useSharedValue, withDelay, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

import { ignoreNextClick } from "@platform/scrolling/ignoreNextClick";

const SLIDE_IN = { duration: 250, easing: Easing.out(Easing.cubic) };
const SLIDE_OUT = { duration: 200, easing: Easing.out(Easing.quad) };
/** Wider than a scroll view's own slop, so that scrolling content wins the touch. */
const DRAG_SLOP = 16;
const CLOSING_DISTANCE = 120;
const CLOSING_SPEED = 800;

interface Options {
  open: boolean;
  draggable: boolean;
  onDraggedAway: () => void;
  onSlidOut: () => void;
}

/** Slides a sheet in and out, and lets it follow a downward drag. */
export function useSheetMotion({ open, draggable, onDraggedAway, onSlidOut }: Options) {
  const height = useSharedValue(useWindowDimensions().height);
  const presence = useSharedValue(0);
  const drag = useSharedValue(0);
  const slidOut = useEffectEvent(onSlidOut);

  useEffect(() => {
    presence.set(open ? withTiming(1, SLIDE_IN) : withTiming(0, SLIDE_OUT));
    if (open) return;
    // A timer, since animation frames stop while the app is in the background.
    const timer = setTimeout(() => slidOut(), SLIDE_OUT.duration);
    return () => clearTimeout(timer);
  }, [open, presence]);

  const pan = Gesture.Pan()
    .enabled(draggable)
    .activeOffsetY(DRAG_SLOP)
    .failOffsetX([-2 * DRAG_SLOP, 2 * DRAG_SLOP])
    .onUpdate(({ translationY }) => drag.set(Math.max(translationY, 0)))
    .onEnd(({ velocityY }, completed) => {
      const farEnough = drag.get() > Math.min(CLOSING_DISTANCE, height.get() / 3);
      const away = completed && (farEnough || velocityY > CLOSING_SPEED);
      scheduleOnRN(ignoreNextClick);
      if (away) scheduleOnRN(onDraggedAway);
      // The owner may keep the sheet open, so it comes back unless it has gone by then.
      drag.set(withDelay(away ? 2 * SLIDE_OUT.duration : 0, withTiming(0, SLIDE_IN)));
    });

  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: drag.get() + (1 - presence.get()) * height.get() }],
  }));
  const dim = useAnimatedStyle(() => ({ opacity: presence.get() }));
  const onLayout = (event: LayoutChangeEvent) => height.set(event.nativeEvent.layout.height);

  return { pan, slide, dim, onLayout };
}
