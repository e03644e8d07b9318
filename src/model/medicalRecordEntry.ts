import type { ServerId } from "./flags";

export type MedicalRecordType = "PRESCRIPTION" | "LAB_REPORT" | "VACCINATION" | "BILL" | "OTHER";
export type MedicalRecordCreatorType = "USER" | "DOCTOR" | "STAFF" | "LAB" | "DOCTOR_USER";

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
  patient_id?: ServerId;
  patient_name?: string;
  doc_id?: ServerId;
  doctor_name?: string;
  primary_speciality_id?: ServerId;
  primary_speciality?: string;
  creator_type?: MedicalRecordCreatorType;
  booking_type?: string | number;
}

/** A doctor who can be named in a record, or be given access to it. One known only by name has no id, or "0". */
export interface RecordDoctor {
  id: ServerId;
  name?: string;
  title?: string;
  image?: string;
  primary_specialization?: string;
  city?: string;
}

export interface RecordSpecialty {
  id: ServerId;
  name: string;
}

/** One dated group of a patient's records. */
export interface MedicalRecordEntry {
  /** "YYYY-MM-DD" */
  date?: string;
  info: MedicalRecordInfo;
  /** The pages by `MedicalRecordType`, shown in the order of the keys. */
  medical_records?: Record<string, MedicalRecordAttachment[] | undefined>;
  shared_with?: RecordDoctor[];
}

export interface MedicalRecordsListing {
  consultation_records?: { date_records?: Partial<MedicalRecordEntry>[]; page_limit?: number };
}

type Pages = MedicalRecordAttachment[];

/** The types that have pages, each with its records in ascending order of id. */
export const recordsByType = (pagesByType: MedicalRecordEntry["medical_records"]) =>
  Object.entries(pagesByType ?? {}).flatMap(([type, pages]) => {
    if (!Array.isArray(pages) || pages.length === 0) return [];
    const ids = recordIdsOf(pages).sort((one, other) => Number(one) - Number(other));
    const records = ids.map((id) => ({ id, pages: pages.filter((page) => recordIdOf(page) === id) }));
    return [{ type, ids: ids.join(","), records }];
  });

export type RecordsOfType = ReturnType<typeof recordsByType>[number];

export const pagesOf = (entry: MedicalRecordEntry | undefined): Pages =>
  Object.values(entry?.medical_records ?? {}).flatMap((pages) => (Array.isArray(pages) ? pages : []));

export const recordIdOf = (page: MedicalRecordAttachment) => String(page.consultation_record_id ?? "");

/** Each id once, in the order met. */
export const recordIdsOf = (pages: Pages) => [...new Set(pages.map(recordIdOf))];

export const entriesOf = (listing: MedicalRecordsListing | undefined) => {
  const entries = listing?.consultation_records?.date_records;
  // Records of which nothing else is known are still the patient's.
  return Array.isArray(entries) ? entries.map((entry) => ({ ...entry, info: entry.info ?? {} })) : [];
};
