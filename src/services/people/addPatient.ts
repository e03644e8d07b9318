import { mayHaveArrived } from "@/api/core/failures";
import { createPatient, fetchUsers, type PatientForm } from "@/api/patients";
import type { PatientRecord } from "@/model/patient";
import type { UserRecord } from "@/model/user";

const keyOf = (name = "", relationship = "") => JSON.stringify([name.trim(), relationship.toLowerCase()]);

const listPatients = async (user: UserRecord) => (await fetchUsers(user)).patients ?? [];

/**
 * Adds a patient to the account. One whose reply was lost is looked up: sent again, they would be listed twice for good. The
 * list from before tells them from another patient of the same name.
 */
export async function addPatient(patient: PatientForm, user: UserRecord) {
  const earlierIds = (await listPatients(user)).map(({ patient_id }) => patient_id);
  const isAdded = ({ patient_id, name, relationship }: PatientRecord) =>
    !earlierIds.includes(patient_id) && keyOf(name, relationship) === keyOf(patient.name, patient.relationShip);

  try {
    return (await createPatient(patient, user)).patients?.[0];
  } catch (failure) {
    const added = mayHaveArrived(failure) && (await listPatients(user).catch(() => [])).find(isAdded);
    if (added) return added;
    throw failure;
  }
}
