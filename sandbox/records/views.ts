/*
 * Turns stored medical records into two reply shapes: an appointment's pages grouped by type, and
 * a list of entries that each gather related records. Both paths read a record's pages through
 * inOrder, so pages follow their `order` field and not the order they were stored in. For the
 * list, entriesOf sorts and groups the records, then calls attachment for the pages, infoOf for
 * the heading and doctorView for the doctors a group is shared with. The sorts and reversals work
 * on copies, so the world's own arrays keep their order.
 */
import type { BookingAttachment } from "@/model/bookingRecord";
import type {
  MedicalRecordAttachment,
  MedicalRecordEntry,
  MedicalRecordInfo,
  RecordDoctor,
} from "@/model/medicalRecordEntry";

import { APPOINTMENTS } from "../appointments/seed";
import { Call } from "../core/call";
import { findDoctor, homeOf, portraitUrl, specialtyOf } from "../directory/doctors";
import { fileUrl } from "../files/storedFiles";
import { MIME_TYPES } from "../papers/respond";
import type { MedicalRecord, RecordPage } from "./record";

const isPdf = ({ file }: RecordPage) => file.type === MIME_TYPES.pdf;
const inOrder = ({ pages }: MedicalRecord) => pages.toSorted((one, other) => one.order - other.order);

/** An appointment's pages by record type, for the bookings service. */
export function attachmentsOf({ world, origin }: Call, appointmentId: number) {
  const groups: Record<string, BookingAttachment[]> = {};
  for (const record of world.medicalRecords.filter((candidate) => candidate.appointmentId === appointmentId)) {
    (groups[record.type] ??= []).push(
      ...inOrder(record).map(({ file }) => ({
        url: fileUrl(origin, file),
        uploaded_by: record.addedBy,
        mime_type: file.type,
      })),
    );
  }
  return groups;
}

/**
 * A PDF gets an empty thumbnail name, while any other file serves as its own thumbnail and is
 * reported as an IMAGE.
 */
const attachment = (origin: string, record: MedicalRecord, page: RecordPage): MedicalRecordAttachment => ({
  consultation_record_id: record.id,
  attachment_id: page.id,
  attachment_name: fileUrl(origin, page.file),
  thumbnail_name: isPdf(page) ? "" : fileUrl(origin, page.file),
  file_type: isPdf(page) ? "PDF" : "IMAGE",
  attachment_label: record.type,
  report_date: record.date,
});

/**
 * An undefined id skips the lookup, and a doctor who is not found gives undefined too, so callers
 * must handle a missing view.
 */
export function doctorView({ world, origin }: Call, id: number | undefined): RecordDoctor | undefined {
  const doctor = id === undefined ? undefined : findDoctor(world.directory, id);
  return (
    doctor && {
      id: String(doctor.id),
      title: doctor.title,
      name: doctor.name,
      image: portraitUrl(doctor, origin),
      primary_specialization: specialtyOf(doctor).name,
      city: homeOf(doctor).city,
    }
  );
}

const infoOf = (record: MedicalRecord): MedicalRecordInfo => ({
  patient_id: record.patientId,
  patient_name: record.patientName,
  doc_id: record.doctorId ?? "",
  doctor_name: record.doctorName,
  primary_speciality_id: record.specialtyId,
  primary_speciality: record.specialtyName,
  creator_type: record.addedBy,
  booking_type: record.appointmentId === APPOINTMENTS.instantCall ? 7 : "",
});

/** Gathers records by day, patient, doctor, specialty and creator, latest first. */
export function entriesOf(call: Call, records: MedicalRecord[]): MedicalRecordEntry[] {
  // Dates compare as text, and records of one date fall back to the higher id first, so 9 comes
  // before 4. A Map keeps insertion order, so this sort also decides the order of the finished
  // entries.
  const latestFirst = records.toSorted((one, other) => other.date.localeCompare(one.date) || other.id - one.id);
  const groups = new Map<string, MedicalRecord[]>();
  for (const record of latestFirst) {
    // Encoding the fields as a JSON array keeps their borders, so "ab" next to "c" cannot give the
    // same key as "a" next to "bc".
    const key = JSON.stringify([
      record.date,
      record.patientId,
      record.doctorName,
      record.specialtyName,
      record.addedBy,
    ]);
    groups.set(key, [...(groups.get(key) ?? []), record]);
  }
  return [...groups.values()].flatMap((group) => {
    const pagesByType: Record<string, MedicalRecordAttachment[]> = {};
    // The group runs from the highest id down, so it is reversed here: with records 9 and 4 of one
    // type, the pages of 4 come first.
    for (const record of group.toReversed())
      (pagesByType[record.type] ??= []).push(...inOrder(record).map((page) => attachment(call.origin, record, page)));
    // Several records may be shared with one doctor, and the set keeps that doctor from being
    // listed twice. Ids without a doctor vanish below, because flatMap flattens the empty array
    // away.
    const doctorIds = new Set(group.flatMap(({ sharedWith }) => sharedWith));
    // The heading comes from the group's first record, the one with the highest id. The slice
    // holds one record, so each group yields one entry.
    return group.slice(0, 1).map((record) => ({
      date: record.date,
      info: infoOf(record),
      medical_records: pagesByType,
      shared_with: [...doctorIds].flatMap((id) => doctorView(call, id) ?? []),
    }));
  });
}
