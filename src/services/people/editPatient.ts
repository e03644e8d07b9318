import { mayHaveArrived } from "@/api/core/failures";
import { fetchUsers, type PatientForm, updatePatient } from "@/api/patients";
import { isSameId, type ServerId } from "@/model/flags";
import type { PatientRecord } from "@/model/patient";
import type { UserRecord } from "@/model/user";

import { digitsOf } from "../texts/text";

type Edit = PatientForm & { patient_id: ServerId };

const recordOf = ({ patient_id, name, gender, patient_phone, relationShip, age }: Edit): PatientRecord => ({
  patient_id,
  name,
  gender,
  patient_phone,
  relationship: relationShip,
  dob: age,
});

/** Some forms send a date without its leading zeros. */
const factsOf = ({ name, relationship, gender, dob, patient_phone }: Partial<PatientRecord>) =>
  JSON.stringify([
    name?.trim(),
    relationship?.toLowerCase(),
    gender,
    dob?.split("-").map(Number),
    digitsOf(patient_phone),
  ]);

async function findStored(id: ServerId, user: UserRecord) {
  const { patients = [] } = await fetchUsers(user);
  return patients.find(({ patient_id }) => isSameId(patient_id, id));
}

async function isStored(edit: Edit, user: UserRecord) {
  const stored = await findStored(edit.patient_id, user);
  return stored && factsOf(stored) === factsOf(recordOf(edit));
}

/** Changes a patient of the account, and gives what is stored now. An edit whose reply was lost is known by what it has done. */
export async function editPatient(edit: Edit, user: UserRecord) {
  try {
    await updatePatient(edit, user);
  } catch (failure) {
    const isDone = mayHaveArrived(failure) && (await isStored(edit, user).catch(() => false));
    if (!isDone) throw failure;
  }
  return recordOf(edit);
}

const SENT_AS = [
  ["name", "name"],
  ["gender", "gender"],
  ["age", "dob"],
  ["relationShip", "relationship"],
  ["patient_phone", "patient_phone"],
] as const;

/**
 * Saves a form that opened on `patient`, and would have sent `from` unchanged. What the user has left alone there stays as it is
 * stored by now: another phone may have corrected it meanwhile.
 */
export async function editFromForm(
  patient: PatientRecord,
  { from, to }: { from: PatientForm; to: PatientForm },
  user: UserRecord,
) {
  const stored = await findStored(patient.patient_id, user);
  const corrections = SENT_AS.flatMap(([sent, known]) => {
    const now = stored?.[known];
    return to[sent] === from[sent] && now && now !== patient[known] ? [[sent, now]] : [];
  });
  return editPatient({ ...to, ...Object.fromEntries(corrections), patient_id: patient.patient_id }, user);
}

/** What a list shows until it has loaded again. A form that opened from the old record would undo the edit. */
export const withEdited = (patients: readonly PatientRecord[], edited: PatientRecord | undefined) =>
  patients.map((patient) => (isSameId(patient.patient_id, edited?.patient_id) ? { ...patient, ...edited } : patient));
