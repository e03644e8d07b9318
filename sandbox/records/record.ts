import type { MedicalRecordCreatorType, MedicalRecordType } from "@/model/medicalRecordEntry";

import type { StoredFile } from "../files/storedFiles";

export interface RecordPage {
  id: number;
  order: number;
  file: StoredFile;
}

export interface MedicalRecord {
  id: number;
  accountId: number;
  patientId: number;
  patientName: string;
  /** Absent for a doctor known only by name. */
  doctorId?: number;
  doctorName: string;
  specialtyId: string;
  specialtyName: string;
  appointmentId?: number;
  type: MedicalRecordType;
  addedBy: MedicalRecordCreatorType;
  /** "YYYY-MM-DD" */
  date: string;
  /** The ids of the doctors who may see it. */
  sharedWith: number[];
  pages: RecordPage[];
}
