import { APPOINTMENTS, PATIENTS } from "../appointments/seed";
import { newKey } from "../core/ids";
import { DATE, DAY, inPakistan } from "../core/time";
import { DOCTORS } from "../directory/seed/namedDoctors";
import type { Paper } from "../papers/paper";
import type { PaperFormat } from "../papers/respond";
import type { MedicalRecord } from "./record";

const page = (id: number, format: PaperFormat, title: string, rows: Record<string, string>) => {
  const paper: Paper = { title, rows: Object.entries({ Patient: PATIENTS.holder.patientName, ...rows }) };
  return { id, key: newKey(), format, paper };
};

export function seedMedicalRecords(): MedicalRecord[] {
  const reviewedVisit = {
    ...PATIENTS.holder,
    doctorId: DOCTORS.threeClinics.id,
    appointmentId: APPOINTMENTS.reviewedVisit,
    date: inPakistan(Date.now() - 9 * DAY).format(DATE),
  };
  return [
    {
      ...reviewedVisit,
      id: 1,
      type: "PRESCRIPTION",
      addedBy: "DOCTOR",
      pages: [
        page(1, "pdf", "Prescription", { "Cetirizine 10 mg": "One at night for 10 days", Review: "In four weeks" }),
      ],
    },
    {
      ...reviewedVisit,
      id: 2,
      type: "LAB_REPORT",
      addedBy: "USER",
      pages: [
        page(2, "png", "Blood Count", {
          Haemoglobin: "12.9 g/dL",
          "White cells": "7,200 /uL",
          Platelets: "265,000 /uL",
        }),
        page(3, "png", "Allergy Panel", { "Total IgE": "180 IU/mL", "House dust": "Positive", Pollen: "Negative" }),
      ],
    },
  ];
}
