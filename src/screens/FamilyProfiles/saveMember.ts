import { mayHaveArrived } from "@/api/core/failures";
import { fetchUsers, updatePatient, type PatientForm } from "@/api/patients";
import { isSameId, type ServerId } from "@/model/flags";
import type { PatientRecord } from "@/model/patient";
import type { UserRecord } from "@/model/user";
import { AnalyticsManager } from "@/services/analytics/AnalyticsManager";
import { WebEngageEventNames } from "@/services/analytics/WebEngageEventNames";
import { getAge } from "@/services/dates/age";
import { addPatient } from "@/services/people/addPatient";
import { digitsOf, trimmedString } from "@/services/texts/text";

export async function addMember(member: PatientForm, user: UserRecord) {
  await addPatient(member, user);
  AnalyticsManager.logWebEngageEvent(WebEngageEventNames.ADDED_PROFILE, {
    Name: member.name,
    Relationship: member.relationShip,
    Phone: member.patient_phone,
    Age: Number(getAge(member.age)),
    Gender: member.gender,
  });
}

const factsOf = ({ name, relationship, gender, dob, patient_phone }: Partial<PatientRecord>) =>
  JSON.stringify([name?.trim(), relationship?.toLowerCase(), gender, dob, digitsOf(patient_phone)]);

async function isUpdated(patientId: ServerId, member: PatientForm, user: UserRecord) {
  const { patients = [] } = await fetchUsers(user);
  const stored = patients.find(({ patient_id }) => isSameId(patient_id, patientId));
  return stored && factsOf(stored) === factsOf({ ...member, relationship: member.relationShip, dob: member.age });
}

/** An update whose reply was lost is known by what it has done. */
export async function updateMember(patientId: ServerId, member: PatientForm, user: UserRecord) {
  try {
    await updatePatient({ ...member, name: trimmedString(member.name), patient_id: patientId }, user);
  } catch (failure) {
    const isDone = mayHaveArrived(failure) && (await isUpdated(patientId, member, user).catch(() => false));
    if (!isDone) throw failure;
  }
}
