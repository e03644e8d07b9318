/*
 * Presents the introductory slides in a horizontal pager, with progress dots and one button
 * floating over its lower end. The pager hook supplies the scroll ref, the slide width, the
 * current index and the scroll handlers; scrolling changes the index, and the index in turn drives
 * the slides, the dots and the button. On the last slide the button stores that the introduction
 * was seen and then resets the navigation stack.
 */
import ArrowRight from "lucide-react-native/icons/arrow-right";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { FocusAwareStatusBar } from "@/components/layout/FocusAwareStatusBar";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { resetNavigationStack } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { Touchable } from "@foundation/press/Touchable";
import { SettlingScrollView } from "@platform/scrolling/SettlingScrollView";

import { RADIUS, SPACING } from "./constants";
import { markOnboardingSeen } from "./firstRun";
import { OnboardingSlide } from "./OnboardingSlide";
import { ProgressDots } from "./ProgressDots";
import { SLIDES } from "./slides";
import { useOnboardingPager } from "./useOnboardingPager";

/**
 * Height that each slide leaves free for the floating footer. The bottom inset comes on top of it,
 * so an inset of 34 gives 154.
 */
const FOOTER_SPACE = 120;

export function OnboardingScreen(screen: ScreenProps<"Onboarding">) {
  const insets = useSafeAreaInsets();
  const { listRef, index, isLast, width, showNext, handlers } = useOnboardingPager(SLIDES.length);

  // The flag is stored before the reset, so that whatever reads it afterwards finds it set.
  // markOnboardingSeen catches and reports a failed write itself, so the reset follows in that
  // case too.
  async function finish() {
    await markOnboardingSeen();
    resetNavigationStack(screen);
  }

  // Each slide must be exactly width wide, because the hook divides the scroll offset by width to
  // find the index: an offset of twice the width means index 2.
  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" backgroundColor="transparent" translucent />
      <SettlingScrollView
        ref={listRef}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        tabIndex={0}
        {...handlers}
      >
        {SLIDES.map((slide, position) => (
          <OnboardingSlide
            key={slide.id}
            slide={slide}
            width={width}
            topSpace={insets.top}
            footerSpace={FOOTER_SPACE + insets.bottom}
            current={position === index}
          />
        ))}
      </SettlingScrollView>
      <View style={[styles.footer, { bottom: insets.bottom + SPACING.lg }]}>
        <ProgressDots total={SLIDES.length} activeIndex={index} />
        <Touchable
          label={isLast ? "Let's get started" : "Next"}
          onPress={isLast ? finish : showNext}
          commits={isLast ? "finish" : "next"}
          style={styles.button}
        >
          <AppText variant="body2Bold" color={Colors.content.primary.default} allowFontScaling={false}>
            {isLast ? "Let's Get Started" : "Next"}
          </AppText>
          <ArrowRight size={20} color={Colors.content.primary.default} />
        </Touchable>
      </View>
    </View>
  );
}

/**
 * The absolute footer takes no room in the layout, which lets the slide backgrounds run on behind
 * it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.content.gray.emphasis },
  footer: { position: "absolute", left: SPACING.lg, right: SPACING.lg, gap: 15 },
  button: {
    height: 52,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: SPACING.sm,
    borderRadius: RADIUS.md,
    backgroundColor: Colors.background.additional.white,
  },
});
