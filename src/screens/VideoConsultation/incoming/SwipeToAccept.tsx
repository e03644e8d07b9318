/*
 * Lets the user accept a call by dragging a disc upwards, with a gentle bob and shake as a hint
 * while it rests. The gesture writes `translateY` and `isResting`, and the animated style combines
 * them with the two hint animations. A long enough swipe runs `accept`, and anything less lets the
 * disc settle back. Assistive technology reaches the same `accept` through an accessibility
 * action, as it can't easily swipe.
 */
import Video from "lucide-react-native/icons/video";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated from "react-native-reanimated";
import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

import { Disc } from "@/components/layout/Disc";
import { Colors } from "@/components/tokens/Colors";
import { useAnimation } from "@foundation/motion/useAnimation";
import { vibrate } from "@platform/vibration";

export const ANSWER_SIZE = 64;

/**
 * Upward movement is negative. The disc can travel a little past the accepting point, to -120,
 * before it stops.
 */
const SWIPE_THRESHOLD = -100;
const MAX_SWIPE_RANGE = -120;

/**
 * The final `true` plays every other round backwards, so the disc glides between 0 and -8 without
 * a jump.
 */
const bob = () => withRepeat(withTiming(-8, { duration: 800, easing: Easing.inOut(Easing.ease) }), -1, true);

const jolts = (...offsets: number[]) => [
  ...offsets.map((offset) => withTiming(offset, { duration: 50 })),
  withTiming(0, { duration: 200 }),
];
/**
 * One round lasts 1100 ms: nine jolts of 50 ms and a 200 ms return, then five jolts and another
 * return.
 */
const shake = () =>
  withRepeat(withSequence(...jolts(-2, 2, -1.5, 1.5, -1, 1, -0.5, 0.5, 0), ...jolts(-1, 1, -0.5, 0.5, 0)), -1);

/** Only a swipe accepts, so that a phone in a pocket does not. It bobs and shakes until it is touched. */
export function SwipeToAccept({ onAccept }: { onAccept: () => void }) {
  const translateY = useSharedValue(0);
  const isResting = useSharedValue(true);
  const hintAnimation = useAnimation(0, bob);
  const shakeX = useAnimation(0, shake);

  function accept() {
    vibrate(10);
    onAccept();
  }

  const swipe = Gesture.Pan()
    .withTestId("swipe-to-accept")
    .onBegin(() => isResting.set(false))
    .onUpdate(({ translationY }) => {
      // Downward movement is ignored, and a drag of -150 is held at -120.
      if (translationY < 0) translateY.set(Math.max(MAX_SWIPE_RANGE, translationY));
    })
    .onFinalize(({ translationY }, wasCompleted) => {
      // The raw distance counts, and it must pass the threshold: -101 accepts, -100 does not. A
      // cancelled gesture never accepts, however far it went.
      if (wasCompleted && translationY < SWIPE_THRESHOLD) {
        translateY.set(withTiming(MAX_SWIPE_RANGE, { duration: 200 }));
        // Gesture callbacks run on the UI thread, while `accept` has to run on the JavaScript
        // thread.
        scheduleOnRN(accept);
        return;
      }
      const settle = { duration: 300, easing: Easing.out(Easing.ease) };
      // The hints return only when the disc has fully settled; if a new drag interrupts the
      // animation, `finished` is false.
      translateY.set(withTiming(0, settle, (finished) => isResting.set(finished === true)));
    });

  const position = useAnimatedStyle(() => ({
    transform: [
      { translateY: translateY.get() + (isResting.get() ? hintAnimation.get() : 0) },
      { translateX: isResting.get() ? shakeX.get() : 0 },
    ],
  }));

  return (
    <GestureDetector gesture={swipe}>
      <Animated.View
        accessible
        role="button"
        aria-label="Accept the call"
        accessibilityActions={[{ name: "activate" }]}
        onAccessibilityAction={accept}
        style={position}
      >
        <Disc size={ANSWER_SIZE} color={Colors.background.success.default}>
          <Video size={28} color={Colors.content.additional.white} />
        </Disc>
      </Animated.View>
    </GestureDetector>
  );
}
