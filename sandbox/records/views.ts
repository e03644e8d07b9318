import type { BookingAttachment } from "@/model/bookingRecord";
import type { MedicalRecordAttachment, MedicalRecordEntry } from "@/model/medicalRecordEntry";

import type { Call } from "../core/call";
import { findDoctor, fullName, specialtyOf } from "../directory/doctors";
import { MIME_TYPES } from "../papers/respond";
import type { MedicalRecord, RecordPage } from "./record";

const pageUrl = (origin: string, { key, format }: RecordPage) => `${origin}/files/records/${key}.${format}`;

/** An appointment's pages by record type, for the bookings service. */
export function attachmentsOf({ world, origin }: Call, appointmentId: number) {
  const groups: Record<string, BookingAttachment[]> = {};
  for (const { type, addedBy, pages } of world.medicalRecords.filter(
    (record) => record.appointmentId === appointmentId,
  )) {
    (groups[type] ??= []).push(
      ...pages.map((page) => ({
        url: pageUrl(origin, page),
        uploaded_by: addedBy,
        mime_type: MIME_TYPES[page.format],
      })),
    );
  }
  return groups;
}

const attachment = (origin: string, record: MedicalRecord, page: RecordPage): MedicalRecordAttachment => ({
  consultation_record_id: record.id,
  attachment_id: page.id,
  attachment_name: pageUrl(origin, page),
  thumbnail_name: page.format === "pdf" ? "" : pageUrl(origin, page),
  file_type: page.format === "pdf" ? "PDF" : "IMAGE",
  attachment_label: record.type,
  report_date: record.date,
});

function emptyEntry({ world }: Call, record: MedicalRecord): Required<MedicalRecordEntry> {
  const doctor = findDoctor(world.directory, record.doctorId);
  const info = {
    patient_id: record.patientId,
    patient_name: record.patientName,
    creator_type: record.addedBy,
    ...(doctor && {
      doc_id: doctor.id,
      doctor_name: fullName(doctor),
      primary_speciality_id: doctor.specialtyId,
      primary_speciality: specialtyOf(doctor).name,
    }),
  };
  return { date: record.date, info, medical_records: {} };
}

/** Gathers records by day, patient, doctor and creator, latest day first. One appointment's records stay together. */
export function entriesOf(call: Call, records: MedicalRecord[]): MedicalRecordEntry[] {
  const entries = new Map<string, Required<MedicalRecordEntry>>();
  for (const record of records) {
    const key = call.text("appointment_id") ?? [record.date, record.patientId, record.doctorId, record.addedBy].join();
    const entry = entries.get(key) ?? emptyEntry(call, record);
    entries.set(key, entry);
    (entry.medical_records[record.type] ??= []).push(
      ...record.pages.map((page) => attachment(call.origin, record, page)),
    );
  }
  return [...entries.values()].sort((a, b) => b.date.localeCompare(a.date));
}
