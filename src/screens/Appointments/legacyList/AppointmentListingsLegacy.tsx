/*
 * Shows the older appointments tab, with pills that switch between the appointment list and the
 * lab order history. Rows come from `useLegacyAppointments`; `useRowActions` supplies the handlers
 * for presses and gets `revalidate` so it can have the rows checked again. Each row is drawn as a
 * lab card or a doctor's card depending on the record. The data hooks live in this component and
 * not in the list, so switching pills does not discard them.
 */
import { useScrollToTop } from "@react-navigation/native";
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { IC_NO_APPOINTMENTS } from "@/assets/imageAssets";
import { NoResultFoundComponent } from "@/components/feedback/NoResultFoundComponent";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Screen } from "@/components/layout/Screen";
import { PagedList, type PagedListRef } from "@/components/lists/PagedList";
import { FilterPills, type Pill } from "@/components/options/FilterPills";
import { ListingContentLoader } from "@/components/skeletons/ListingContentLoader";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { isLabVisit } from "@/model/appointment";
import type { ScreenProps } from "@/navigation/routeParams";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { logGA4AndWebEngageEvent } from "@/services/analytics/logGA4AndWebEngageEvent";
import { LabDiscountCard } from "@/widgets/labVoucher/LabDiscountCard";
import { OrderHistory } from "@/widgets/orders/history/OrderHistory";
import { useOnMount } from "@foundation/hooks/useOnMount";
import { useNow } from "@foundation/timing/useNow";

import { classic } from "../shared/classicStyles";
import { AppointmentListingItem } from "./AppointmentListingItem";
import { useLegacyAppointments, type LegacyRow } from "./useLegacyAppointments";
import { useRowActions } from "./useRowActions";

/**
 * `added_by` is the value kept as the selected view. "appointments" has to match the initial state
 * and the comparison in the render; any other value shows the lab orders.
 */
const PILLS = [
  { label: "Appointments", added_by: "appointments" },
  { label: "Lab Diagnostics", added_by: "lab_diagnostics" },
];

const SWITCH_DELAY_MS = 1000;
/**
 * Interval for the clock passed to the rows. Buttons tied to a time limit can appear or vanish up
 * to about 15 seconds late.
 */
const TICK_MS = 15_000;

/**
 * Runs once per mount, so coming back to a tab that is still mounted does not log another opening.
 */
function logOpening() {
  logGA4AndWebEngageEvent({
    screenName: "Landing",
    category: "My Appointments",
    data: { source_of_action: "Bottom Tabs" },
  });
  AnalyticsService.logScreenView("Listings", "Appointment Listing", {
    listing_type: "Appointment Listing",
    source_of_action: "Bottom Tab Pressed",
    city: null,
  });
}

export function AppointmentListingsLegacy(screen: ScreenProps<"AppointmentListingsLegacy">) {
  const [selectedPill, setSelectedPill] = useState("appointments");
  // `data` is undefined until the first load has finished. The empty default lets the list and the
  // `refreshable` check work without a special case.
  const { data: rows = [], loading, error, reload, refreshing, refresh, revalidate } = useLegacyAppointments(screen);
  const { actions, paymentFailure, requestingPrescription } = useRowActions(screen, revalidate);
  // Each tick renders the rows again with a new time, which lets Join and Reschedule change
  // without reloading the data.
  const now = useNow(TICK_MS);
  // Shared by the list and `useScrollToTop`, so pressing the active tab scrolls back up. It is
  // null while the lab orders are shown.
  const list = useRef<PagedListRef>(null);
  useScrollToTop(list);
  useOnMount(logOpening);

  // The view changes one second after the press. Presses in quick succession each wait their own
  // second and land in order, so the last one decides. An empty selection leaves the current view
  // as it is.
  async function switchView([pill]: Pill[]) {
    await new Promise((resolve) => setTimeout(resolve, SWITCH_DELAY_MS));
    if (pill) setSelectedPill(pill.added_by);
  }

  function renderRow(row: LegacyRow) {
    const { appointment } = row;
    if (!isLabVisit(appointment)) return <AppointmentListingItem row={row} now={now} actions={actions} />;
    // The lab card uses other field names than the record. These are spread in after the
    // appointment, so `start` on the item is the booking time and replaces the appointment's own
    // start, while the `appointment` prop still gets the untouched record.
    const { hospital_name: lab_name, picture: profile_image, booked_at: start } = appointment;
    return (
      <LabDiscountCard
        key={appointment.AppoId}
        item={{ ...appointment, lab_name, profile_image, start }}
        appointment={appointment}
        onClaimed={refresh}
        onCardPress={() => actions.open(appointment)}
        style={classic.card}
      />
    );
  }

  // The key joins booking type and number, so a lab visit and a doctor's visit with the same
  // number stay separate rows. `typeOf` tells the list which of the two layouts a row has. Pulling
  // to refresh is offered only when there are rows, and a payment failure appears above the list
  // without hiding it.
  return (
    <Screen
      edges={[]}
      backgroundColor={ClassicColors.background_color}
      overlay={HVBaseComponent.renderLoaderWithText("Please wait...", requestingPrescription)}
    >
      <FilterPills initialPills={PILLS} onFilterSelect={switchView} customPillStyle={styles.pill} />
      {selectedPill === "appointments" ? (
        <>
          {HVBaseComponent.renderErrorCard(paymentFailure, Boolean(paymentFailure))}
          <PagedList
            ref={list}
            list={{ items: rows, loading: loading || refreshing, error, reload, refreshing, refresh }}
            refreshable={rows.length > 0}
            keyOf={({ appointment }) => `${appointment.booking_type}-${appointment.AppoId}`}
            typeOf={({ appointment }) => (isLabVisit(appointment) ? "lab" : "doctor")}
            renderItem={(row) => <View style={styles.row}>{renderRow(row)}</View>}
            skeleton={<ListingContentLoader type="Appointments" />}
            empty={<NoResultFoundComponent img={IC_NO_APPOINTMENTS} text="You have no upcoming appointments" />}
            contentContainerStyle={styles.list}
          />
        </>
      ) : (
        <OrderHistory orderType="lab" />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  pill: { marginVertical: 10 },
  list: { paddingBottom: 20 },
  row: { paddingHorizontal: 15, paddingVertical: 12 },
});
