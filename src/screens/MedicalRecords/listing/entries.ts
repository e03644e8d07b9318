import { type MedicalRecordUploadSummary, renderTypeOfRecord } from "@/model/medicalRecord";
import {
  type MedicalRecordAttachment,
  type MedicalRecordEntry,
  pagesOf,
  recordIdOf,
  recordIdsOf,
  recordsByType,
} from "@/model/medicalRecordEntry";

/** 0 for records without a date. */
const yearOf = ({ date }: MedicalRecordEntry) => Number.parseInt(date ?? "", 10) || 0;

/** Within a year the server's order stays. */
export const newestYearFirst = (entries: MedicalRecordEntry[]) =>
  [...entries].sort((one, other) => yearOf(other) - yearOf(one));

/**
 * Entries have no id, and two may share their day and doctor. An entry's oldest record tells it apart, as that stays while
 * others come and go.
 */
export const keyOfEntry = (entry: MedicalRecordEntry) =>
  JSON.stringify([entry.date, entry.info, Math.min(...recordIdsOf(pagesOf(entry)).map(Number))]);

/** An entry goes with the last of its records. */
export function withoutRecords(entries: MedicalRecordEntry[], deletedIds: readonly string[]) {
  const stays = (page: MedicalRecordAttachment) => !deletedIds.includes(recordIdOf(page));
  return entries.flatMap((entry) => {
    const pages = pagesOf(entry);
    if (pages.every(stays)) return [entry];
    const rest = recordsByType(entry.medical_records).map(({ type, records }) => [
      type,
      records.flatMap((record) => record.pages.filter(stays)),
    ]);
    return pages.some(stays) ? [{ ...entry, medical_records: Object.fromEntries(rest) }] : [];
  });
}

export const countsOf = (entry: MedicalRecordEntry) =>
  recordsByType(entry.medical_records)
    .map(({ type, records: { length } }) => `${length} ${renderTypeOfRecord(type)}${length > 1 ? "s" : ""}`)
    .join(", ");

/** The server may word the doctor or the specialty differently, so one of the two is enough to tell of the upload. */
export function matchUpload({ date, info }: MedicalRecordEntry, upload: MedicalRecordUploadSummary | undefined) {
  if (!upload) return { isLikely: false, isSure: false };
  const isSameDay = upload.patientName === info.patient_name && upload.recordDate === date;
  const alike = [
    upload.doctorName === (info.doctor_name ?? ""),
    upload.specialtyName === (info.primary_speciality ?? ""),
  ];
  return { isLikely: isSameDay && alike.some(Boolean), isSure: isSameDay && alike.every(Boolean) };
}

/**
 * Leaves out records without pages, which can be neither opened nor deleted: the reply to their creation was lost, or all their
 * pages were. The one that is being uploaded stays, as its pages are on their way.
 */
export const withPages = (entries: MedicalRecordEntry[], upload: MedicalRecordUploadSummary | undefined) =>
  entries.filter((entry) => pagesOf(entry).length > 0 || matchUpload(entry, upload).isLikely);
