/*
 * Shows the paged doctors as cards, with a count line above them and skeletons while they load.
 * Presses on a card go to useDoctorActions, which opens the profile or starts a booking. The same
 * hook supplies the props of the single LocationSheet drawn beside the list, so the cards need no
 * sheet of their own.
 */
import { useEffect, useRef } from "react";
import { StyleSheet } from "react-native";

import { NO_DOCTORS } from "@/assets/illustrations";
import { PagedList, type PagedListRef } from "@/components/lists/PagedList";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { DoctorRecord } from "@/model/doctor";
import { LocationSheet } from "@/widgets/doctors/LocationSheet";
import type { PagedListState } from "@foundation/loading/usePagedList";

import { DoctorCardItem } from "../card/DoctorCardItem";
import { DoctorCardMiniSkeleton, DoctorCardSkeleton, DoctorCountSkeleton } from "../card/skeletons";
import { PANEL_SHIFT } from "./CollapsingFrame";
import { ListingEmptyState } from "./ListingEmptyState";
import type { Collapse } from "./useCollapsingHeader";
import { useDoctorActions } from "./useDoctorActions";

type Props = { list: PagedListState<DoctorRecord>; countLine: string | undefined; onScroll: Collapse["onScroll"] };

export function DoctorResults({ list, countLine, onScroll }: Props) {
  const { openProfile, book, bookAt, locationSheet } = useDoctorActions();
  const listRef = useRef<PagedListRef>(null);

  // The start of a load jumps to the top without animation, because the rows in view are about to
  // be replaced. The end of a load leaves the position alone.
  useEffect(() => {
    if (list.loading) listRef.current?.scrollToOffset({ offset: 0, animated: false });
  }, [list.loading]);

  // An empty list gets no count line, as the empty state already says that nothing was found. An
  // empty `countLine` falls back to Search Results just like a missing one.
  const count =
    list.items.length === 0 ? null : (
      <AppText variant="body3Medium" color={Colors.content.gray.secondary} style={styles.count}>
        {countLine || "Search Results"}
      </AppText>
    );

  return (
    <>
      <PagedList
        ref={listRef}
        list={list}
        header={list.loading ? <DoctorCountSkeleton /> : count}
        skeleton={<DoctorCardSkeleton />}
        moreLoader={<DoctorCardMiniSkeleton />}
        empty={
          <ListingEmptyState
            title="No Doctors found!"
            description={"We couldn't find a doctor with those details.\nTry a different search or filter."}
            imageSource={NO_DOCTORS}
            containerStyle={styles.empty}
          />
        }
        renderItem={(doctor) => (
          <DoctorCardItem
            doctor={doctor}
            onDoctorCardPress={() => openProfile(doctor)}
            onBookingPress={() => book(doctor)}
            onHospitalPress={(hospital) => bookAt(doctor, hospital)}
          />
        )}
        onScroll={onScroll}
        onEndReachedThreshold={0.3}
        contentContainerStyle={styles.content}
      />
      <LocationSheet {...locationSheet} />
    </>
  );
}

/**
 * Until the panel has slid up, it reaches PANEL_SHIFT below the screen. The same amount of padding
 * keeps the end of the last card from staying out of sight.
 */
const styles = StyleSheet.create({
  content: { paddingTop: 4, paddingBottom: PANEL_SHIFT },
  count: { marginHorizontal: 16, marginBottom: 12 },
  empty: { marginTop: "30%" },
});
