/*
 * Puts the standard doctor listing together: a collapsing header, a search field, a row of filter
 * pills, the results and the filter drawer. useDoctorFilters holds the applied filters and
 * useDoctorSearch searches with them, so a change in the row and one in the drawer reach the
 * results by the same path. The reply flows back as the title, the count line and the helpline
 * number.
 */
import { useState } from "react";

import { isInsured } from "@/model/user";
import { NavigateTo, navigateToSpecificTab } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { performCitySpecificCall } from "@/services/device/callCenter";
import { requestCallPhonePermission } from "@/services/device/calls";
import { useSelectedLocation, useUser } from "@/state/hooks";
import { useOnMount } from "@foundation/hooks/useOnMount";

import { filterCategories } from "../drawer/filterCategories";
import { FilterDrawer } from "../drawer/FilterDrawer";
import { CollapsingFrame } from "./CollapsingFrame";
import { DoctorListingHeader } from "./DoctorListingHeader";
import { DoctorResults } from "./DoctorResults";
import { FilterPillRow } from "./FilterPillRow";
import { listingEvents } from "./listingEvents";
import { ListingSearchInput } from "./ListingSearchInput";
import { useCollapsingHeader } from "./useCollapsingHeader";
import { useDoctorFilters } from "./useDoctorFilters";
import { useDoctorSearch } from "./useDoctorSearch";

type Props = ScreenProps<"DoctorListing" | "DoctorListingTwo" | "DoctorListingThree">;

export function DoctorListing({ navigation, route: { params } }: Props) {
  const place = useSelectedLocation();
  const pills = useDoctorFilters(isInsured(useUser()), params.item?.name);
  const { list, latest } = useDoctorSearch(params, pills.filterParams);
  const collapse = useCollapsingHeader();
  const [isDrawerOpen, setDrawerOpen] = useState(false);
  // Read from `latest` and not from the list, because `latest` keeps the previous reply while a
  // new search runs.
  const helpline = latest?.reply.call_center_number;

  // Reports the view once, with the location of that moment; choosing another city later is not a
  // new view.
  useOnMount(() => listingEvents.opened(params.item, place));

  // Back leads to the Home tab, not to the previous screen. A missing or empty helpline number
  // makes the call button fall back to the call by city. The drawer gets its categories from the
  // same pills as the row; applying replaces the whole set, and resetting applies an empty one.
  return (
    <CollapsingFrame
      collapse={collapse}
      header={
        <DoctorListingHeader
          title={latest?.reply.listing_title}
          onBackPress={() => navigateToSpecificTab({ navigation }, "Home")}
          onCallPress={() => void (helpline ? requestCallPhonePermission(helpline) : performCitySpecificCall(place))}
        />
      }
    >
      <ListingSearchInput onPress={() => NavigateTo({ navigation }, "SearchScreen")} />
      <FilterPillRow
        filters={pills.filters}
        isLocating={pills.isLocating}
        onPillPress={pills.toggleFilter}
        onSettingsPress={() => setDrawerOpen(true)}
      />
      <DoctorResults list={list} countLine={latest?.reply.search_results_string} onScroll={collapse.onScroll} />
      <FilterDrawer
        isOpen={isDrawerOpen}
        categories={filterCategories(pills.filters)}
        distanceMatters={!pills.openedForVideo}
        onApply={pills.applyExactly}
        onReset={() => pills.applyExactly([])}
        onClose={() => setDrawerOpen(false)}
      />
    </CollapsingFrame>
  );
}
