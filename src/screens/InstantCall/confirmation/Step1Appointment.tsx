/*
 * Asks who the consultation is for, with the chosen speciality summed up inside the patient step.
 * The patient choice is owned by the checkout, so it outlives this step and is still there when
 * the user comes back from payment.
 */
import { Divider } from "@/components/layout/Divider";
import type { InstantSpeciality } from "@/model/instantCall";
import { BookingSummary } from "@/widgets/checkout/BookingSummary";
import { PatientStep } from "@/widgets/checkout/patient/PatientStep";
import type { PatientChoiceState } from "@/widgets/checkout/patient/usePatientChoice";

type Props = { speciality: InstantSpeciality; patients: PatientChoiceState };

export function Step1Appointment({ speciality, patients }: Props) {
  return (
    <PatientStep patients={patients} question="Who is this consultation for?" showsAge={false}>
      <BookingSummary icon={speciality.specialization_icon} title={speciality.specialization_name} />
      <Divider />
    </PatientStep>
  );
}
