/*
 * Shows one appointment as a column of cards and owns what they share: the loaded record, the
 * clock, payment and cancellation. useAppointmentDetail supplies the data, and the cards receive
 * it together with `now`, so their time limits are judged by the same moment. Paying and
 * cancelling are started in MainCard but run here, where their failure card, loader and navigation
 * live. Both the header's arrow and the back key go through leave().
 */
import { StyleSheet, View } from "react-native";

import { ARROW_LEFT } from "@/assets/imageAssets";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Screen } from "@/components/layout/Screen";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { leaveCall } from "@/navigation/leaveCall";
import { navigateToSpecificTab, resetToAppointmentsStack } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";
import { useBackKey } from "@foundation/screen/useBackKey";
import { useNow } from "@foundation/timing/useNow";

import { useCancelAppointment } from "../shared/appointmentChanges";
import { usePayNow } from "../shared/usePayNow";
import { logCancelled } from "./analytics";
import { FeedbackCard } from "./FeedbackCard";
import { MainCard } from "./MainCard";
import { MedicalRecordsCard } from "./MedicalRecordsCard";
import { RescheduleButton } from "./RescheduleButton";
import { useAppointmentDetail } from "./useAppointmentDetail";

type Props = ScreenProps<"AppointmentDetail">;

/**
 * A button that depends on the time can outlast its limit by up to these five seconds.
 */
const TICK_MS = 5000;

/** After a booking, the way back leads to the bookings and not into the checkout again. */
function leave(props: Props) {
  // A missing fromScreen becomes an empty string and matches neither special case. With no screen
  // to go back to, the way out is the Home tab.
  const { fromScreen = "" } = props.route.params;
  if (fromScreen === "InstantSuccess") leaveCall(props, "Appointments");
  else if (["AfterBookingSuccess", "BookingSuccess"].includes(fromScreen)) navigateToSpecificTab(props, "Appointments");
  else if (props.navigation.canGoBack()) props.navigation.goBack();
  else navigateToSpecificTab(props, "Home");
}

export function AppointmentDetail(props: Props) {
  const { appointmentId } = props.route.params;
  // `records` holds whatever else the hook returns and is spread into MedicalRecordsCard, so a
  // field added to the hook's result becomes a prop of that card.
  const { appointment, doctor, loading, ...records } = useAppointmentDetail(props);
  const now = useNow(TICK_MS);
  const { payNow, failure } = usePayNow();
  // Logging needs the loaded record, so it comes before the reset that takes the user away from
  // this screen.
  const cancellation = useCancelAppointment(() => {
    if (appointment) logCancelled(appointment, doctor);
    resetToAppointmentsStack(props);
  });

  // While a cancellation is running the handler does not leave, so its callback can still finish
  // the job from this screen.
  useBackKey(() => {
    if (!cancellation.busy) leave(props);
  });

  // The cards depend on the record and not on `loading`, so an appointment already loaded stays
  // visible beneath the loader during a reload.
  return (
    <Screen
      scroll
      header={<Header onBack={() => leave(props)} />}
      overlay={HVBaseComponent.renderLoaderWithText("Please wait...", loading || cancellation.busy)}
      backgroundColor={ClassicColors.background_color}
      contentStyle={styles.content}
    >
      {appointment && (
        <>
          {HVBaseComponent.renderErrorCard(failure, Boolean(failure))}
          <MainCard
            appointment={appointment}
            doctor={doctor}
            now={now}
            onPay={() => payNow(appointment, doctor?.primary_specialty_name ?? "")}
            onCancel={() => cancellation.run(appointment.appt_id, appointment.doc_id)}
          />
          <FeedbackCard appointment={appointment} />
          <MedicalRecordsCard appointmentId={appointmentId} appointment={appointment} doctor={doctor} {...records} />
          <RescheduleButton appointment={appointment} now={now} />
        </>
      )}
    </Screen>
  );
}

/**
 * The arrow is placed absolutely, so it takes no room in the layout and the title stays centred
 * across the full width.
 */
function Header({ onBack }: { onBack: () => void }) {
  return (
    <View style={styles.header}>
      <CustomFontTextView role="heading" variant="title">
        Appointment Details
      </CustomFontTextView>
      <Touchable label="Back" onPress={onBack} style={styles.back}>
        <Picture source={ARROW_LEFT} size={20} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  header: { height: 56, alignItems: "center", justifyContent: "center", backgroundColor: ClassicColors.white },
  back: { position: "absolute", left: 16 },
});
