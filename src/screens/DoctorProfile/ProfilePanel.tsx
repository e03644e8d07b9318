/*
 * Shows the chosen tab of a doctor's profile in a panel that grows and moves up as its content is
 * scrolled. The scroll handler writes the offset to the shared value, and the panel's animated
 * style reads it back for height and shift. The doctor's data decides which tabs there are, and
 * the selected tab picks the content component.
 */
import { useState, type ComponentType } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedScrollHandler, useAnimatedStyle } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { LoadFailure } from "@/components/feedback/LoadFailure";
import { Colors } from "@/components/tokens/Colors";
import { windowHeight } from "@/components/tokens/windowMetrics";
import type { ProfileDoctor } from "@/model/doctorProfile";
import { AfterFirstPaint } from "@foundation/screen/AfterFirstPaint";

import { HEADER_HEIGHT } from "./header/DoctorDetailHeader";
import { visibleTabs, type Tab } from "./profileTexts";
import { valueAt, type ScrollOffset } from "./scrollMotion";
import { AboutContent } from "./tabs/AboutContent";
import { ClinicsContent } from "./tabs/clinics/ClinicsContent";
import { DoctorDetailSkeleton } from "./tabs/DoctorDetailSkeleton";
import { ReviewsContent } from "./tabs/reviews/ReviewsContent";
import { ServicesContent } from "./tabs/ServicesContent";
import { TabBar } from "./tabs/TabBar";

/**
 * Typed by Tab, so a new tab does not compile until it has a content component.
 */
const CONTENTS: Record<Tab, ComponentType<{ doctor: ProfileDoctor }>> = {
  About: AboutContent,
  Services: ServicesContent,
  Clinics: ClinicsContent,
  Reviews: ReviewsContent,
};

/**
 * Scroll offset to the distance the panel has moved up by then, in points.
 */
const RISE = { 0: 0, 60: 45, 120: 90, 200: 150, 280: 180 };

/**
 * The height grows as the panel rises, so its lower edge does not lift. With a window of 800, a
 * header of 300 and an inset of 40, the height at rest is 460; at an offset of 60 it is 505 and
 * the panel sits 45 higher. The panel's minHeight applies wherever it is larger than this height.
 */
function useRise(scrollY: ScrollOffset) {
  const { top } = useSafeAreaInsets();
  const rest = windowHeight - HEADER_HEIGHT - top;
  const heights = { 0: rest, 60: rest + 45, 120: rest + 90, 200: rest + 150, 280: windowHeight + top };

  return useAnimatedStyle(() => ({
    height: valueAt(scrollY.get(), heights),
    transform: [{ translateY: -valueAt(scrollY.get(), RISE) }],
  }));
}

type Props = {
  doctor: ProfileDoctor | undefined;
  loading: boolean;
  /**
   * Passed on as the error's detail. Whether a failure is shown depends on failureText being
   * defined, not on this.
   */
  failure: unknown;
  failureText: string | undefined;
  onRetry: (() => void) | undefined;
  scrollY: ScrollOffset;
};

/** The tabs and their content, on a panel that slides up over the header as it scrolls. */
export function ProfilePanel({ doctor, loading, failure, failureText, onRetry, scrollY }: Props) {
  const [chosenTab, setChosenTab] = useState<Tab>("About");
  const rise = useRise(scrollY);
  const followScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  const tabs = visibleTabs(doctor);
  // A chosen tab that the data no longer offers falls back to About. The choice itself is kept, so
  // the tab is selected again if it returns.
  const tab = tabs.includes(chosenTab) ? chosenTab : "About";
  const Content = CONTENTS[tab];

  // The tab bar must remain the first child of the scroll view, because index 0 is the one that
  // sticks. A failure and the content can show together: when a doctor is known, the message takes
  // its compact form above the tab.
  return (
    <Animated.View style={[styles.panel, rise]}>
      <Animated.ScrollView
        onScroll={followScroll}
        scrollEventThrottle={16}
        stickyHeaderIndices={[0]}
        showsVerticalScrollIndicator={false}
        style={styles.scroller}
      >
        <TabBar tabs={tabs} selected={tab} onSelect={setChosenTab} scrollY={scrollY} />
        <View role="tabpanel" aria-label={tab} style={styles.content}>
          <AfterFirstPaint>
            {failureText !== undefined && (
              <LoadFailure compact={Boolean(doctor)} error={failure} message={failureText} onRetry={onRetry} />
            )}
            {loading ? <DoctorDetailSkeleton /> : doctor && <Content doctor={doctor} />}
          </AfterFirstPaint>
        </View>
      </Animated.ScrollView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: {
    minHeight: windowHeight - 100,
    marginTop: 12,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    overflow: "hidden",
    backgroundColor: Colors.background.additional.white,
  },
  // Kept off the panel's rounded edge, whose smoothing lets the content that passes under the tabs shine through.
  scroller: { marginTop: 1 },
  // The panel reaches below the screen, so its end needs room to clear the booking bar and the round buttons.
  content: { gap: 16, paddingTop: 8, paddingHorizontal: 16, paddingBottom: 300 },
});
