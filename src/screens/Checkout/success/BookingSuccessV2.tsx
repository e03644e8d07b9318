import CalendarCheck from "lucide-react-native/icons/calendar-check";
import FileText from "lucide-react-native/icons/file-text";
import { StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { useHeaderBack } from "@/components/hooks/useHeaderBack";
import { Screen } from "@/components/layout/Screen";
import { renderSmallBackButton } from "@/components/navigationHeader";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { commonStyles } from "@/components/tokens/commonStyles";
import type { BookedAppointment } from "@/model/booking";
import { isInsured } from "@/model/user";
import { ReplaceScreen } from "@/navigation/NavigationHelpers";
import { FbEvents } from "@/services/analytics/FbEvents";
import { useUser } from "@/state/hooks";

import { asAppointment, bookingTypeOf, getFeesOfAnAppointment } from "../bookingFacts";
import { NoBooking } from "../NoBooking";
import { prefillFrom } from "../recordsHandOver";
import { logBookedAppointment, logSuccessClick, markDocFav } from "./bookingSuccess";
import { DetailsBox } from "./DetailsBox";
import { renderPayNowDiscount } from "./renderPayNowDiscount";
import { SuccessPicture } from "./SuccessPicture";
import { finish, useBookingSuccess, type SuccessProps } from "./useBookingSuccess";

const SHARE_RECORDS = "Share Medical Records With Doctor";
const DETAILS = "Appointment Details";

/** The confirmation for insured users and for bookings made from the fitness module. */
export function BookingSuccessV2(props: SuccessProps) {
  const { appointment } = props.route.params;
  if (!appointment) return <NoBooking />;
  const booked = asAppointment(appointment);
  // An open confirmation can be handed another appointment, and then starts afresh.
  return <Success key={booked.AppoId} {...props} booked={booked} />;
}

function Success({ booked, ...screen }: SuccessProps & { booked: BookedAppointment }) {
  const { bookingObj = {}, isReschedule, source_from } = screen.route.params;
  const appointmentId = String(booked.AppoId);
  const user = useUser();

  const { appointmentInfo, loading, ...actions } = useBookingSuccess(screen, {
    id: appointmentId,
    sourceFrom: source_from,
    onLoaded(loaded) {
      FbEvents.purchase(getFeesOfAnAppointment(bookingObj), `appointment ${bookingTypeOf(bookingObj)}`);
      markDocFav(loaded.doc_id, user);
      logBookedAppointment(bookingObj, loaded, loaded.doc_name);
    },
  });
  useHeaderBack(screen.navigation, () => finish(screen.navigation), renderSmallBackButton);

  // The record handed in may be from before the payment, so its payment lines never stand in for the loaded ones.
  const shown = appointmentInfo ?? { ...booked, payment_details: undefined };

  function shareRecords() {
    if (shown.patient_id) actions.navigateToMedicalRecords(SHARE_RECORDS, prefillFrom(shown), appointmentId);
  }

  function openDetails() {
    logSuccessClick(DETAILS);
    if (isInsured(user)) ReplaceScreen(screen, "AppointmentDetailRedesigned", { appointmentId, type: "APPOINTMENT" });
    else ReplaceScreen(screen, "AppointmentDetail", { appointmentId, fromScreen: "BookingSuccess" });
  }

  return (
    <Screen scroll edges={["bottom"]} contentStyle={styles.page}>
      <SuccessPicture />
      <CustomFontTextView role="heading" variant="heading" style={styles.title}>
        {isReschedule ? "Your Appointment has been rescheduled" : "Booking Confirmed!"}
      </CustomFontTextView>
      <DetailsBox appointment={shown} loading={loading}>
        {renderPayNowDiscount(appointmentInfo, actions.payNow)}
      </DetailsBox>
      {/* These lie where "Confirm Booking" was: the rest of a double tap must not skip the confirmation. */}
      <View style={styles.actions}>
        <Button look="navy" size="large" commits icon={FileText} onPress={shareRecords}>
          {SHARE_RECORDS}
        </Button>
        <Button look="navyOutlined" size="large" commits icon={CalendarCheck} onPress={openDetails}>
          {DETAILS}
        </Button>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20, padding: 16 },
  title: { ...commonStyles.BoldStyle, flexShrink: 0, fontSize: 22, textAlign: "center" },
  actions: { flexGrow: 1, justifyContent: "flex-end", gap: 12 },
});
