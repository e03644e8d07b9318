import { useState } from "react";

import { type PatientRecord, isAccountHolder } from "@/model/patient";
import { usePatients } from "@/widgets/person/usePatients";

type Edits = { name?: string; age?: string };

export const relationTextOf = (patient: PatientRecord) =>
  isAccountHolder(patient) ? "Me" : (patient.relationship ?? "");

/** The account's first patient until another is chosen. The name and age can be corrected for this order. */
export function useClassicPatient() {
  const patients = usePatients();
  const [chosen, setChosen] = useState<PatientRecord>();
  const [edits, setEdits] = useState<Edits>({});
  const patient = chosen ?? patients.data?.[0];

  return {
    patients,
    relation: patient ? relationTextOf(patient) : "",
    fields: {
      patientId: patient?.patient_id ?? "",
      name: edits.name ?? patient?.profile_name ?? "",
      phone: patient?.patient_phone ?? "",
      age: edits.age ?? String(patient?.age ?? ""),
    },
    edit: (change: Edits) => setEdits({ ...edits, ...change }),
    choose: (next: PatientRecord) => {
      setChosen(next);
      setEdits({});
    },
  };
}

export type ClassicPatient = ReturnType<typeof useClassicPatient>;
