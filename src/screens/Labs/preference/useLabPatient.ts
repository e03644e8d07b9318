import { useEffect, useState } from "react";

import { isAccountHolder, openingPatientIn, type PatientRecord } from "@/model/patient";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { setPatientList, setSelectedPatient } from "@/state/slices/labTest";
import { findPatient } from "@/widgets/checkout/patient/patientChoice";
import { usePatients } from "@/widgets/person/usePatients";

export type PatientTarget = "SELF" | "FAMILY";

/**
 * Whom the test is for: at first the patient that the cart was last ordered for, or else the account holder. For the family, it
 * is nobody until a member's card is pressed. The cart keeps a copy for the next step.
 */
export function useLabPatient() {
  const dispatch = useAppDispatch();
  const patients = usePatients();
  const [memberId, setMemberId] = useState(useAppSelector((state) => state.labTestReducer.orderedFor));
  const [chosenTarget, setTarget] = useState<PatientTarget>();

  const list = patients.data;
  const members = list?.filter((entry) => !isAccountHolder(entry)) ?? [];
  const member = findPatient(members, memberId);
  const target = chosenTarget ?? (member ? "FAMILY" : "SELF");
  const patient = target === "FAMILY" ? member : openingPatientIn(list ?? []);

  useEffect(() => {
    dispatch(setSelectedPatient(patient ?? null));
    dispatch(setPatientList(list ?? []));
  }, [dispatch, patient, list]);

  return {
    patients,
    patient,
    members,
    target,
    setTarget,
    select: ({ patient_id }: PatientRecord) => setMemberId(patient_id),
    /** Selects an added or corrected patient at once; the server's own record follows. */
    keep: (saved: PatientRecord) => {
      patients.update((known) => [
        ...new Map([...known, saved].map((entry) => [String(entry.patient_id), entry])).values(),
      ]);
      setMemberId(saved.patient_id);
      patients.revalidate();
    },
  };
}

export type LabPatientChoice = ReturnType<typeof useLabPatient>;
