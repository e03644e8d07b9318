import { Divider } from "@/components/layout/Divider";
import { isSet } from "@/model/flags";
import type { InstantSpeciality } from "@/model/instantCall";
import { PatientStep } from "@/widgets/checkout/patient/PatientStep";
import { QUESTION_CONFIG, QuestionnaireSection } from "@/widgets/checkout/patient/QuestionnaireSection";

import { SpecialityInfo } from "./summaries";
import type { ConsultationCheckout } from "./useConsultationCheckout";

type Props = { checkout: ConsultationCheckout; selectedSpeciality?: InstantSpeciality };

export function AppointmentDetailsStep({ checkout, selectedSpeciality }: Props) {
  const isSurgeon = isSet(checkout.booking.doctor?.active_surgeon);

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
