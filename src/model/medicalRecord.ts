import type { ServerId } from "./flags";

/** The upload limits that the server sends at start-up. */
export type MedicalRecordsLimits = {
  imagesLimit?: number;
  documentsLimit?: number;
  compressionFactor?: number;
  /** In megabytes. */
  MaxSizeAllowed?: number;
};

export type UploadFrom = "camera" | "gallery" | "document";

/** What tells the records list which entry's pages are still on their way. */
export type MedicalRecordUploadSummary = {
  patientName?: string;
  doctorName?: string;
  /** "YYYY-MM-DD". */
  recordDate?: string;
  specialtyName?: string;
};

const RECORD_TYPE_LABELS = new Map([
  ["LAB_REPORT", "Lab report"],
  ["PRESCRIPTION", "Prescription"],
  ["BILL", "Invoice"],
  ["VACCINATION", "Vaccination"],
]);

export const renderTypeOfRecord = (type: string | null | undefined) => RECORD_TYPE_LABELS.get(type ?? "") ?? "Other";

/** What a booking hands to the records tab, so that a new record starts filled in. */
export type MedicalRecordPrefill = Partial<
  Record<"patientId" | "doctorId" | "primarySpecialtyId", ServerId> &
    Record<"patientName" | "doctorName" | "primarySpecialty", string>
>;
