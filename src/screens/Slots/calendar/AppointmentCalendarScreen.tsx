/*
 * Shows the calendar in which the day and time of a visit are picked and the booking goes on. The
 * route's parameters become a `Visit`, from which the doctor's profile and the calendar are
 * loaded. `selectionOf` joins the three into one selection, which feeds the header, the labels,
 * the prices and the hand-over. A slot is booked either by pressing it or, once selected, with the
 * button in the bottom bar.
 */
import { useNavigation } from "@react-navigation/native";
import { ScrollView, StyleSheet, View } from "react-native";

import { Screen } from "@/components/layout/Screen";
import { Colors } from "@/components/tokens/Colors";
import { GoBack } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { requestCallPhonePermission } from "@/services/device/calls";
import { getDoctorPricing } from "@/services/doctors/fees";
import { useDoctorDetail } from "@/services/doctors/useDoctorDetail";
import { useAppSelector } from "@/state/hooks";

import { CalendarBottomBar } from "./CalendarBottomBar";
import { type CalendarDay, getSlotDetailsFromId } from "./calendarDays";
import { CalendarHeader } from "./CalendarHeader";
import { DateSection } from "./DateSection";
import { DoctorInfoCard } from "./DoctorInfoCard";
import { TimeSection } from "./TimeSection";
import { useCalendar } from "./useCalendar";
import { useHandOver } from "./useHandOver";
import { useVisit } from "./useVisit";
import { bookingLabelOf, categoryOf, isAbout, isOnlineVisit, selectionOf, type Visit } from "./visit";

const HEADER_COLOR = Colors.background.primary.default;

export function AppointmentCalendarScreen({ route }: ScreenProps<"AppointmentCalendar" | "Booking">) {
  const visit = useVisit(route.params);
  // The default matters for the key below: a missing value would join as empty text and differ
  // from `false`, remounting the calendar for the same visit.
  const { doctorId, hospitalId, isReschedule = false } = visit;
  // A new key remounts the calendar, so state held by its hooks does not carry over from one visit
  // to the next. Doctor 12 at hospital 3 on a reschedule gives "12,3,true".
  return <VisitCalendar key={[doctorId, hospitalId, isReschedule].join()} visit={visit} />;
}

function VisitCalendar({ visit }: { visit: Visit }) {
  const navigation = useNavigation();
  // Told the location, `useDoctorDetail` completes the store's booking, which may be another visit's by now.
  const ownsBooking = useAppSelector((state) => isAbout(state.booking.bookingInfo, visit));
  const profile = useDoctorDetail({ doctorId: visit.doctorId, hospitalId: ownsBooking ? visit.hospitalId : undefined });
  const calendar = useCalendar(visit);
  // Built again on every render, as the profile and the calendar load separately and either doctor
  // may still be undefined.
  const selection = selectionOf(visit, profile.doctor, calendar.doc);
  const handOver = useHandOver(visit, selection);

  function pressSlot(day: CalendarDay, slotId: string) {
    // If the id yields no slot, the press still selects it in the calendar but starts no booking.
    const slot = getSlotDetailsFromId(slotId, day);
    calendar.selectSlot(day.date, slotId);
    // The slot goes along as an argument, so the booking does not depend on
    // `calendar.selectedSlot` having caught up with the line before.
    if (slot) handOver.bookPressedSlot(slotId, slot);
  }

  function callClinic() {
    // Takes the first number listed. While the profile is missing, or when it has no numbers,
    // `phone` is undefined and the press does nothing.
    const phone = profile.doctor?.numbers_to_dial?.[0]?.phone;
    if (phone) void requestCallPhonePermission(phone);
  }

  // The card prefers the calendar's name and picture of the doctor and falls back on the
  // selection's. It shows as loading until both sources are done, whereas the bottom bar waits for
  // the calendar alone.
  return (
    <Screen
      statusBarColor={HEADER_COLOR}
      barStyle="light-content"
      contentStyle={styles.backdrop}
      header={
        <CalendarHeader
          title={categoryOf(selection)}
          onCallPress={callClinic}
          onBackPress={() => GoBack({ navigation })}
        />
      }
      footer={
        <CalendarBottomBar
          label={bookingLabelOf(selection)}
          slot={calendar.selectedSlot}
          loading={calendar.loading}
          onContinuePress={handOver.bookSelectedSlot}
        />
      }
    >
      <View style={styles.panel}>
        <ScrollView contentContainerStyle={styles.sections} showsVerticalScrollIndicator={false}>
          <DoctorInfoCard
            doctorName={calendar.doc?.doc_name ?? selection.doctor.doc_name ?? ""}
            doctorPic={calendar.doc?.doc_pic ?? selection.doctor.pic}
            hospitalName={isOnlineVisit(selection) ? "" : (selection.hospital.subs_name ?? "")}
            {...getDoctorPricing(selection)}
            loading={profile.loading || calendar.loading}
          />
          <DateSection calendar={calendar} />
          <TimeSection calendar={calendar} onTimeSlotPress={pressSlot} />
        </ScrollView>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: HEADER_COLOR },
  panel: {
    flex: 1,
    overflow: "hidden",
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: Colors.background.additional.white,
  },
  sections: { gap: 20, paddingTop: 16, paddingBottom: 24 },
});
