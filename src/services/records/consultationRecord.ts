import type { NewRecord } from "@/api/medicalRecords";
import type { ServerId } from "@/model/flags";
import type { MedicalRecordType } from "@/model/medicalRecordEntry";
import type { VideoConsultationInfo } from "@/model/videoConsultation";

import { GENERAL_DATE_FORMAT } from "../constants";
import { dayjs } from "../dates/dayjs";

/** A video consultation, or a booking, which names the same things differently. */
export interface RecordConsultation extends VideoConsultationInfo {
  id?: ServerId;
  provider_id?: ServerId | null;
  provider_name?: string;
}

export const today = () => dayjs().format(GENERAL_DATE_FORMAT);

/** A record of today that is shared with the consultation's doctor. */
export const consultationRecord = (info: RecordConsultation, type: MedicalRecordType): NewRecord => ({
  patientId: info.patient_id ?? "",
  doctorId: info.doctor_id ?? info.provider_id ?? "",
  type,
  recordDate: today(),
  doctorName: info.doctor_name ?? info.provider_name ?? "",
  specialtyId: info.primary_specialty_id ?? "",
  specialtyName: info.primary_specialty_name ?? "",
  sharingStatus: true,
  appointmentId: info.appointment_id ?? info.id,
});
