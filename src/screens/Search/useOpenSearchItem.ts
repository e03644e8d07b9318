/*
 * Opens the screen that fits a pressed search item: the doctor's page, the hospital's page or, for
 * other types, the doctor listing with the given filters. Both returned functions go through `tap`
 * and differ in whether the item is saved to the recent searches.
 */
import { useNavigation } from "@react-navigation/native";
import { useRef } from "react";
import { Keyboard } from "react-native";

import type { SearchItem } from "@/model/search";
import { ReplaceScreen, replaceScreenToDoctorListing } from "@/navigation/NavigationHelpers";
import { HOSPITAL } from "@/services/constants";
import { saveToRecentSearches } from "@/services/doctors/recentSearches";
import { useSelectedLocation } from "@/state/hooks";

/** Whatever opens takes the search screen's place, so that going back skips it. */
export function useOpenSearchItem(listingFilters: { videoConsultationFilter: boolean; otherFilter: string }) {
  const screen = { navigation: useNavigation() };
  const location = useSelectedLocation();
  // A ref changes at once, without waiting for a render, so the second press of a double tap
  // already sees it. It is not reset, so each mounted use of the hook opens one item at most.
  const hasOpened = useRef(false);

  function handleItemClick(item: SearchItem) {
    Keyboard.dismiss();
    if (item.type === "doctor") ReplaceScreen(screen, "DoctorDetail", { item, doctor: item });
    else if (item.type === HOSPITAL) {
      ReplaceScreen(screen, "HospitalDetail", { title: "Hospital profile", item, source: "SearchScreen" });
    } else replaceScreenToDoctorListing(screen, { item, location, query: "", ...listingFilters });
  }

  function tap(item: SearchItem, remember: boolean) {
    if (hasOpened.current) return;
    hasOpened.current = true;
    if (remember) saveToRecentSearches(item);
    handleItemClick(item);
  }

  return { openNew: (item: SearchItem) => tap(item, true), openRecent: (item: SearchItem) => tap(item, false) };
}
