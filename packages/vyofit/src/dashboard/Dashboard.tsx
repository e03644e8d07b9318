/*
 * Shows the health summary of a picked day under a header with the date, scan and sync controls.
 * The date drives the summary hook, and its result feeds the goals, cards, footer, tour and coach
 * pill. Manual sync shares the same refetch, whether it starts from the header or from a pull.
 * Once a summary is there and the screen has focus, a user without a profile is sent to set one
 * up; otherwise the tour may run. A summary that is present stays on screen when a reload fails.
 */
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View, useWindowDimensions } from "react-native";
import Animated from "react-native-reanimated";
import { useAnimatedScrollHandler, useSharedValue } from "react-native-reanimated";

import { useOnOutdated } from "@foundation/screen/useOnOutdated";
import { useOnUncovered } from "@foundation/screen/useOnUncovered";
import { useScreenFocused } from "@foundation/screen/useScreenFocused";
import { PullControl } from "@platform/scrolling/PullControl";

import { AskRuviPill } from "../coach/pill/AskRuviPill";
import { SkeletonPulse } from "../metrics/SkeletonPulse";
import { useUserProfile } from "../profile-setup/useUserProfile";
import { SOMETHING_WENT_WRONG } from "../shared-core/api/replies";
import type { FitScreenProps } from "../shared-core/navigation/fitParams";
import { background, content } from "../shared-core/tokens/FitColors";
import { FitLoadFailure } from "../shared-core/ui/FitLoadFailure";
import { FitScreen } from "../shared-core/ui/FitScreen";
import { Fill } from "../shared-core/ui/layout";
import { useSize } from "../shared-core/ui/useSize";
import { useNavigateToCamera } from "../useNavigateToCamera";
import { HealthCardSkeleton } from "./cards/HealthCard";
import { HealthCards } from "./cards/HealthCards";
import { DashboardFooter } from "./DashboardFooter";
import { GoalsSummarySection } from "./goals/GoalsSummarySection";
import { FitDashboardHeader } from "./header/FitDashboardHeader";
import { useManualSync } from "./sync/useManualSync";
import { TOUR_STEPS_CONNECTED, TOUR_STEPS_NOT_CONNECTED } from "./tour/steps";
import { TourOverlay } from "./tour/TourOverlay";
import { resetTour, useTourManager } from "./tour/useTourManager";
import { useDashboardHealthSummary } from "./useDashboardHealthSummary";
import { usePickedDate } from "./usePickedDate";

const TOUR_KEY = "fit-dashboard-v1";

export function Dashboard({ navigation }: FitScreenProps<"Dashboard">) {
  const { date, isToday, pickDate, pickToday } = usePickedDate();
  const {
    dashboardData: summary,
    error,
    isLoading,
    profileSetupRequired,
    wearable,
    refetch,
  } = useDashboardHealthSummary(date);
  const manualSync = useManualSync({ wearable, refetch });
  const { navigateToCamera } = useNavigateToCamera();
  // A summary that hasn't loaded counts as not connected, which hides the header's sync and picks
  // the shorter-lived set of tour steps until the wearable is known.
  const isConnected = Boolean(wearable?.is_connected);
  // Both the tour and the redirect wait for this, so neither acts from behind another screen or
  // before the summary has told whether a profile is needed.
  const isShown = useScreenFocused() && summary !== undefined;
  const needsProfile = isShown && profileSetupRequired;
  useUserProfile(profileSetupRequired);
  // Not ready while a profile is needed, or the tour would start just before the screen is
  // replaced.
  const isTouring = useTourManager({
    tourKey: TOUR_KEY,
    steps: isConnected ? TOUR_STEPS_CONNECTED : TOUR_STEPS_NOT_CONNECTED,
    ready: isShown && !needsProfile,
  });

  const { height: windowHeight } = useWindowDimensions();
  const { height: headerHeight, onLayout: onHeaderLayout } = useSize();
  const scroller = useRef<Animated.ScrollView>(null);
  const scrollY = useSharedValue(0);
  // Writes to a shared value on the UI thread, so the header can follow the scrolling without a
  // React render per frame.
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  const isSyncing = manualSync.status === "syncing";
  const [wasPulled, setWasPulled] = useState(false);
  // Clears the flag during render, so the spinner ends in the same pass in which the sync does.
  // This needs sync() to turn the status to "syncing" together with the pull; if it came later,
  // the flag would be cleared at once.
  if (wasPulled && !isSyncing) setWasPulled(false);

  // A pull shows its spinner just for a sync it starts itself. During a sync begun from the header
  // the flag stays false, and the call to sync joins the one under way.
  function pullToSync() {
    setWasPulled(!isSyncing);
    manualSync.sync();
  }

  // From another screen the way back leads to today.
  useOnUncovered(() => (isToday ? void refetch() : pickToday()));
  useOnOutdated(() => void refetch(true));

  // The tour is reset first, so that it can run once the profile exists. Replacing the route
  // instead of pushing one keeps the way back from leading to a dashboard that would redirect
  // again.
  useEffect(() => {
    if (!needsProfile) return;
    resetTour(TOUR_KEY);
    navigation.replace("ProfileSetup");
  }, [needsProfile, navigation]);

  // The header lies over the scroller, so its measured height becomes the sheet's top margin and
  // the offset of the pull spinner. Skeletons and footer show while loading; the failure view
  // needs both no loading and no summary. During a tour a window's height of padding is added
  // below, so that targets near the end can still be scrolled up.
  return (
    <FitScreen dark backgroundColor={background.primary.default}>
      <Fill style={styles.stage}>
        <Animated.ScrollView
          ref={scroller}
          onScroll={onScroll}
          scrollEventThrottle={16}
          showsVerticalScrollIndicator={false}
          refreshControl={
            <PullControl
              refreshing={wasPulled}
              onRefresh={pullToSync}
              color={content.primary.default}
              offset={headerHeight}
            />
          }
        >
          <View
            style={[
              styles.sheet,
              { marginTop: headerHeight, minHeight: windowHeight },
              isTouring && { paddingBottom: windowHeight },
            ]}
          >
            {isLoading && (
              <SkeletonPulse repeat={6} style={styles.cards}>
                <HealthCardSkeleton />
              </SkeletonPulse>
            )}
            {summary && <GoalsSummarySection summary={summary} />}
            {summary && <HealthCards summary={summary} date={date} />}
            {isLoading || summary ? (
              <DashboardFooter summary={summary} />
            ) : (
              <View>
                <FitLoadFailure error={error} message={SOMETHING_WENT_WRONG} onRetry={() => void refetch()} />
              </View>
            )}
          </View>
        </Animated.ScrollView>
        <FitDashboardHeader
          date={date}
          onDateChange={pickDate}
          isLoading={isLoading}
          handleScanPress={navigateToCamera}
          manualSync={isConnected ? manualSync : undefined}
          scrollY={scrollY}
          onLayout={onHeaderLayout}
        />
        <AskRuviPill
          isHealthCoachEnabled={!isTouring && summary?.isHealthCoachEnabled}
          ruviConsent={summary?.ruviConsent}
        />
        {isTouring && <TourOverlay scroller={scroller} contentTop={headerHeight} isDeviceConnected={isConnected} />}
      </Fill>
    </FitScreen>
  );
}

/**
 * The bottom padding of 96 gives way to the window height during a tour, because later entries in
 * a style array win.
 */
const styles = StyleSheet.create({
  stage: { overflow: "hidden" },
  sheet: {
    gap: 16,
    paddingTop: 24,
    paddingHorizontal: 16,
    paddingBottom: 96,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: background.gray.white,
  },
  cards: { gap: 16 },
});
