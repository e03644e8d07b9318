/*
 * Lays out the landing screen: the header and the search stay fixed, while a scrolling panel shows
 * a skeleton first and then the ongoing bookings, the services, the fitness figures and the
 * banners. One hook supplies the data and the refresh. Its banners and screen data are also kept
 * in a frozen copy, and comparing the copy with the live values decides what stands above the
 * services and what goes below, so late arrivals need not push the tiles away. A failure appears
 * as a footer beside the content and retries with the same refresh as the pull gesture.
 */
import { ScrollView, StyleSheet, View } from "react-native";

import { FailureFooter } from "@/components/feedback/FailureFooter";
import { Screen } from "@/components/layout/Screen";
import { PullToRefresh } from "@/components/lists/PullToRefresh";
import { Colors } from "@/components/tokens/Colors";
import { isSet } from "@/model/flags";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { useOnMount } from "@foundation/hooks/useOnMount";
import { AfterFirstPaint } from "@foundation/screen/AfterFirstPaint";
import { useFrozenInView } from "@foundation/screen/useFrozenInView";

import { ongoingActivity, splitActivity } from "./activity/ongoingActivity";
import { HomeSkeleton } from "./sections/HomeSkeleton";
import { Sections } from "./sections/Sections";
import { SECTION_GAP, SectionsAbove } from "./sections/SectionsAbove";
import { useHome } from "./useHome";

const BRAND = Colors.background.primary.default;

export function Home({ navigation }: ScreenProps<"HomeScreen">) {
  const { arriving, mayMove, error, banners, bannersLoading, screenData, refreshing, refresh } = useHome();
  // What the user finds here stands above the services, and what comes while they look on beneath them.
  const foundBanners = useFrozenInView(banners, mayMove);
  const foundData = useFrozenInView(screenData, mayMove);
  // The order of the arguments matters: the live activity comes first, the found one second.
  // `found` is drawn above the services and `added` below them.
  const activity = splitActivity(ongoingActivity(banners, screenData), ongoingActivity(foundBanners, foundData));
  // One element with two possible places: above the services if there is found data, below them if
  // not. The two conditions are opposites, so it is never drawn twice. Its figures come from the
  // live data, not from the frozen copy.
  const fitStats = <Sections.FitStats daily_matrics={screenData?.daily_metrics} />;

  useOnMount(() => AnalyticsService.logScreenView("Landing", "Home"));

  // Comparing `error` with undefined, not testing its truth, lets even a null failure bring up the
  // footer.
  return (
    <Screen
      backgroundColor={BRAND}
      statusBarColor={BRAND}
      barStyle="light-content"
      edges={["top"]}
      footer={
        error !== undefined && (
          <FailureFooter
            title="We couldn’t load your latest activity"
            error={error}
            onRetry={refresh}
            retrying={refreshing}
          />
        )
      }
    >
      <Sections.Header />
      <Sections.Search onPress={() => NavigateTo({ navigation }, "SearchScreen")} />
      <View style={styles.panel}>
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
          refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={refresh} offset={20} />}
        >
          {arriving ? (
            <HomeSkeleton />
          ) : (
            <>
              <SectionsAbove held={foundBanners !== banners || foundData !== screenData}>
                {foundData && fitStats}
                <Sections.UpcomingServices {...activity.found} />
              </SectionsAbove>
              <Sections.ServicesGrid
                navigation={navigation}
                showInstantDoctorCard={isSet(screenData?.show_instant_doctor_card)}
                homeData={screenData}
              />
              <Sections.UpcomingServices {...activity.added} />
              {!foundData && fitStats}
              <AfterFirstPaint>
                <Sections.HeroBanner banners={banners} loading={bannersLoading} />
              </AfterFirstPaint>
            </>
          )}
        </ScrollView>
      </View>
    </Screen>
  );
}

/**
 * The panel begins 22 higher than the layout would put it, so the top padding of 44 leaves the
 * content 22 below that point. `SECTION_GAP` comes from the upper sections' own file.
 */
const styles = StyleSheet.create({
  panel: {
    flex: 1,
    // The search bar straddles the panel's top edge.
    marginTop: -22,
    overflow: "hidden",
    // Chromium without a GPU punches holes at the corners of a fully opaque scrolling panel.
    opacity: 0.999,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: Colors.background.primary.light,
  },
  content: { gap: SECTION_GAP, paddingTop: 44, paddingBottom: 44 },
});
