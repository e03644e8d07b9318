import type { AppointmentDetailRecord } from "@/model/appointment";
import type { ServerId } from "@/model/flags";
import type { MedicalRecordPrefill } from "@/model/medicalRecord";
import { NavigateTo, type ScreenContext } from "@/navigation/NavigationHelpers";
import { removePrefilledData } from "@/state/slices/medicalRecord";
import { store } from "@/state/store";

export const prefillFrom = (appointment: Partial<AppointmentDetailRecord>): MedicalRecordPrefill => ({
  patientId: appointment.patient_id,
  patientName: appointment.patient_name,
  doctorId: appointment.doc_id,
  doctorName: appointment.doc_name,
  primarySpecialty: appointment.doc_specialization,
  primarySpecialtyId: appointment.primary_specialty_id,
});

/** Opens the records tab, which offers to add a record for the appointment. */
export function handOverToRecords(
  screen: ScreenContext,
  medicalRecordObject: MedicalRecordPrefill,
  appointmentId: ServerId | undefined,
) {
  store.dispatch(removePrefilledData(false));
  NavigateTo(screen, "BottomTabs", {
    screen: "MedicalRecords",
    params: { screen: "MedicalRecordListing", params: { medicalRecordObject, appointmentId } },
  });
}
