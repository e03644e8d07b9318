/*
 * Shows the paged list of record cards with its filters, search, sharing, adding and deletion. The
 * listing hook owns the entries, the criteria and the chosen creator; the adding and deletion
 * hooks receive parts of it, so their results flow back into the same list. The screen itself
 * remembers only whether the search is open and which entry is being shared. Cards report presses
 * upwards, and the screen answers with navigation, a modal or a deletion.
 */
import { useScrollToTop } from "@react-navigation/native";
import Search from "lucide-react-native/icons/search";
import { useLayoutEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { IconButton } from "@/components/buttons/IconButton";
import { BlockingLoader } from "@/components/feedback/BlockingLoader";
import { Screen } from "@/components/layout/Screen";
import { PagedList, type PagedListRef } from "@/components/lists/PagedList";
import { FilterPills } from "@/components/options/FilterPills";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { MedicalRecordEntry, RecordsOfType } from "@/model/medicalRecordEntry";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { ActionBar, ActionBarButton } from "@/widgets/records/ActionBar";
import { useOnMount } from "@foundation/hooks/useOnMount";
import { useOpeningCount } from "@foundation/screen/useOpeningCount";

import { logListingOpened, logRecordsSearched } from "../recordEvents";
import { type Criteria, hasCriteria } from "../search/criteria";
import { CriteriaBar } from "../search/CriteriaBar";
import { SearchRecordModalWithInsets } from "../search/SearchRecordModal";
import { ShareMedicalRecordModalWithInsets } from "../sharing/ShareMedialRecord";
import { NoRecords, NoRecordsFrom } from "./emptyStates";
import { keyOfEntry } from "./entries";
import { MedicalRecordsListItem } from "./MedicalRecordsListItem";
import { useAddRecord } from "./useAddRecord";
import { useRecordDeletion } from "./useRecordDeletion";
import { useRecordsListing } from "./useRecordsListing";

/**
 * `added_by` is the value handed to the listing's filter, and an empty string stands for no
 * restriction. The empty states below compare against the same values, so a change here must be
 * made there too.
 */
const PILLS = [
  { label: "All", added_by: "" },
  { label: "Added by Doctor", added_by: "DOCTOR" },
  { label: "Added by You", added_by: "USER" },
  { label: "Lab Reports", added_by: "LAB" },
];

export function MedicalRecordsListing(screen: ScreenProps<"MedicalRecordListing">) {
  const { navigation, route } = screen;
  // Used in the key of the filter pills, to mount them anew when the screen is opened again with a
  // filter.
  const openings = useOpeningCount(route.params);
  const listing = useRecordsListing(route.params);
  const { list, addedBy, criteria, setCriteria } = listing;
  // Gets the whole listing, as it needs the list, the count of loads and the way to start over.
  const adding = useAddRecord(screen, listing);
  // After a success the deleted records are dropped locally without a new load. The second
  // argument fetches the list again after a failure that wasn't caused by a lost connection.
  const deletion = useRecordDeletion(listing.drop, list.revalidate);
  const [isSearching, setIsSearching] = useState(false);
  // The entry whose sharing modal is open; undefined keeps the modal unmounted.
  const [shared, setShared] = useState<MedicalRecordEntry>();
  // Lets React Navigation scroll the cards to the top when the tab that is already active is
  // pressed again.
  const cards = useRef<PagedListRef>(null);
  useScrollToTop(cards);

  useOnMount(logListingOpened);

  const hasRecords = list.items.length > 0;
  // A search without results leaves no items, yet the button has to stay so that the criteria can
  // be changed. It goes only when there are neither records nor criteria.
  const isSearchable = hasRecords || hasCriteria(criteria);
  // A layout effect sets the header before the screen is painted, so the button doesn't appear a
  // moment late.
  useLayoutEffect(() => {
    const searchButton = () => (
      <IconButton
        icon={Search}
        size={20}
        label="Search records"
        onPress={() => setIsSearching(true)}
        style={styles.search}
      />
    );
    navigation.setOptions({ headerRight: isSearchable ? searchButton : undefined });
  }, [navigation, isSearchable]);

  function search(chosen: Criteria) {
    // Compared as text because the criteria are objects, which would differ by identity. Searching
    // again with the same values is therefore not logged, though the criteria are still set.
    if (JSON.stringify(chosen) !== JSON.stringify(criteria)) logRecordsSearched(chosen);
    setCriteria(chosen);
  }

  const edit = (item: MedicalRecordEntry, { type, ids }: RecordsOfType) =>
    NavigateTo(screen, "EditMedicalRecord", { item, medicalRecordType: type, medicalRecordIds: ids });

  // There are three outcomes: "changed" starts the listing over, "unchanged" leaves it alone, and
  // closing without a value reloads it, as the state of access isn't known then.
  function closeSharing(access?: "changed" | "unchanged") {
    setShared(undefined);
    if (access === "changed") listing.startOver();
    else if (!access) list.reload();
  }

  // The lab and doctor pills explain themselves even while criteria are set. The pill for the
  // user's own records offers to add one, and so does "All" without criteria. "All" with criteria
  // that match nothing returns null.
  function empty() {
    if (addedBy === "LAB" || addedBy === "DOCTOR") return <NoRecordsFrom creator={addedBy} />;
    return addedBy === "USER" || !hasCriteria(criteria) ? <NoRecords onAdd={adding.start} /> : null;
  }

  // The footer's add button needs at least one record; on an empty list `NoRecords` brings its
  // own. The blocking loader covers both the loading of the list and a running deletion.
  return (
    <Screen
      edges={[]}
      backgroundColor={ClassicColors.divider_color}
      header={
        <View style={styles.filters}>
          <CriteriaBar criteria={criteria} onChange={setCriteria} />
          <FilterPills
            // A link brings its pill back, also when another has been pressed since the last one.
            key={route.params.filter && openings}
            initialPills={PILLS}
            defaultSelected={route.params.filter}
            onFilterSelect={([pill]) => listing.filterBy(pill?.added_by ?? "")}
          />
        </View>
      }
      overlay={(list.loading || deletion.busy) && <BlockingLoader text="Please wait" />}
      footer={
        hasRecords && (
          <ActionBar>
            <ActionBarButton onPress={adding.start}>Add medical record</ActionBarButton>
          </ActionBar>
        )
      }
    >
      <PagedList
        ref={cards}
        list={list}
        skeleton={null}
        empty={empty()}
        renderItem={(entry) => (
          <MedicalRecordsListItem
            key={keyOfEntry(entry)}
            item={entry}
            upload={listing.upload}
            shareButtonPressed={setShared}
            editMedicalRecord={edit}
            deleteMedicalRecord={deletion.run}
          />
        )}
      />
      {adding.layers}
      {isSearching && (
        <SearchRecordModalWithInsets
          selectedParams={criteria}
          onSearch={search}
          closeModal={() => setIsSearching(false)}
        />
      )}
      {shared && <ShareMedicalRecordModalWithInsets medicalRecordListingItem={shared} closeModal={closeSharing} />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  filters: { marginBottom: 1, paddingVertical: 10, backgroundColor: ClassicColors.white },
  search: { marginRight: 15 },
});
