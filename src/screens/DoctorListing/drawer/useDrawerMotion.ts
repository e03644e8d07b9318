/*
 * Drives the drawer from one shared value, the panel's horizontal offset, which runs from minus
 * the drawer's width (hidden) to 0 (open). Both isOpen and the pan write to it, and the slide and
 * dim styles are derived from it. A swipe out animates first and then tells the parent, whose
 * isOpen change starts the unmount timer.
 */
import { useEffect, useState } from "react";
import { Gesture } from "react-native-gesture-handler";
import { clamp, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

import { windowWidth } from "@/components/tokens/windowMetrics";
import { ignoreNextClick } from "@platform/scrolling/ignoreNextClick";

/**
 * Leaves a strip of 32 beside the open panel where the backdrop can be pressed.
 */
export const DRAWER_WIDTH = windowWidth - 32;
const SLIDE = { duration: 300 };
const CLOSING_SPEED = 500;

/** Slides the drawer in from the left edge and lets a swipe push it back out. */
export function useDrawerMotion(isOpen: boolean, onSwipedAway: () => void) {
  const scrollX = useSharedValue(-DRAWER_WIDTH);
  const panStart = useSharedValue(0);
  const [onScreen, setOnScreen] = useState(isOpen);
  // Set during render so that the modal is up at once when the drawer opens.
  if (isOpen && !onScreen) setOnScreen(true);

  useEffect(() => {
    scrollX.set(withTiming(isOpen ? 0 : -DRAWER_WIDTH, SLIDE));
    if (isOpen) return;
    // Waits as long as the slide takes. Reopening in the meantime clears the timer, so the modal
    // isn't removed under an open drawer.
    const timer = setTimeout(() => setOnScreen(false), SLIDE.duration);
    return () => clearTimeout(timer);
  }, [isOpen, scrollX]);

  // The pan starts only after 12 points sideways, which leaves taps and small wobbles to the rows.
  // Clamping stops the panel from being pulled past its open position.
  const pan = Gesture.Pan()
    .enabled(isOpen)
    .activeOffsetX([-12, 12])
    .onStart(() => panStart.set(scrollX.get()))
    .onUpdate(({ translationX }) => scrollX.set(clamp(panStart.get() + translationX, -DRAWER_WIDTH, 0)))
    .onEnd(({ velocityX }) => {
      // A fast flick left or a release beyond the halfway point closes. At a drawer width of 328,
      // letting go at -170 closes and at -150 springs back, unless the speed is beyond 500 to the
      // left.
      const away = velocityX < -CLOSING_SPEED || scrollX.get() < -DRAWER_WIDTH / 2;
      scrollX.set(withTiming(away ? -DRAWER_WIDTH : 0, SLIDE));
      // Gesture callbacks run on the UI thread, so plain JavaScript functions have to be scheduled
      // onto the React Native thread.
      scheduleOnRN(ignoreNextClick);
      if (away) scheduleOnRN(onSwipedAway);
    });

  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: scrollX.get() }] }));
  // Fades with the panel: 0.5 when open, 0.25 halfway and 0 when hidden.
  const dim = useAnimatedStyle(() => ({ opacity: 0.5 * (1 + scrollX.get() / DRAWER_WIDTH) }));

  return { onScreen, pan, slide, dim };
}
