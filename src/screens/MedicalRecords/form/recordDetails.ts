/*
 * Builds the values that a record form holds, from a stored entry or from a prefill, and derives
 * changed copies when a patient or a doctor is chosen. The functions change nothing in place: an
 * update spreads the old details into a new object. Missing names and ids become empty strings, so
 * the form's text values are never undefined.
 */
import type { RecordFacts } from "@/api/medicalRecords";
import type { MedicalRecordPrefill } from "@/model/medicalRecord";
import type { MedicalRecordEntry, RecordDoctor } from "@/model/medicalRecordEntry";
import type { PatientRecord } from "@/model/patient";
import { relationOf } from "@/services/people/relationships";
import { today } from "@/services/records/consultationRecord";

import { titledName } from "../pickers/pickerRows";

export interface RecordDetails extends RecordFacts {
  patientName: string;
  /** Shown in brackets after the patient's name. */
  relation?: string;
  /** Set while the specialty is that of the chosen doctor. */
  isSpecialtyLocked?: boolean;
}

/**
 * The type is passed in because one entry can hold records of several types. Relation and the
 * specialty lock stay unset here.
 */
export const detailsOfEntry = ({ date, info }: MedicalRecordEntry, type: string): RecordDetails => ({
  type,
  recordDate: date ?? "",
  patientId: info.patient_id ?? "",
  patientName: info.patient_name ?? "",
  doctorId: info.doc_id ?? "",
  doctorName: info.doctor_name ?? "",
  specialtyId: info.primary_speciality_id ?? "",
  specialtyName: info.primary_speciality ?? "",
});

export const newDetails = (prefill: MedicalRecordPrefill = {}): RecordDetails => ({
  type: "PRESCRIPTION",
  recordDate: today(),
  patientId: prefill.patientId ?? "",
  patientName: prefill.patientName ?? "",
  doctorId: prefill.doctorId ?? "",
  doctorName: prefill.doctorName ?? "",
  specialtyId: prefill.primarySpecialtyId ?? "",
  specialtyName: prefill.primarySpecialty ?? "",
});

export const withPatient = (details: RecordDetails, patient: PatientRecord): RecordDetails => ({
  ...details,
  patientId: patient.patient_id,
  patientName: patient.profile_name ?? "",
  relation: relationOf(patient, "You"),
});

/** A doctor brings a specialty's name but not its id, so the id of another specialty must go. */
export function withDoctor(details: RecordDetails, doctor: RecordDoctor): RecordDetails {
  // With `||`, an empty specialty counts as none and the current one stays. Say the details hold
  // "Cardiology" with id "4": a doctor of "Dermatology" gives that name, an empty id and a locked
  // specialty, while a doctor without a specialty keeps "Cardiology" and "4", unlocked.
  const specialtyName = doctor.primary_specialization || details.specialtyName;
  return {
    ...details,
    doctorId: doctor.id,
    doctorName: titledName(doctor),
    specialtyName,
    specialtyId: specialtyName === details.specialtyName ? details.specialtyId : "",
    isSpecialtyLocked: Boolean(doctor.primary_specialization),
  };
}
