import { BookingSummary } from "@/components/checkout/BookingSummary";
import { PatientStep } from "@/components/checkout/patient/PatientStep";
import { Question } from "@/components/checkout/patient/Question";
import { Divider } from "@/components/layout/Divider";
import { isSet } from "@/model/flags";
import type { InstantSpeciality } from "@/model/instantCall";
import { useAppSelector } from "@/state/hooks";

import { ConsultationSummary } from "./ConsultationSummary";
import type { ConsultationCheckout } from "./useConsultationCheckout";

type Props = { checkout: ConsultationCheckout; selectedSpeciality?: InstantSpeciality };

const PURPOSES = [
  { label: "Normal", value: "normal" },
  { label: "Surgery", value: "surgery" },
] as const;

export function AppointmentDetailsStep({ checkout, selectedSpeciality }: Props) {
  const isSurgeon = useAppSelector((state) => isSet(state.booking.bookingInfo.doctor?.active_surgeon));

  return (
    <PatientStep patients={checkout.patients}>
      {selectedSpeciality ? (
        <BookingSummary icon={selectedSpeciality.specialization_icon} title={selectedSpeciality.specialization_name} />
      ) : (
        <ConsultationSummary />
      )}
      <Divider />
      {isSurgeon && !selectedSpeciality && (
        <Question
          question="Purpose of Consultation"
          options={PURPOSES}
          answer={checkout.purpose}
          onAnswer={checkout.setPurpose}
        />
      )}
    </PatientStep>
  );
}
