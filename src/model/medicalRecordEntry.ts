import type { ServerId } from "./flags";

export type MedicalRecordType = "PRESCRIPTION" | "LAB_REPORT" | "VACCINATION" | "BILL" | "OTHER";
export type MedicalRecordCreatorType = "USER" | "DOCTOR" | "LAB";

/** One page (one file) of a record. */
export interface MedicalRecordAttachment {
  attachment_id: ServerId;
  /** The file's address. */
  attachment_name: string;
  /** "PDF" or "IMAGE". */
  file_type: string;
  /** The record that the page belongs to. */
  consultation_record_id?: ServerId;
  medical_record_id?: ServerId;
  thumbnail_name?: string;
  attachment_label?: MedicalRecordType;
  report_date?: string;
}

export interface MedicalRecordInfo {
  patient_id: ServerId;
  patient_name: string;
  doc_id?: ServerId;
  doctor_name?: string;
  primary_speciality_id?: ServerId;
  primary_speciality?: string;
  creator_type: MedicalRecordCreatorType;
  booking_type?: string | number;
}

/** One dated group of a patient's records. */
export interface MedicalRecordEntry {
  /** "YYYY-MM-DD" */
  date: string;
  info: MedicalRecordInfo;
  /** The pages by `MedicalRecordType`, shown in the order of the keys. */
  medical_records?: Record<string, MedicalRecordAttachment[] | undefined>;
}

export interface MedicalRecordsListing {
  consultation_records?: { date_records?: MedicalRecordEntry[]; page_limit?: number };
}
