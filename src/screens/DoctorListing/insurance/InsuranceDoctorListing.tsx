/*
 * Shows the doctors found at an address that the server supplied, under a row of filter pills. The
 * state hook turns the route's params and the pressed pills into a paged list, and the screen
 * draws what it returns: a skeleton during loading, then the cards, or a notice when there are
 * none. The latest reply also feeds the header title and the strip about cover. A pressed pill
 * goes back into the hook through UpdateFilters, and the changed list comes down the same way.
 */
import { StyleSheet, View } from "react-native";

import { Pulse } from "@/components/animations/Pulse";
import { Pressable } from "@/components/buttons/Pressable";
import { Loader } from "@/components/feedback/Loader";
import { Screen } from "@/components/layout/Screen";
import { PagedList } from "@/components/lists/PagedList";
import { ListingContentLoader } from "@/components/skeletons/ListingContentLoader";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { colorScheme } from "@/components/tokens/colorScheme";
import { windowHeight } from "@/components/tokens/windowMetrics";
import type { DoctorSearchResponse } from "@/model/doctorSearch";
import { GoBack } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { useSelectedLocation } from "@/state/hooks";
import { InsuranceStrip } from "@/widgets/badges/InsuranceStrip";
import { DoctorListingItem } from "@/widgets/doctors/classicCard/DoctorListingItem";
import { useOnMount } from "@foundation/hooks/useOnMount";

import { listingColors } from "../classic/listingColors";
import { NoDoctorsNotice } from "../classic/NoDoctorsNotice";
import { PLAIN_TITLE, useListingHeader } from "../classic/useListingHeader";
import type { InsuranceDoctorListingParams } from "../params";
import { FilterView, SCREEN_NAME } from "./FilterView";
import { useInsuranceDoctorListingState } from "./useInsuranceDoctorListingState";

/**
 * Tries the reply's own listing_title first, then a title built from item and place, then
 * PLAIN_TITLE. An item named "Dermatologist" gives "Dermatologists in Pakistan" when TYPE is "VC",
 * and "Dermatologists in Lahore" for another TYPE with the city "Lahore".
 */
function titleOf({ item, TYPE, city }: InsuranceDoctorListingParams, reply: DoctorSearchResponse | undefined) {
  if (reply?.listing_title) return reply.listing_title;
  const place = TYPE === "VC" ? "Pakistan" : city;
  // The plain title stands until a reply is there, even if item and city are already known, so a
  // built title isn't shown first and then replaced by the server's.
  return reply && item?.name && place ? `${item.name}s in ${place}` : PLAIN_TITLE;
}

/** The doctors that the user's health plan covers for one kind of consultation. */
export function InsuranceDoctorListing({ navigation, route: { params } }: ScreenProps<"InsuranceDoctorListing">) {
  const place = useSelectedLocation();
  const { list, reply, filterData, isApplied, locationLoading, UpdateFilters } = useInsuranceDoctorListingState(params);
  // The nested state wins over the top-level one. Both are absent before the first reply, hence
  // the optional reads of cover below.
  const cover = reply?.data?.insurance_state ?? reply?.insurance_state;

  useListingHeader(titleOf(params, reply));
  useOnMount(() =>
    AnalyticsService.logScreenView(SCREEN_NAME, params.item?.name, {
      source_of_action: "Insured Home Screen",
      city: place.name,
    }),
  );

  // The pills sit outside the loading check, so they stay put while skeleton and list take turns.
  // The veil comes last and is therefore drawn over both.
  return (
    <Screen edges={["bottom"]} backgroundColor={ClassicColors.HOME_BACKGROUND_COLOR}>
      <FilterView filterData={filterData} onFilterChange={UpdateFilters} />
      {list.loading && <ListingContentLoader type="Doctor" />}
      {!list.loading && (
        <PagedList
          list={list}
          refreshable={false}
          header={
            list.items.length > 0 ? <InsuranceStrip isCovered={cover?.is_covered} stripText={cover?.text} /> : null
          }
          renderItem={(doctor) => (
            <DoctorListingItem
              doctor={doctor}
              renderingOnListingPage
              shouldClick
              shouldRenderBookingButton
              isNearMeOn={isApplied("near_me")}
              sortingParam={isApplied("near_me") ? "distance" : ""}
              onlineNowFilterSelected={isApplied("online_now")}
              cardStyle={styles.card}
            />
          )}
          moreLoader={<Loader label="Loading more" size={24} color={colorScheme.AppBlue} style={styles.more} />}
          empty={
            <NoDoctorsNotice text="We are sorry, No doctors are currently available in your current selection.">
              <Pressable
                text="Go to Home"
                onPress={() => GoBack({ navigation })}
                style={styles.home}
                textStyle={styles.homeLabel}
              />
            </NoDoctorsNotice>
          }
          contentContainerStyle={styles.content}
        />
      )}
      {locationLoading && (
        <View accessible role="progressbar" aria-label="Finding your location" style={styles.veil}>
          <Pulse size={32} color={colorScheme.AppBlue} />
        </View>
      )}
    </Screen>
  );
}

/**
 * The veil hangs from the bottom edge and takes its height from the window: 780 / 1.3 = 600, so on
 * a window 780 high whatever lies further up stays uncovered.
 */
const styles = StyleSheet.create({
  content: { paddingTop: 8, paddingBottom: 50 },
  card: { marginTop: 8 },
  more: { marginTop: 16, marginBottom: 120 },
  home: { width: 150, borderWidth: 1, borderColor: colorScheme.AppBlue, backgroundColor: ClassicColors.white },
  homeLabel: { color: ClassicColors.dark_color },
  veil: {
    position: "absolute",
    right: 0,
    bottom: 0,
    left: 0,
    height: windowHeight / 1.3,
    justifyContent: "center",
    backgroundColor: listingColors.veil,
  },
});
