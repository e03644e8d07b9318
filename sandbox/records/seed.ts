import { APPOINTMENTS, PATIENTS } from "../appointments/seed";
import { DATE, DAY, inPakistan } from "../core/time";
import { fullName, specialtyOf } from "../directory/doctors";
import { DOCTORS } from "../directory/seed/namedDoctors";
import type { Doctor } from "../directory/types";
import { paperFile } from "../files/storedFiles";
import type { PaperFormat } from "../papers/respond";
import type { MedicalRecord } from "./record";

type Patient = (typeof PATIENTS)[keyof typeof PATIENTS];
type Sheet = [format: PaperFormat, title: string, rows: Record<string, string>];

interface Seed extends Pick<MedicalRecord, "type" | "addedBy" | "appointmentId"> {
  daysAgo: number;
  patient?: Patient;
  /** A name stands for a doctor who is not in the directory. */
  doctor?: Doctor | string;
  isShared?: boolean;
  sheets: Sheet[];
}

const PRESCRIPTION: Sheet = [
  "pdf",
  "Prescription",
  { "Cetirizine 10 mg": "One at night for 10 days", Review: "In four weeks" },
];
const BLOOD_COUNT: Sheet = [
  "png",
  "Blood Count",
  { Haemoglobin: "12.9 g/dL", "White cells": "7,200 /uL", Platelets: "265,000 /uL" },
];
const ALLERGY_PANEL: Sheet = [
  "png",
  "Allergy Panel",
  { "Total IgE": "180 IU/mL", "House dust": "Positive", Pollen: "Negative" },
];
const CARDIAC_WORKUP = ["ECG", "Echocardiogram", "Stress Test", "Lipid Profile", "Summary"].map((title): Sheet => [
  "png",
  title,
  { Result: "Within normal limits" },
]);

const reviewedVisit = { daysAgo: 9, doctor: DOCTORS.threeClinics, appointmentId: APPOINTMENTS.reviewedVisit };

const SEEDS: Seed[] = [
  { ...reviewedVisit, type: "PRESCRIPTION", addedBy: "DOCTOR", sheets: [PRESCRIPTION] },
  { ...reviewedVisit, type: "LAB_REPORT", addedBy: "USER", isShared: true, sheets: [BLOOD_COUNT, ALLERGY_PANEL] },
  {
    daysAgo: 0,
    doctor: DOCTORS.onlineOnly,
    appointmentId: APPOINTMENTS.videoInWindow,
    type: "PRESCRIPTION",
    addedBy: "DOCTOR",
    sheets: [PRESCRIPTION],
  },
  {
    daysAgo: 20,
    patient: PATIENTS.mother,
    doctor: DOCTORS.cardiologist,
    type: "LAB_REPORT",
    addedBy: "USER",
    sheets: CARDIAC_WORKUP,
  },
  { daysAgo: 34, type: "LAB_REPORT", addedBy: "LAB", sheets: [["pdf", "Thyroid Profile", { TSH: "2.1 mIU/L" }]] },
  {
    daysAgo: 50,
    patient: PATIENTS.son,
    doctor: "Dr. Qasim Rana",
    type: "VACCINATION",
    addedBy: "USER",
    sheets: [["png", "Vaccination Card", { Typhoid: "Given" }]],
  },
  {
    daysAgo: 75,
    doctor: DOCTORS.oneClinic,
    type: "BILL",
    addedBy: "STAFF",
    sheets: [["png", "Invoice", { Consultation: "Rs. 2,000" }]],
  },
  {
    daysAgo: 110,
    doctor: DOCTORS.oneClinic,
    type: "OTHER",
    addedBy: "DOCTOR_USER",
    sheets: [["png", "Diet Plan", { Salt: "Under 5 g a day" }]],
  },
  ...[180, 270, 390, 480, 600].map((daysAgo): Seed => ({
    daysAgo,
    doctor: DOCTORS.manyReviews,
    type: "LAB_REPORT",
    addedBy: "USER",
    sheets: [BLOOD_COUNT],
  })),
];

function source(doctor: Seed["doctor"] = "") {
  if (typeof doctor === "string") return { doctorName: doctor, specialtyId: "", specialtyName: "" };
  return {
    doctorId: doctor.id,
    doctorName: fullName(doctor),
    specialtyId: doctor.specialtyId,
    specialtyName: specialtyOf(doctor).name,
  };
}

export const seedMedicalRecords = (): MedicalRecord[] =>
  SEEDS.map(({ daysAgo, patient = PATIENTS.holder, doctor, isShared, sheets, ...facts }, index) => ({
    id: index + 1,
    ...facts,
    ...patient,
    ...source(doctor),
    date: inPakistan(Date.now() - daysAgo * DAY).format(DATE),
    sharedWith: isShared && typeof doctor === "object" ? [doctor.id] : [],
    pages: sheets.map(([format, title, rows], order) => ({
      id: order + 1,
      order,
      file: paperFile({ title, rows: Object.entries({ Patient: patient.patientName, ...rows }) }, format),
    })),
  }));
