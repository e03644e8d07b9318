/*
 * Decides what fills the search screen under its header: shortcuts until the query is searchable,
 * then hits or a notice. `useDirectorySearch` holds the query and its results, and `useSearchLink`
 * supplies the filters of a search link. Those filters and the video flag go into
 * `useOpenSearchItem`, whose two openers receive the taps on shortcuts, recent searches and hits.
 */
import { ScrollView, StyleSheet } from "react-native";

import { LoadFailure } from "@/components/feedback/LoadFailure";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Screen } from "@/components/layout/Screen";
import { Colors } from "@/components/tokens/Colors";
import type { ScreenProps } from "@/navigation/routeParams";
import { AnalyticsManager } from "@/services/analytics/AnalyticsManager";
import { FbEvents } from "@/services/analytics/FbEvents";
import { FirebaseEventNames } from "@/services/analytics/FirebaseEventNames";
import { useAppDispatch } from "@/state/hooks";
import { setBookingType } from "@/state/slices/booking";
import { useOnMount } from "@foundation/hooks/useOnMount";

import { NoSearchResults } from "./NoSearchResults";
import { RecentSearches } from "./RecentSearches";
import { SearchBySpecialty } from "./SearchBySpecialty";
import { HEADER_COLOR, SearchHeader } from "./SearchHeader";
import { SearchHits } from "./SearchHits";
import { isSearchable } from "./searchText";
import { SkeletonView } from "./SkeletonView";
import { useDirectorySearch } from "./useDirectorySearch";
import { useOpenSearchItem } from "./useOpenSearchItem";
import { useSearchLink } from "./useSearchLink";

export function SearchScreen({ route }: ScreenProps<"SearchScreen">) {
  // Only a literal true counts; a missing parameter or the text "true" means no video.
  const byVideo = route.params.showVideoConsultationDoctors === true;
  const dispatch = useAppDispatch();
  const search = useDirectorySearch();
  const link = useSearchLink();
  const { openNew, openRecent } = useOpenSearchItem({ videoConsultationFilter: byVideo, otherFilter: link.filters });

  // Runs once per opening, so parameters that change while the screen is mounted don't alter the
  // booking type.
  useOnMount(() => {
    dispatch(setBookingType(byVideo ? "VC" : "OPD"));
    AnalyticsManager.logFirebaseEvent(FirebaseEventNames.OPENED_SEARCH_SCREEN);
    FbEvents.search("");
  });

  // The order of the tests matters. While a link is being resolved, its filters aren't ready to
  // choose shortcuts by. The query comes next, so that a loader, failure or hits don't cover the
  // shortcuts once the text is no longer searchable.
  function renderBody() {
    if (link.resolving) return <SkeletonView loading />;
    // Recent searches are left out when a link brings filters; the specialties stay and are
    // narrowed through `filterConfig`.
    if (!isSearchable(search.query)) {
      return (
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.shortcuts}>
          {!link.filters && <RecentSearches onOpen={openRecent} />}
          <SearchBySpecialty filterConfig={link.filterConfig} onOpen={openNew} />
        </ScrollView>
      );
    }
    // Tested before the error and the hits, so that an earlier outcome doesn't show while a search
    // is running.
    if (search.loading) return HVBaseComponent.renderLoader();
    if (search.error) return <LoadFailure error={search.error} onRetry={search.retry} />;
    return search.found ? <SearchHits results={search.results} onOpen={openNew} /> : <NoSearchResults />;
  }

  return (
    <Screen
      header={<SearchHeader query={search.query} onChangeQuery={search.handleOnTextChanged} />}
      statusBarColor={HEADER_COLOR}
      barStyle="light-content"
      backgroundColor={Colors.background.primary.light}
    >
      {renderBody()}
    </Screen>
  );
}

const styles = StyleSheet.create({
  shortcuts: { gap: 20, paddingVertical: 20 },
});
