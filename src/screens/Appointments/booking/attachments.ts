/*
 * Flattens the attachments, which arrive as lists under group names, and regroups them by uploader
 * for display.
 */
import type { BookingDetailRecord } from "@/model/bookingRecord";
import type { MedicalRecordAttachment } from "@/model/medicalRecordEntry";

/**
 * The order here is the order on screen.
 */
const SECTION_ORDER = [
  { uploader: "USER", heading: "Medical record(s) added by You" },
  { uploader: "DOCTOR", heading: "Prescription(s) added by Doctor" },
  { uploader: "LAB", heading: "Lab Report(s) added by Lab" },
];

export type RecordGroup = { heading: string; records: MedicalRecordAttachment[] };

/** A booking's records by who added them, in viewing order. No group is empty. */
export function groupByUploader(attachments: BookingDetailRecord["attachments"]): RecordGroup[] {
  const uploads = Object.entries(attachments ?? {}).flatMap(([group, entries]) =>
    (Array.isArray(entries) ? entries : []).flatMap(({ url, uploaded_by, mime_type }, position) => {
      // Anything other than USER or LAB, including a missing value, counts as added by the doctor,
      // so no record drops out for lack of a section.
      const uploader = uploaded_by === "USER" || uploaded_by === "LAB" ? uploaded_by : "DOCTOR";
      // The position within the group keeps ids distinct when the same link appears twice.
      const attachment_id = [group, uploader, position, url].join("_");
      // Entries without a link are dropped, as there is nothing to open.
      return url ? [{ uploader, record: { attachment_id, attachment_name: url, file_type: mime_type ?? "" } }] : [];
    }),
  );

  return SECTION_ORDER.map(({ uploader, heading }) => ({
    heading,
    records: uploads.filter((upload) => upload.uploader === uploader).map(({ record }) => record),
  })).filter(({ records }) => records.length > 0);
}
