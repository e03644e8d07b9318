/*
 * Shows the intro: full-screen pictures that change by themselves or by swiping, with words, dots
 * and a button laid over them. One index drives the pager, the words and the dots, and both the
 * timer and the pager write it. The button stores that the intro is done and then moves on.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { useAction } from "@foundation/loading/useAction";
import { Picture } from "@foundation/pictures/Picture";
import { Pager } from "@foundation/scroll/Pager";
import { log } from "@platform/log";

import { NavigationIcons } from "../shared-core/assets/glyphs";
import { ImageAssets } from "../shared-core/assets/ImageAssets";
import type { FitScreenProps } from "../shared-core/navigation/fitParams";
import { STORAGE_KEYS, setFitData } from "../shared-core/storage";
import { background, content } from "../shared-core/tokens/FitColors";
import { black } from "../shared-core/tokens/rgba";
import { FitButton } from "../shared-core/ui/FitButton";
import { BackArrow } from "../shared-core/ui/FitHeader";
import { FitText } from "../shared-core/ui/FitText";
import { Fill, Row } from "../shared-core/ui/layout";
import { useFitStatusBar } from "../shared-core/ui/useFitStatusBar";

const FIT_INTRO_SLIDES = [
  { title: "Scan your food", subtitle: "See what's inside, eat with purpose", image: ImageAssets.intro_scan },
  { title: "Track progress automatically", subtitle: "Smartwatch or Phone", image: ImageAssets.intro_track },
  { title: "Sleep better, live better", subtitle: "Track. Rest. Recharge.", image: ImageAssets.intro_sleep },
];
/**
 * In milliseconds.
 */
const AUTO_SCROLL_INTERVAL = 4000;

/**
 * Draws only the picture and a half-transparent black shade that keeps the white words readable.
 * The words lie outside the pager, so they stay in place while pictures move.
 */
function renderSlide(page: number) {
  return (
    <Fill>
      <Picture source={FIT_INTRO_SLIDES[page]?.image} contentFit="cover" style={StyleSheet.absoluteFill} />
      <Fill style={styles.shade} />
    </Fill>
  );
}

export function Onboarding({ navigation, onFinish }: FitScreenProps<"Onboarding"> & { onFinish?: () => void }) {
  const [index, setIndex] = useState(0);
  const { top } = useSafeAreaInsets();
  const slide = FIT_INTRO_SLIDES[index];
  useFitStatusBar({ style: "light-content" });

  // The effect runs once, so the timer must work from the current index it is handed; reading
  // index directly would leave it at 0 for good. After the last of three slides, (2 + 1) % 3 gives
  // 0. A swipe does not restart the timer, so the next change may come sooner than 4 seconds after
  // it.
  useEffect(() => {
    const timer = setInterval(
      () => setIndex((current) => (current + 1) % FIT_INTRO_SLIDES.length),
      AUTO_SCROLL_INTERVAL,
    );
    // Without this the timer would go on setting state after the screen is gone.
    return () => clearInterval(timer);
  }, []);

  // A failure to store the flag is logged and swallowed here, so the action still succeeds and the
  // user is not held up on the intro. A caller's onFinish takes the place of the navigation.
  // Otherwise replace is used, so that going back does not return to the intro.
  const getStarted = useAction(
    () =>
      setFitData(STORAGE_KEYS.ONBOARDING_COMPLETED, true).catch((error: unknown) =>
        log.error("Error in handleGetStarted:", error),
      ),
    { onSuccess: () => (onFinish ? onFinish() : navigation.replace("ConnectDevice")) },
  );

  // The back arrow does nothing when there is no screen to return to. Its offset adds the safe
  // area's top, which keeps it clear of the status bar.
  return (
    <Fill>
      <Pager
        tabIndex={0}
        count={FIT_INTRO_SLIDES.length}
        index={index}
        renderPage={renderSlide}
        onIndexChange={setIndex}
      />
      <View style={[styles.back, { top: top + 16 }]}>
        <BackArrow color={content.gray.white} onPress={() => navigation.canGoBack() && navigation.goBack()} />
      </View>
      <View style={styles.words}>
        <FitText role="heading" variant="h1Bold" color={content.primary.light} align="center">
          {slide?.title}
        </FitText>
        <FitText variant="body2Regular" color={content.gray.white} align="center">
          {slide?.subtitle}
        </FitText>
      </View>
      <View style={styles.foot}>
        <Row gap={6} style={styles.dots}>
          {FIT_INTRO_SLIDES.map(({ title }, page) => (
            <View key={title} style={[styles.dot, page === index && styles.currentDot]} />
          ))}
        </Row>
        <FitButton icon={NavigationIcons.rightArrow} onPress={getStarted.run}>
          Let’s Get Started
        </FitButton>
      </View>
    </Fill>
  );
}

/**
 * The words ignore touches, so that a swipe that starts on them reaches the pager below. They end
 * 150 from the bottom to leave room for the dots and button.
 */
const styles = StyleSheet.create({
  shade: { backgroundColor: black(0.5) },
  back: { position: "absolute", left: 16 },
  words: { position: "absolute", left: 16, right: 16, bottom: 150, gap: 8, pointerEvents: "none" },
  foot: { position: "absolute", left: 16, right: 16, bottom: 40, gap: 24 },
  dots: { alignSelf: "center" },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: content.gray.disable },
  currentDot: { width: 35, backgroundColor: background.primary.light },
});
