import { useState } from "react";
import { StyleSheet } from "react-native";

import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Screen } from "@/components/layout/Screen";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { ScreenProps } from "@/navigation/routeParams";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { ScreenViewCategories } from "@/services/analytics/eventTypes";
import { TRY_AGAIN_LATER } from "@/services/texts/messages";
import { BookingDocHeaderCard } from "@/widgets/booking/BookingDocHeaderCard";
import { findPatient } from "@/widgets/checkout/patient/patientChoice";
import { useOnMount } from "@foundation/hooks/useOnMount";

import { slotStartOf } from "../bookingFacts";
import { classic } from "../ClassicCard";
import { ConfirmFooter } from "./ConfirmFooter";
import { PaymentDetailsCard } from "./PaymentDetailsCard";
import { isCovered, walletShareOf } from "./paymentRules";
import { PersonalDetailsCard } from "./PersonalDetailsCard";
import { useBookingData } from "./useBookingData";
import { useConfirmBooking } from "./useConfirmBooking";
import { usePatientForm } from "./usePatientForm";
import { usePaymentChoice } from "./usePaymentChoice";

type Props = ScreenProps<"BookingDetail">;

/** The checkout of insured users. Coming back to it with another booking starts it afresh. */
export function PatientDetails(props: Props) {
  return <Checkout key={JSON.stringify(props.route.params)} {...props} />;
}

function Checkout(props: Props) {
  const { bookingObj, appointmentId, patientId } = props.route.params;
  const { booking, patients, loading, reload, addPatient } = useBookingData(props);
  const payment = usePaymentChoice(bookingObj, booking);
  const form = usePatientForm({ patients, hospitalId: booking?.hospital_id, patientId });
  const [areTestTypesOpen, setAreTestTypesOpen] = useState(false);

  // The plan has covered the appointment for this patient, so moving it cannot change who it is for.
  const isPatientFixed = Boolean(appointmentId && patientId && booking && isCovered(booking, payment.insured));
  const { busy, confirm } = useConfirmBooking(props, { form, payment, isPatientFixed });
  const asksPayment = booking !== undefined && !appointmentId;

  useOnMount(() => {
    AnalyticsService.logScreenView("Patient Detail Screen", ScreenViewCategories.PATIENT_DETAILS_SCREEN, {
      source_of_action: null,
    });
  });

  function handleConfirm() {
    if (loading) return;
    const patient = isPatientFixed ? findPatient(patients, patientId) : form.selected;
    if (booking && slotStartOf(booking) && patient) return confirm(booking, patient);
    HVBaseComponent.renderErrorToast(TRY_AGAIN_LATER);
    reload();
  }

  return (
    <Screen
      scroll
      edges={["bottom"]}
      backgroundColor={ClassicColors.background_color}
      contentStyle={classic.page}
      footer={
        <ConfirmFooter
          booking={bookingObj}
          walletShare={asksPayment ? walletShareOf({ ...payment, booking }) : 0}
          disabled={loading || busy}
          onConfirm={handleConfirm}
        />
      }
    >
      {booking && (
        <BookingDocHeaderCard bookingObject={booking} isInsuredUser={payment.insured} style={styles.doctor} />
      )}
      <PersonalDetailsCard
        form={form}
        isPatientFixed={isPatientFixed}
        asksPurpose={Boolean(booking?.show_surgery_related_info)}
        areTestTypesOpen={areTestTypesOpen}
        onTestTypesOpen={setAreTestTypesOpen}
        onPatientAdded={addPatient}
      />
      {asksPayment && (
        <PaymentDetailsCard
          booking={booking}
          payment={payment}
          onChange={handleConfirm}
          onTap={() => setAreTestTypesOpen(false)}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  doctor: { borderRadius: 8 },
});
