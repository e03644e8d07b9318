/*
 * Opens the medical record screens: the list, full and empty, the forms to add and edit a record,
 * and the viewers. One sample record serves both the edit form and the image viewer.
 */
import { fileUrl, paperFile } from "@sandbox/files/storedFiles";

import type { ScreenCase } from "./screenCase";

const as = "regular";
const loads = ["fetch_patients"];
/**
 * Two cases expect this date in different forms, "Mar 07, 2026" and "March 7, 2026", so a new date
 * means changing both texts.
 */
const item = {
  date: "2026-03-07",
  info: { patient_id: 100, patient_name: "Ayesha Khan", creator_type: "USER" },
} as const;
/**
 * Built once at load; the image case turns it into an address under `origin`, which is known only
 * when the case is opened.
 */
const scan = paperFile({ title: "Blood Count", rows: [["Haemoglobin", "12.9 g/dL"]] }, "png");

export const medicalRecordsScreens: ScreenCase[] = [
  { route: "MedicalRecordListing", as, shows: "Shared with 1 doctor", loads: ["fetch_medical_records"] },
  { route: "MedicalRecordListing", variant: "empty", as: "insured", shows: "All your medical records in one place" },
  { route: "AddMedicalRecord", as, params: () => ({ uploadFrom: "document" }), shows: "Ayesha Khan (You)", loads },
  {
    route: "EditMedicalRecord",
    as,
    // The record's id goes in as text, apart from the item itself.
    params: () => ({ item, medicalRecordType: "LAB_REPORT", medicalRecordIds: "2" }),
    shows: "Mar 07, 2026",
    loads,
  },
  {
    route: "FullImageScreen",
    as,
    params: (_, origin) => ({
      imagesArray: [{ attachment_name: fileUrl(origin, scan), file_type: "IMAGE" }],
      title: "Lab report",
      recordDate: item.date,
      info: item.info,
    }),
    shows: "Lab report • March 7, 2026",
  },
  { route: "PdfViewer", as, params: () => ({ receiptId: "41" }), shows: "Download" },
  { route: "UploadRecord", as, params: () => ({}), shows: "No files selected yet" },
];
