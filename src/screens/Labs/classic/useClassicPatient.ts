/*
 * Works out the person a lab order is for and the contact fields to show for them. A person chosen
 * here wins over the one found by the earlier id, who wins over the list's opening patient. Typed
 * corrections lie over that person's stored values and are not written back to the record.
 */
import { useState } from "react";

import { openingPatientIn, type PatientRecord } from "@/model/patient";
import { familyPhoneOf } from "@/services/people/phone";
import { relationOf } from "@/services/people/relationships";
import { useAppSelector, useUser } from "@/state/hooks";
import { findPatient } from "@/widgets/checkout/patient/patientChoice";
import { usePatients } from "@/widgets/person/usePatients";

type Edits = { name?: string; age?: string };

/**
 * Whom the cart was last ordered for, or else the account holder, until another is chosen. The name and age can be corrected for
 * this order.
 */
export function useClassicPatient() {
  const user = useUser();
  const patients = usePatients();
  // The state keeps the id read at the first render, so a later change of orderedFor in the store
  // does not switch the person on an open screen.
  const [earlierId] = useState(useAppSelector((state) => state.labTestReducer.orderedFor));
  const [chosen, setChosen] = useState<PatientRecord>();
  const [edits, setEdits] = useState<Edits>({});
  const list = patients.data ?? [];
  const patient = chosen ?? findPatient(list, earlierId) ?? openingPatientIn(list);

  return {
    patients,
    patient,
    relation: patient ? relationOf(patient) : "",
    fields: {
      patientId: patient?.patient_id ?? "",
      name: edits.name ?? patient?.profile_name ?? "",
      phone: patient ? patient.patient_phone || familyPhoneOf(user) : "",
      age: edits.age ?? String(patient?.age ?? ""),
    },
    edit: (change: Edits) => setEdits({ ...edits, ...change }),
    choose: (next: PatientRecord) => {
      setChosen(next);
      // Corrections belong to one person, so without this the old name and age would cover those
      // of the next.
      setEdits({});
    },
  };
}

export type ClassicPatient = ReturnType<typeof useClassicPatient>;
