/*
 * Shows ongoing bookings as one titled band of cards in a fixed order, from instant calls to
 * surgery, and vanishes with its title when there are none. Most cards open the booking's details;
 * an instant call is rejoined instead, and a surgery leads to a tab.
 */
import { useNavigation } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";

import { Colors } from "@/components/tokens/Colors";
import type { BookingKind } from "@/model/bookingRecord";
import type { ServerId } from "@/model/flags";
import { NavigateTo, navigateToSpecificTab } from "@/navigation/NavigationHelpers";
import { useRejoinInstantCall } from "@/widgets/calls/useRejoinInstantCall";

import { SectionTitle } from "../sections/SectionTitle";
import { InstantCard, Lab, Pharmacy, Surgery, UpcomingAppointment } from "./cards";
import { labKey, type OngoingActivity } from "./ongoingActivity";

export function UpcomingServices({
  instantCalls,
  upcomingAppointment: appointments,
  upcomingLabAppointments: labs,
  upcomingPharmacy: order,
  upcomingSurgery: surgery,
}: OngoingActivity) {
  // The navigation helpers take an object that holds `navigation`, as a screen's props do, so one
  // is built here from the hook.
  const screen = { navigation: useNavigation() };
  // One flag serves all the instant cards: rejoining one entry shows the spinner on each of them.
  const { rejoin, rejoining } = useRejoinInstantCall();

  // Has to stay below the hooks, since React needs the same hooks to run on every render. The
  // lists are tested by length because an empty array is truthy.
  if ([instantCalls, appointments, labs].every(({ length }) => length === 0) && !order && !surgery) return null;

  const open = (appointmentId: ServerId, type: BookingKind) =>
    NavigateTo(screen, "AppointmentDetailRedesigned", { appointmentId, type });

  // A lab entry without a key of its own is keyed by position: the third in the list becomes
  // `unnumbered-2`.
  return (
    <View style={styles.band}>
      <SectionTitle>Ongoing Activity</SectionTitle>
      <View style={styles.cards}>
        {instantCalls.map((entry) => (
          <InstantCard key={entry.queue_id} entry={entry} loading={rejoining} onPress={() => rejoin(entry)} />
        ))}
        {appointments.map((entry) => (
          <UpcomingAppointment key={entry.appt_id} entry={entry} onPress={() => open(entry.appt_id, "APPOINTMENT")} />
        ))}
        {labs.map((entry, index) => (
          <Lab
            key={labKey(entry) ?? `unnumbered-${index}`}
            entry={entry}
            onPress={() =>
              open(entry.reference_id, entry.reference_type === "APPOINTMENT" ? "APPOINTMENT" : "LAB_ORDER")
            }
          />
        ))}
        {order && <Pharmacy entry={order} onPress={() => open(order.medicine_order_id, "MEDICINE_ORDER")} />}
        {/* The card names no booking, so it leads to the list that holds it. */}
        {surgery && <Surgery entry={surgery} onPress={() => navigateToSpecificTab(screen, "Appointments")} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { padding: 16, backgroundColor: Colors.background.additional.white },
  cards: { gap: 8 },
});
