/*
 * Draws the insured results as one paged list in which carousels and doctor cards are rows of
 * different types. The listing supplies rows, reply and selection; presses in the carousels go to
 * the filters or to booking. Scrolling is written to the shared value that moves the pills, and
 * leaving the screen resets it.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { type SharedValue, useAnimatedScrollHandler } from "react-native-reanimated";

import { PagedList } from "@/components/lists/PagedList";
import { BarSkeleton } from "@/components/skeletons/BarSkeleton";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import { InsuranceStrip } from "@/widgets/badges/InsuranceStrip";
import { DoctorListingItem } from "@/widgets/doctors/classicCard/DoctorListingItem";

import { OnlineNowCarousel } from "../carousels/OnlineNowCarousel";
import { PlatinumCarousel } from "../carousels/PlatinumCarousel";
import type { DoctorListingParams } from "../params";
import { filterParams } from "../search/filters";
import { pillOf } from "../search/pills";
import { ListFooter } from "./ListFooter";
import { PILL_ROW_HEIGHT } from "./PillRows";
import type { ListingRow } from "./rows";
import { isPlanApplied } from "./selection";
import { useCarouselBooking } from "./useCarouselBooking";
import type { InsuredFilters } from "./useInsuredFilters";
import type { InsuredListing } from "./useInsuredListing";
import { getStripTextForNotInsuredLocation } from "./wording";

type Props = {
  listing: InsuredListing;
  filters: InsuredFilters;
  /**
   * Comes from the route's params, not from listing.location, and is passed to the doctor cards
   * but not to the carousels.
   */
  cardLocation: DoctorListingParams["location"];
  scrollY: SharedValue<number>;
};

/**
 * Translates the kind of carousel into the filter that its "View all" applies: a video_carousal
 * leads to video_consultation.
 */
const VIEW_ALL_FILTERS = { online_now: "online_now", video_carousal: "video_consultation" } as const;

export function ResultList({ listing, filters, cardLocation, scrollY }: Props) {
  const { list, reply, selection, carouselType } = listing;
  const { nearMeParam, sorting, onlineNowFilterApplied } = filterParams(selection.applied);
  const { bookAt, startConsultation } = useCarouselBooking();
  // Runs as a worklet, so the pills follow the finger without a React render for every scroll
  // event.
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));

  // Whatever takes the list's place starts at the top, so the pills must return there.
  useEffect(() => () => scrollY.set(0), [scrollY]);

  // The type decides the shape of data: after the two carousel checks what remains is a single
  // doctor.
  function renderRow({ type, data }: ListingRow) {
    if (type === "platinum_carousel") {
      return (
        <PlatinumCarousel doctors={data} onBook={bookAt} onViewAll={() => filters.press(pillOf("platinum_doctor"))} />
      );
    }
    if (type === "online_now_carousel") {
      // The kind is read from the listing, as the row carries only its data. Without a kind the
      // press does nothing.
      const viewAll = () => carouselType && filters.toggle(VIEW_ALL_FILTERS[carouselType]);
      return (
        <OnlineNowCarousel data={data} onlineNowFilterPress={viewAll} onStarConsultationPress={startConsultation} />
      );
    }
    return (
      <DoctorListingItem
        doctor={data}
        renderingOnListingPage
        shouldClick
        shouldRenderBookingButton
        isNearMeOn={nearMeParam}
        sortingParam={sorting}
        onlineNowFilterSelected={onlineNowFilterApplied}
        location={cardLocation}
      />
    );
  }

  // Left out entirely while the plan is applied. Otherwise a skeleton stands in for the strip
  // during the load of a further page, and the result text below it stays.
  const heading = (
    <View>
      {list.loadingMore ? (
        <BarSkeleton />
      ) : (
        <InsuranceStrip isCovered={reply?.insurance_state?.is_covered} stripText={reply?.insurance_state?.text} />
      )}
      <CustomFontTextView style={styles.heading}>{reply?.search_results_string}</CustomFontTextView>
    </View>
  );

  // The heading over the uncovered doctors is drawn inside the first of their rows, so it takes no
  // index of its own. With notCoveredFrom at 3 it stands above the fourth row; when undefined it
  // matches no index and is absent.
  return (
    <PagedList
      list={list}
      typeOf={(row) => row.type}
      header={isPlanApplied(selection) ? null : heading}
      renderItem={(row, index) => (
        <>
          {index === listing.notCoveredFrom && (
            <CustomFontTextView role="heading" style={[styles.heading, styles.notCovered]}>
              {getStripTextForNotInsuredLocation(listing.item)}
            </CustomFontTextView>
          )}
          {renderRow(row)}
        </>
      )}
      footer={<ListFooter listing={listing} filters={filters} />}
      refreshOffset={PILL_ROW_HEIGHT}
      onScroll={onScroll}
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * The top padding is 60 for the pills, which float over the list, plus a gap of 10, so the first
 * row starts at 70.
 */
const styles = StyleSheet.create({
  content: { paddingTop: PILL_ROW_HEIGHT + 10, paddingBottom: 50 },
  heading: {
    ...commonStyles.semiBoldStyle,
    marginHorizontal: 16,
    marginVertical: 6,
    fontSize: 14,
    color: ClassicColors.dark_color,
  },
  notCovered: { marginTop: 20, marginBottom: 12 },
});
