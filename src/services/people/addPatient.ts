import { mayHaveArrived } from "@/api/core/failures";
import { createPatient, fetchUsers, type PatientForm } from "@/api/patients";
import type { PatientRecord } from "@/model/patient";
import type { UserRecord } from "@/model/user";

import { digitsOf } from "../texts/text";
import { editPatient } from "./editPatient";

/** "03001234567" and "+923001234567" are the same phone, so only the end counts. */
const keyOf = (name = "", relationship = "", phone = "") =>
  JSON.stringify([name.trim(), relationship.toLowerCase(), digitsOf(phone).slice(-7)]);

async function findPatient(wanted: string, user: UserRecord) {
  const { patients = [] } = await fetchUsers(user);
  return patients.find((known: PatientRecord) => keyOf(known.name, known.relationship, known.patient_phone) === wanted);
}

/** Patients who may have been added unknown to the app, as replies were lost. They are looked up before they are sent again. */
const inDoubt = new Set<string>();

/** Adds a patient to the account. One whose reply was lost is looked up: sent again, they would be listed twice for good. */
export async function addPatient(patient: PatientForm, user: UserRecord) {
  const key = keyOf(patient.name, patient.relationShip, patient.patient_phone);
  const note = `${user.ID} ${key}`;
  if (inDoubt.has(note)) {
    const earlier = await findPatient(key, user);
    // Their gender or birthday may have been corrected before this try.
    if (earlier) await editPatient({ ...patient, patient_id: earlier.patient_id }, user);
    const added = earlier && (await findPatient(key, user));
    inDoubt.delete(note);
    if (added) return added;
  }

  try {
    return (await createPatient(patient, user)).patients?.[0];
  } catch (failure) {
    if (!mayHaveArrived(failure)) throw failure;
    const added = await findPatient(key, user).catch(() => undefined);
    if (added) return added;
    inDoubt.add(note);
    throw failure;
  }
}
