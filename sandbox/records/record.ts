import type { MedicalRecordCreatorType, MedicalRecordType } from "@/model/medicalRecordEntry";

import type { Paper } from "../papers/paper";
import type { PaperFormat } from "../papers/respond";

export interface RecordPage {
  id: number;
  /** Names its file, which is fetched without a token. */
  key: string;
  format: PaperFormat;
  paper: Paper;
}

export interface MedicalRecord {
  id: number;
  accountId: number;
  patientId: number;
  patientName: string;
  doctorId: number;
  appointmentId: number;
  type: MedicalRecordType;
  addedBy: MedicalRecordCreatorType;
  /** "YYYY-MM-DD" */
  date: string;
  pages: RecordPage[];
}
