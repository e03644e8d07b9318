/*
 * The checkout step that asks who the appointment is for. It puts a summary of the booking inside
 * the patient form, and for a surgeon adds a question about the purpose of the consultation, whose
 * answer is kept in the checkout. An instant call, recognised by its speciality, never gets that
 * question.
 */
import { Divider } from "@/components/layout/Divider";
import { isSameId, isSet } from "@/model/flags";
import type { InstantSpeciality } from "@/model/instantCall";
import { useAppSelector } from "@/state/hooks";
import type { BookingInfo } from "@/state/slices/booking";
import { PatientStep } from "@/widgets/checkout/patient/PatientStep";
import { QUESTION_CONFIG, QuestionnaireSection } from "@/widgets/checkout/patient/QuestionnaireSection";

import { SpecialityInfo } from "./summaries";
import type { ConsultationCheckout } from "./useConsultationCheckout";

type Props = { checkout: ConsultationCheckout; selectedSpeciality?: InstantSpeciality };

/** Only the doctor's profile says so, which may reach the store after a slot has been chosen. */
function useIsSurgeon({ doctor }: BookingInfo) {
  const latest = useAppSelector((state) => state.booking.bookingInfo.doctor);
  const isSameDoctor = isSameId(latest?.worker, doctor?.worker);
  // The booking's own flag wins, even when it says no. The store's flag fills in only for the same
  // doctor: if the booking is for worker 5 and the store has moved on to worker 6, it is ignored.
  return isSet(doctor?.active_surgeon ?? (isSameDoctor ? latest?.active_surgeon : undefined));
}

export function AppointmentDetailsStep({ checkout, selectedSpeciality }: Props) {
  const isSurgeon = useIsSurgeon(checkout.booking);

  return (
    <PatientStep patients={checkout.patients}>
      <SpecialityInfo booking={checkout.booking} selectedSpeciality={selectedSpeciality} />
      <Divider />
      {isSurgeon && !selectedSpeciality && (
        <QuestionnaireSection
          {...QUESTION_CONFIG.consultation_purpose}
          answer={checkout.purpose}
          onAnswer={checkout.setPurpose}
        />
      )}
    </PatientStep>
  );
}
