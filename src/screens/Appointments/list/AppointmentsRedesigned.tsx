/*
 * Shows the bookings as a paged list below two tabs and a row of filter chips. useSelection holds
 * the chosen tab and chip, and useBookings turns them into the list's state and the scroll
 * handlers that PagedList needs to get further pages. A press on a card opens the detail with the
 * booking's id and kind.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import { IC_NO_APPOINTMENTS } from "@/assets/imageAssets";
import { Screen } from "@/components/layout/Screen";
import { PagedList } from "@/components/lists/PagedList";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { Picture } from "@foundation/pictures/Picture";

import { DoctorAppointmentCardSkeleton } from "../shared/cardSkeletons";
import { AppointmentFilterChips } from "./AppointmentFilterChips";
import { AppointmentsHeader } from "./AppointmentsHeader";
import { AppointmentsTabs } from "./AppointmentsTabs";
import { DoctorAppointmentCard } from "./DoctorAppointmentCard";
import type { AppointmentListItem } from "./listItem";
import { TABS, type Tab } from "./selection";
import { useBookings } from "./useBookings";

type Props = ScreenProps<"AppointmentListings">;

/**
 * One colour for the status bar and the screen behind the sheet makes them read as a single band.
 */
const BAND = Colors.background.primary.secondary;

export function AppointmentsRedesigned(props: Props) {
  const { tab, setTab, chipId, setChipId } = useSelection(props);
  const { list, ...scrollEvents } = useBookings(tab, chipId);

  // The kind goes along because an id alone can belong to bookings of several kinds.
  const open = ({ AppoId, type }: AppointmentListItem) =>
    NavigateTo(props, "AppointmentDetailRedesigned", { appointmentId: AppoId, type });

  return (
    <Screen
      header={<AppointmentsHeader title="Bookings" />}
      backgroundColor={BAND}
      statusBarColor={BAND}
      barStyle="light-content"
      edges={["top"]}
      contentStyle={styles.sheet}
    >
      <AppointmentsTabs selected={tab} onChange={setTab} />
      <AppointmentFilterChips selected={chipId} onChange={setChipId} />
      <PagedList
        // Each selection starts at its top.
        key={`${tab.key} ${chipId}`}
        list={list}
        keyOf={({ key }) => key}
        renderItem={(item) => <DoctorAppointmentCard appointment={item} onPress={open} />}
        skeleton={<DoctorAppointmentCardSkeleton count={6} />}
        moreLoader={<DoctorAppointmentCardSkeleton />}
        empty={<NoBookings tab={tab} />}
        {...scrollEvents}
        contentContainerStyle={styles.list}
      />
    </Screen>
  );
}

/** Another screen may lead to the upcoming bookings of one kind by naming its chip in the route's params. That acts once. */
function useSelection({ navigation, route: { params } }: Props) {
  const { initialFilter } = params;
  // Tabs are compared by identity, so this has to be the entry of TABS itself and not a copy.
  const [upcoming] = TABS;
  const [tab, setTab] = useState<Tab>(upcoming);
  // A filter that is there at the first render is taken here, so the list does not start with
  // "all" and then change.
  const [chipId, setChipId] = useState(initialFilter || "all");
  // Setting state during render makes React render again before the children do. The condition
  // ends the loop: with "lab" named while Past and "all" are chosen, one pass sets "lab" and
  // Upcoming, and the next finds nothing to change.
  if (initialFilter && (initialFilter !== chipId || tab !== upcoming)) {
    setChipId(initialFilter);
    setTab(upcoming);
  }

  // While the param is set, the check above would undo each other chip or tab the user picks.
  // Clearing it frees the selection, and lets a later visit name the same chip again.
  useEffect(() => {
    if (initialFilter) navigation.setParams({ initialFilter: undefined });
  }, [navigation, initialFilter]);

  return { tab, setTab, chipId, setChipId };
}

/**
 * The chip plays no part in the wording: the first tab reads "No Upcoming Found" under any filter.
 */
function NoBookings({ tab }: { tab: Tab }) {
  return (
    <View style={styles.empty}>
      <Picture source={IC_NO_APPOINTMENTS} size={140} />
      <AppText variant="body1SemiBold">{`No ${tab.label} Found`}</AppText>
      <AppText color={Colors.content.gray.secondary} align="center">
        {`${tab.label} bookings will appear here when available`}
      </AppText>
    </View>
  );
}

/**
 * `overflow` in `sheet` clips the square corners of the tabs to the rounded ones of the sheet.
 */
const styles = StyleSheet.create({
  sheet: {
    overflow: "hidden",
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.background.additional.white,
  },
  list: { paddingHorizontal: 16, paddingBottom: 4 },
  empty: { flex: 1, alignItems: "center", justifyContent: "center", gap: 8, paddingBottom: 48 },
});
