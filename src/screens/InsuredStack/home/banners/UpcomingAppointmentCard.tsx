/*
 * Shows the next appointment with a live countdown and the action that suits the moment. The
 * current time and whether a call has rung go into appointmentStage, and its result drives the
 * heading, the message, the marker in the corner and the button. A press on the card opens the
 * appointment, while the button either joins the video consultation or leads to the medical
 * records.
 */
import { useNavigation } from "@react-navigation/native";
import { View } from "react-native";

import { Pulse } from "@/components/animations/Pulse";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { colorScheme } from "@/components/tokens/colorScheme";
import { homeStyle } from "@/components/tokens/homeStyle";
import type { UpcomingAppointmentItem } from "@/model/homeCards";
import { NavigateTo, replaceToSpecificTab } from "@/navigation/NavigationHelpers";
import { joinVideoConsultation } from "@/navigation/NavigationService";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { useHasRung } from "@/widgets/calls/useHasRung";
import { DoctorPicture } from "@/widgets/doctors/DoctorPicture";
import { PressableCard } from "@foundation/press/PressableCard";
import { useNow } from "@foundation/timing/useNow";

import { cardText } from "../cardText";
import { appointmentStage, countdownText } from "./appointmentStage";
import { BannerButton } from "./BannerButton";
import { bannerStyles } from "./bannerStyles";

export function UpcomingAppointmentCard({ appointment }: { appointment: UpcomingAppointmentItem }) {
  const screen = { navigation: useNavigation() };
  // The time is in milliseconds, as appointmentStage divides the difference by 1000. The stage is
  // derived afresh on each render and kept in no state, so the card moves from countdown to
  // started without an event of its own.
  const now = useNow(1000);
  // A call that has rung can open the consultation before the set time: a ten o'clock video visit
  // can be joined at 09:30 once it has rung.
  const hasRung = useHasRung(appointment.appt_id);
  // hasStarted and canJoin can differ. A visit in person that is due shows the pulse, yet still
  // offers the medical records because there is no video to join.
  const { heading, message, hasStarted, canJoin, secondsToStart } = appointmentStage(appointment, now, hasRung);

  // The action is logged before the tab changes, with this screen named as its source.
  function addMedicalRecords() {
    AnalyticsService.logUserAction("click", "button", {
      entity_name: "Add Medical Records",
      screen_name: "InsuredHomeScreen",
      source_of_action: "InsuredHomeScreen",
    });
    replaceToSpecificTab(screen, "MedicalRecords");
  }

  return (
    <PressableCard
      label={`Appointment with ${appointment.doc_name ?? "your doctor"}`}
      onPress={() =>
        NavigateTo(screen, "AppointmentDetailRedesigned", { appointmentId: appointment.appt_id, type: "APPOINTMENT" })
      }
      style={bannerStyles.card}
    >
      <View style={bannerStyles.row}>
        <CustomFontTextView variant="label" style={cardText.fill}>
          {heading}
        </CustomFontTextView>
        {hasStarted ? <Pulse size={8} color={colorScheme.AppGreen} /> : <CountDown until={secondsToStart} />}
      </View>
      <View style={bannerStyles.row}>
        <DoctorPicture uri={appointment.doc_pic} size={48} />
        <View style={bannerStyles.texts}>
          <CustomFontTextView numberOfLines={1} variant="strong">
            {appointment.doc_name}
          </CustomFontTextView>
          <CustomFontTextView numberOfLines={1} variant="caption">
            {appointment.specializations}
          </CustomFontTextView>
        </View>
      </View>
      <View style={[bannerStyles.panel, bannerStyles.centred]}>
        <CustomFontTextView variant="caption">{message}</CustomFontTextView>
        {canJoin ? (
          <BannerButton title="Join Video Consultation" startsCall onPress={() => joinVideoConsultation(appointment)} />
        ) : (
          <BannerButton title="Add Medical Records" onPress={addMedicalRecords} />
        )}
      </View>
    </PressableCard>
  );
}

/**
 * Mounted while the visit has not started, so the seconds are above 0, or NaN for an unreadable
 * date, which gives an empty text. For 5400 seconds the minutes come to 91 and the text reads "1h
 * Remaining".
 */
const CountDown = ({ until }: { until: number }) => (
  <CustomFontTextView style={homeStyle.blueSemibold}>{countdownText(until)}</CustomFontTextView>
);
