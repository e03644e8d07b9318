/*
 * Puts together the checkout page on which a booking, or the move of an existing appointment, is
 * confirmed. The booking data feeds the payment choice and the patient form, and these in turn
 * feed `useConfirmBooking`. Confirming checks that booking, slot and patient are all there before
 * passing them on, and otherwise loads the data again. With an `appointmentId` in the route, the
 * payment card and the wallet's share are left out.
 */
import { useState } from "react";
import { Keyboard, StyleSheet } from "react-native";

import { LoadFailure } from "@/components/feedback/LoadFailure";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Screen } from "@/components/layout/Screen";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { ScreenProps } from "@/navigation/routeParams";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { ScreenViewCategories } from "@/services/analytics/eventTypes";
import { PLEASE_WAIT } from "@/services/texts/labels";
import { TRY_AGAIN_LATER } from "@/services/texts/messages";
import { BookingDocHeaderCard } from "@/widgets/booking/BookingDocHeaderCard";
import { unpaidAt } from "@/widgets/booking/unpaidAppointments";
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
  // A changed key makes React discard the old `Checkout` with the state of its hooks. Equal params
  // give the same text even when they come as a new object, so an ordinary render doesn't lose
  // what was entered.
  return <Checkout key={JSON.stringify(props.route.params)} {...props} />;
}

function Checkout(props: Props) {
  const { bookingObj, appointmentId, patientId } = props.route.params;
  const { booking, patients, error, loading, reload, showTerms, addPatient } = useBookingData(props);
  const payment = usePaymentChoice({ opening: bookingObj, booking, isAsked: !appointmentId });
  // An unpaid appointment with the same doctor and hospital suggests its patient, but only for a
  // new booking. A `patientId` in the route goes before it.
  const unpaid = appointmentId ? undefined : unpaidAt({ doctorId: booking?.doc_id, hospitalId: booking?.hospital_id });
  const form = usePatientForm({
    patients,
    hospitalId: booking?.hospital_id,
    patientId: patientId ?? unpaid?.patientId,
  });
  // Held at this level because a tap on the payment card closes the list that the personal details
  // card shows.
  const [areTestTypesOpen, setAreTestTypesOpen] = useState(false);

  // The plan has covered the appointment for this patient, so moving it cannot change who it is for.
  const isPatientFixed = Boolean(appointmentId && patientId && booking && isCovered(booking, payment.insured));
  const { busy, confirm } = useConfirmBooking(props, { form, payment, isPatientFixed, showTerms });
  // True only once the booking has loaded and no appointment is being moved; it governs both the
  // payment card and the wallet notice.
  const asksPayment = booking !== undefined && !appointmentId;

  useOnMount(() => {
    AnalyticsService.logScreenView("Patient Detail Screen", ScreenViewCategories.PATIENT_DETAILS_SCREEN, {
      source_of_action: null,
    });
  });

  // Runs from the footer's button and also from the "Change" link of the payment card. The footer
  // is disabled during loading but that link is not, hence the check on the first line.
  function handleConfirm() {
    if (loading) return;
    Keyboard.dismiss();
    // A fixed patient is looked up by the route's id, so the form's selection can't replace the
    // person the appointment is for.
    const patient = isPatientFixed ? findPatient(patients, patientId) : form.selected;
    // If the booking, its slot or the patient is missing, nothing is confirmed: the user sees a
    // toast and the data is fetched again.
    if (booking && slotStartOf(booking) && patient) return confirm(booking, patient);
    HVBaseComponent.renderErrorToast(TRY_AGAIN_LATER);
    reload();
  }

  // Gives way to the page while a retry is loading, even if the earlier error is still set.
  if (error && !loading) return <LoadFailure error={error} onRetry={reload} />;
  return (
    <Screen
      scroll
      edges={["bottom"]}
      backgroundColor={ClassicColors.background_color}
      contentStyle={classic.page}
      overlay={HVBaseComponent.renderLoaderWithText(PLEASE_WAIT, busy)}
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
