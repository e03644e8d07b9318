import { mayHaveArrived } from "@/api/core/failures";
import { createPatient, fetchUsers, type PatientForm } from "@/api/patients";
import type { PatientRecord } from "@/model/patient";
import type { UserRecord } from "@/model/user";

import { digitsOf } from "../texts/text";

/** However a phone number is written, it ends the same. */
const keyOf = (name = "", relationship = "", phone = "") =>
  JSON.stringify([name.trim(), relationship.toLowerCase(), digitsOf(phone).slice(-7)]);

async function findPatient({ name, relationShip, patient_phone }: PatientForm, user: UserRecord) {
  const { patients = [] } = await fetchUsers(user);
  const wanted = keyOf(name, relationShip, patient_phone);
  return patients.find((known: PatientRecord) => keyOf(known.name, known.relationship, known.patient_phone) === wanted);
}

/** Adds a patient to the account. One whose reply was lost is looked up: sent again, they would be listed twice for good. */
export async function addPatient(patient: PatientForm, user: UserRecord) {
  try {
    return (await createPatient(patient, user)).patients?.[0];
  } catch (failure) {
    const added = mayHaveArrived(failure) ? await findPatient(patient, user).catch(() => undefined) : undefined;
    if (added) return added;
    throw failure;
  }
}
